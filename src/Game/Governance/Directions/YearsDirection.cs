namespace Fenggu.Game;

/// <summary>方针: the yearly direction of the player's own city: what is on offer, who backs what, and what setting it brings.</summary>
public static class YearsDirection
{
    const int RulersPay = 2000;

    static readonly FangZhen[] InPeace = [FangZhen.充实内政, FangZhen.充实军备, FangZhen.攻城略地, FangZhen.无为而治];

    public static bool IsSet(M_S_City city) => city.f_fangzhen_confirm && city.f_fangzhen != FangZhen.待制定;

    public static M_S_FangZhen? Offer(M_S_City city, FangZhen direction) =>
        M_S_FangZhen.FindEntity(offer => offer.f_city == city && offer.f_fangzhen == direction);

    /// <summary>Hears the officers, once a year. A city under attack has no choice.</summary>
    public static void RandomFangZhen(M_S_City city)
    {
        if (M_S_FangZhen.FindEntity(offer => offer.f_city == city) != null) return;
        var advised = city.f_fangzhen != FangZhen.待制定 ? city.f_fangzhen
            : Directions.FavoursAttack(city) ? FangZhen.攻城略地
            : Directions.OwnChoice(city);
        var officers = city.GetWuJiangs().FindAll(person => person.f_npctype == NPCType.武将);

        if (advised == FangZhen.领土守备) Enter(city, advised, officers);
        else Debate(city, advised, officers);
        DB.Save();
    }

    /// <summary>The officers are to be heard anew, in every city.</summary>
    public static void DropOffers()
    {
        foreach (var offer in M_S_FangZhen.All.ToList()) offer.Delete();
    }

    /// <summary>The cities that it may attack; the one that it already marches on is at war, and still among them.</summary>
    public static List<M_S_City> Targets(M_S_City city) =>
        city.Objective() is { } objective ? [.. Domain.Targets(city).Append(objective).Distinct()] : Domain.Targets(city);

    /// <summary>An attack that was ordered before is called off, unless it is this one.</summary>
    public static void Set(M_S_City city, FangZhen direction, M_S_City? target = null)
    {
        var line = $"{Life.MingCi(ZhuJue.I.FullName())}将{Life.MingCi(city.ShowName())}发展方针制定为{Life.MingCi($"{direction}")}";
        if (direction == FangZhen.攻城略地)
        {
            Sieges.Declare(city, target!);
            Offer(city, direction)?.f_target = target;
            line += $"，目标是{Life.MingCi(target!.ShowName())}";
        }
        else
        {
            if (city.Objective() != null) Sieges.CallOff(city);
            city.f_fangzhen = direction;
            city.f_status = direction == FangZhen.领土守备 ? CityStatus.战时 : CityStatus.平常;
        }
        city.f_fangzhen_confirm = true;
        Life.Add(line + "。");

        Contribution.Credit(PayDue(), countsForRank: true);
        Option.I.f_fangzhen_gongxian = true;
        XianCeManager.RandomXianCe();
        DB.Save();
    }

    /// <summary>The contribution that the year's first direction earns.</summary>
    public static int PayDue() =>
        Option.I.f_fangzhen_gongxian ? 0
        : ZhuJue.I.IsRuler() ? RulersPay
        : Pay(M_G_GuanJie.Of(ZhuJue.I.f_shenfen == ShenFen.太守 ? ZhuJue.I.f_guanjie : GuanJie.一品));

    /// <summary>It leaves a governor two steps short of his target; stratagems must bring the rest.</summary>
    public static int Pay(M_G_GuanJie grade) => grade.f_mubiao - 2 * (grade.f_ligong - grade.f_mubiao);

    public static bool IsMost(FangZhen direction, Dictionary<FangZhen, List<M_S_WuJiang>> backers) =>
        backers.All(other => other.Key == direction || other.Value.Count < backers[direction].Count);

    static void Debate(M_S_City city, FangZhen advised, List<M_S_WuJiang> officers)
    {
        var offered = InPeace.ToList();
        if (Targets(city).Count == 0)
        {
            offered.Remove(FangZhen.攻城略地);
            Enter(city, FangZhen.攻城略地, []).f_can_select = false;
        }

        var backers = offered.Union([advised]).ToDictionary(direction => direction, _ => new List<M_S_WuJiang>());
        foreach (var officer in officers)
            backers[IsMost(advised, backers) ? offered[RandomA.Range(0, offered.Count)] : advised].Add(officer);
        foreach (var direction in offered) Enter(city, direction, backers[direction]);
    }

    static M_S_FangZhen Enter(M_S_City city, FangZhen direction, List<M_S_WuJiang> backers)
    {
        var offer = M_S_FangZhen.NewEntity();
        offer.f_name = ID.create();
        offer.f_city = city;
        offer.f_fangzhen = direction;
        offer.f_zanchengzhe = backers;
        offer.f_can_select = true;
        return offer;
    }
}
