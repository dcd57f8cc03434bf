namespace Fenggu.Game;

/// <summary>The kinds a garrison is planned in.</summary>
public enum TroopKind { Infantry, Cavalry, Archers, Special }

/// <summary>A city's soldiers by kind: how many it has, how many it aims at, and where new ones go.</summary>
public sealed class Garrison(M_S_City city)
{
    static readonly TroopKind[] Kinds = Enum.GetValues<TroopKind>();

    public M_S_CityBingZhongPeiZhi Plan { get; } = M_S_CityBingZhongPeiZhi.FirstBy_city(city)!;

    public int PlannedTotal => Kinds.Sum(Planned);

    /// <summary>How many more soldiers the plan takes.</summary>
    public int Room => PlannedTotal - city.Soldiers();

    /// <summary>Basic horse archers belong to no kind.</summary>
    public static TroopKind? KindOf(M_G_BingZhong type) => !type.f_isbasic ? TroopKind.Special : type.f_type switch
    {
        BingZhongType.步兵 => TroopKind.Infantry,
        BingZhongType.骑兵 => TroopKind.Cavalry,
        BingZhongType.弓兵 => TroopKind.Archers,
        _ => null,
    };

    public int Soldiers(TroopKind kind) => city.GetBuQus().Where(unit => KindOf(unit.f_bingzhong) == kind).Sum(unit => unit.f_qty);

    public int Planned(TroopKind kind) => kind switch
    {
        TroopKind.Infantry => Plan.f_bubing,
        TroopKind.Cavalry => Plan.f_qibing,
        TroopKind.Archers => Plan.f_gongbing,
        _ => Plan.f_teshubing,
    };

    /// <summary>Plans the room below a new troop ceiling by the city's shares; infantry takes what the rounding leaves.</summary>
    public void Replan(int ceiling)
    {
        var free = ceiling - city.Soldiers();
        int Portion(int share) => Mathf.RoundToInt(free * share / (float)TroopMix.Total);
        var mix = city.f_bingzhongbili;
        var special = Portion(mix.SpecialShare());
        var archers = Portion(mix.ShareOf(BingZhongType.弓兵));
        var cavalry = Portion(mix.ShareOf(BingZhongType.骑兵));
        Plan.f_teshubing = special + Soldiers(TroopKind.Special);
        Plan.f_gongbing = archers + Soldiers(TroopKind.Archers);
        Plan.f_qibing = cavalry + Soldiers(TroopKind.Cavalry);
        Plan.f_bubing = free - special - archers - cavalry + Soldiers(TroopKind.Infantry);
        Plan.f_is_init = true;
    }

    /// <summary>How many more soldiers the city can hold, whatever the plan says.</summary>
    public int Places => city.f_maxbingli - city.GetBuQus().GetMaxBingLi();

    /// <summary>Recruits soldiers, but no more than the city can hold.</summary>
    public void Levy(int soldiers) => Recruit(Math.Min(soldiers, Places));

    /// <summary>Adds new soldiers, as many as the plan has room for, shared by what each kind lacks.</summary>
    public void Recruit(int soldiers)
    {
        if (soldiers > 0 && Room > 0) ShareOut(soldiers);
    }

    /// <summary>The same, but in a garrison that is full the kinds that fall short are filled up all the same.</summary>
    public void ShareOut(int soldiers)
    {
        soldiers = Math.Min(soldiers, Room);
        var lacking = Array.ConvertAll(Kinds, kind => Planned(kind) - Soldiers(kind));
        if (lacking.Sum() == 0) return;
        int Share(TroopKind kind) => Mathf.FloorToInt((float)soldiers * lacking[(int)kind] / lacking.Sum());
        var special = Share(TroopKind.Special);
        var archers = Share(TroopKind.Archers);
        var cavalry = Share(TroopKind.Cavalry);
        Enlist(TroopKind.Infantry, soldiers - special - archers - cavalry);
        Enlist(TroopKind.Cavalry, cavalry);
        Enlist(TroopKind.Archers, archers);
        Enlist(TroopKind.Special, special);
    }

    /// <summary>Adds new soldiers of one kind, whatever the plan says.</summary>
    public void Enlist(TroopKind kind, int soldiers)
    {
        if (soldiers > 0 && RecruitType(kind) is { } type) UnitOf(city, type).Grow(soldiers);
    }

    /// <summary>The troop type that recruits of a kind become; for special troops none until their camp stands.</summary>
    public M_G_BingZhong? RecruitType(TroopKind kind) => kind == TroopKind.Special
        ? M_G_BingZhong.All.LastOrDefault(type => type.StartsSpecialLine && city.CountBuilt(type.f_jianzhuname) > 0)
        : M_G_BingZhong.FindEntity(type => type.f_lv == 1 && KindOf(type) == kind);

    /// <summary>The city's own unit of a troop type, made empty when it has none.</summary>
    public static M_S_BuQu UnitOf(M_S_City city, M_G_BingZhong type) =>
        city.GetBuQus().Find(unit => unit.f_bingzhong == type) ?? M_S_BuQu.Create(city, type, 0);

    /// <summary>A finished camp of special troops moves tenths from the basic kinds to them, until they are half of the mix.</summary>
    public void FavourSpecialTroops()
    {
        var basic = TroopMix.BasicKinds.Select(city.f_bingzhongbili.ShareOf).ToArray();
        var special = city.f_bingzhongbili.SpecialShare();
        while (special < TroopMix.Total / 2 && basic.Sum() > 0)
        {
            var kind = RandomA.Range(0, basic.Length);
            if (basic[kind] < 1) continue;
            basic[kind]--;
            special++;
        }
        city.f_bingzhongbili = TroopMix.Of(basic[0], basic[1], basic[2], special);
    }
}
