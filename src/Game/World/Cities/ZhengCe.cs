namespace Fenggu.Game;

/// <summary>政策: which policies of a city's buildings are in force, which depends on the city's aides.</summary>
public static partial class ZhengCe
{
    public static M_S_City? GetCity(string city) => M_S_City.GetEntity(city);

    public static void UpdateZhengCe(string city)
    {
        var aides = new Dictionary<ShenFen, List<CharacterNengLi>>
        {
            [ShenFen.郡尉] = Aides(city, ShenFen.郡尉),
            [ShenFen.郡丞] = Aides(city, ShenFen.郡丞),
        };
        foreach (var slot in M_S_CityJianZhu.By_cityname(city)) UpdateZhengCe(slot, aides);
    }

    public static void UpdateZhengCe(M_S_CityJianZhu slot, Dictionary<ShenFen, List<CharacterNengLi>> aides) =>
        slot.f_is_zhengce_active = slot.f_status == BuildStatus.已修建 && M_G_ZhengCe.All
            .Where(need => need.f_name == slot.f_jianzhu.f_zhengce)
            .All(need => IsMet(need, aides.GetValueOrDefault(need.f_shenfen, [])));

    /// <summary>A staffing requirement as the windows show it: blue when the city meets it, red when not.</summary>
    public static string GetString(M_G_ZhengCe need, string city)
    {
        var color = IsMet(need, Aides(city, need.f_shenfen)) ? "0A73A6" : "AB4848";
        return $"<color=#{color}>{need.f_shenfen} × {need.f_qty}</color>【{Ability(need).f_showname}≥{need.f_value}】";
    }

    /// <summary>The summed value of the city's buildings that keep this policy in force.</summary>
    public static float GetPercent(string city, string policy)
    {
        var sum = 0f;
        foreach (var slot in M_S_CityJianZhu.By_cityname(city))
            if (slot.f_is_zhengce_active && slot.f_jianzhu.f_zhengce == policy) sum += slot.f_jianzhu.f_zhengce_value;
        return sum;
    }

    /// <summary>修建资金: what it costs to build a slot.</summary>
    public static int XiuJianZiJin(M_S_CityJianZhu slot) => Mathf.RoundToInt(BuildCostPercent(slot.f_cityname) * slot.f_jianzhu.f_cost);

    static List<CharacterNengLi> Aides(string city, ShenFen post) =>
        [.. M_S_WuJiang.By_suoshu(city).Where(person => person.f_shenfen == post).Select(person => person.GetNengLi())];

    static bool IsMet(M_G_ZhengCe need, List<CharacterNengLi> aides) =>
        aides.Count >= need.f_qty && aides.Count(aide => aide.Get(Ability(need).f_dbname).total >= need.f_value) >= need.f_qty;

    static M_G_Attribute Ability(M_G_ZhengCe need) => M_G_Attribute.Require(need.f_attr);
}
