namespace Fenggu.Game;

/// <summary>The building of a city's slots, from the first payment to the finished house.</summary>
public static class Construction
{
    public static IEnumerable<M_S_CityJianZhu> UnderWay(M_S_City city) => city.Slots().Where(slot => slot.f_status == BuildStatus.修建中);

    /// <summary>The city's generals who are not in charge of one of its constructions.</summary>
    public static List<M_S_WuJiang> FreeGenerals(M_S_City city)
    {
        var busy = UnderWay(city).Select(Leader).ToList();
        return [.. M_S_WuJiang.By_suoshu(city.f_name).Where(person => person.IsGeneralInPlay() && !busy.Contains(person))];
    }

    /// <summary>Who is named as in charge of a slot: nobody once he has died or serves elsewhere. The work goes on as he planned it.</summary>
    public static M_S_WuJiang? Leader(M_S_CityJianZhu slot) =>
        slot.f_fuzeren is { f_isdead: false } leader && leader.f_suoshu == slot.f_cityname ? leader : null;

    public static void Start(M_S_City city, M_S_CityJianZhu slot, M_S_WuJiang? inCharge)
    {
        city.f_zijin -= ZhengCe.XiuJianZiJin(slot);
        slot.f_status = BuildStatus.修建中;
        slot.f_fuzeren = inCharge;
    }

    public static void Advance(M_S_City city)
    {
        foreach (var slot in UnderWay(city).ToList())
        {
            slot.f_buildpercent += YearlyProgress(city, slot, slot.f_fuzeren);
            if (slot.f_buildpercent >= 100) Finish(city, slot);
        }
    }

    /// <summary>The percent that a year adds to a slot under this general, or under nobody.</summary>
    public static int YearlyProgress(M_S_City city, M_S_CityJianZhu slot, M_S_WuJiang? inCharge)
    {
        var kind = slot.f_jianzhu;
        var pace = Skill(inCharge, kind) / 200f + 1 + DirectionBonus(city.f_fangzhen, kind.f_type);
        return Mathf.RoundToInt(pace * kind.f_build_percent * ZhengCe.BuildPercent(city.f_name, slot));
    }

    /// <summary>What a general brings to a building of this kind.</summary>
    public static int Skill(M_S_WuJiang? general, M_G_CityJianZhu kind) => general?.GetNengLi() is { } abilities
        ? abilities.f_nz_xiuzhu.total + abilities.Get(M_G_Attribute.Require(kind.f_cankao_attr).f_dbname).total
        : 0;

    static float DirectionBonus(FangZhen direction, CityJianZhuType type) => direction switch
    {
        FangZhen.充实内政 when type.IsCivil() => 0.25f,
        FangZhen.充实军备 when !type.IsCivil() => 0.25f,
        FangZhen.无为而治 => 0.1f,
        FangZhen.攻城略地 or FangZhen.领土守备 => -0.25f,
        _ => 0,
    };

    static void Finish(M_S_City city, M_S_CityJianZhu slot)
    {
        var kind = slot.f_jianzhu;
        slot.f_status = BuildStatus.已修建;
        slot.f_buildpercent = 0;
        slot.f_fuzeren = null;
        if (kind.f_type == CityJianZhuType.军营 && M_G_BingZhong.All.Any(type => !type.f_isbasic && type.f_jianzhuname == kind.f_name))
            new Garrison(city).FavourSpecialTroops();
        Tallies.Unlock(city);
        ZhengCe.UpdateZhengCe(city.f_name);
    }
}
