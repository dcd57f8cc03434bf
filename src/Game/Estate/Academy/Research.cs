namespace Fenggu.Game;

/// <summary>研究: a ruler's academy turns money, materials and days into a point that one general can be trained with.</summary>
public static class Research
{
    /// <summary>The player among them.</summary>
    public static List<M_S_WuJiang> Generals =>
        M_S_WuJiang.By_shili(ZhuJue.I.f_shili).FindAll(person => person.f_npctype.IsWuJiang() && person.isDengChang());

    public static List<BuildCost> Costs(M_S_XueGongNengLi item) => new List<BuildCost>
    {
        new(BuildCost.Money, item.f_zijin), new(CangKu.MuCai, item.f_mucai), new(CangKu.TieKuang, item.f_tiekuang),
        new(item.f_cailiao1_name, item.f_cailiao1_qty), new(item.f_cailiao2_name, item.f_cailiao2_qty),
    }.FindAll(cost => cost is { Name: not "", Needed: > 0 });

    public static bool CanPay(M_S_XueGongNengLi item) => !Costs(item).Exists(cost => cost.IsShort);

    /// <summary>What each who takes part must bring.</summary>
    public static string Condition(M_S_XueGongNengLi item) =>
        item.Formation() == null ? $"{item.f_nengli}达到{item.f_yaoqiu}" : "学会" + item.f_zhenxing;

    public static List<M_S_WuJiang> Qualified(M_S_XueGongNengLi item) => item.Formation() is { } formation
        ? Generals.FindAll(person => HasZhenXing(person, formation))
        : [.. Generals.Where(person => IsGreater(person, item.f_nengli, item.f_yaoqiu))
            .OrderByDescending(person => person.Rating(item.f_nengli))];

    public static bool HasZhenXing(M_S_WuJiang person, M_G_ZhenXing formation) => person.NengLiRow()?.Get<bool>(formation.f_dbname) == true;

    public static M_G_ZhenXing? Formation(this M_S_XueGongNengLi item) =>
        item.f_type == XueGongNengLiType.阵形 ? M_G_ZhenXing.GetEntity(item.f_zhenxing) : null;

    public static void Conduct(M_S_XueGongNengLi item)
    {
        item.f_qty++;
        Costs(item).ForEach(cost => cost.Pay());
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}在学宫研究了{Life.MingCi(item.f_showname)}。");
        Toil.Spend(item.f_day);
    }

    static bool IsGreater(M_S_WuJiang person, MissionAttr kind, int least) => person.GetNengLi().Get(kind.RatingColumn()).total >= least;
}
