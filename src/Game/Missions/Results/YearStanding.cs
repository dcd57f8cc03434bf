namespace Fenggu.Game;

/// <summary>How far the player is from the year's target and from merit, or a ruler from his next rank, and the days left for it.</summary>
public sealed class YearStanding : VBox
{
    static readonly Color Due = Color.Bytes(171, 72, 72), Reached = Theme.Jade, Beyond = Color.Bytes(10, 115, 166);

    readonly StatBar bar = new("");
    readonly Field MuBiaoShangYu = new("距目标"), LiGongShangYu = new("距立功"), XiaYiJiShangYu = new("距晋爵"), ShiJianShangYu = new("今年剩余");

    public YearStanding() : base(gap: 6)
    {
        Field[] figures = [MuBiaoShangYu, LiGongShangYu, XiaYiJiShangYu, ShiJianShangYu];
        foreach (var figure in figures)
        {
            figure.Content.Grow = 0;
            ((Text)figure.Content).Wrap = false;
        }
        Add(bar, new HBox(Theme.Gap) { MuBiaoShangYu, LiGongShangYu, XiaYiJiShangYu, new Spacer(), ShiJianShangYu });
    }

    /// <summary>Not after the battles that end a year, however early that was ended.</summary>
    static bool HasTime => !YearTurn.Current.IsTurning;

    /// <param name="uncounted">Contribution that is left out, while it is being counted up.</param>
    public void Show(int uncounted = 0)
    {
        ShiJianShangYu.Active = HasTime;
        ShiJianShangYu.Value = $"{GameDay.LeftInYear} 天";
        XiaYiJiShangYu.Active = ZhuJue.I.IsRuler();
        MuBiaoShangYu.Active = false;
        LiGongShangYu.Active = false;
        if (ZhuJue.I.IsRuler()) ShowRank(Math.Max(0, Option.f_junzhuexp - uncounted));
        else ShowYear(ZhuJue.f_niangongxian - uncounted, M_G_GuanJie.Of(ZhuJue.I.f_guanjie));
    }

    static string Missing(int amount, Color color) => amount > 0 ? $"{amount}".Colored(color) : "已达成".Colored(Reached);

    void ShowYear(int earned, M_G_GuanJie grade)
    {
        var isOnTarget = earned >= grade.f_mubiao;
        MuBiaoShangYu.Active = HasTime;
        MuBiaoShangYu.Value = Missing(grade.f_mubiao - earned, Due);
        LiGongShangYu.Active = HasTime && isOnTarget && grade.EarnsMerits;
        LiGongShangYu.Value = Missing(grade.f_ligong - earned, Beyond);
        if (isOnTarget) ShowBar("年度贡献", earned, grade.f_ligong, earned < grade.f_ligong ? Beyond : Reached);
        else ShowBar("年度贡献", earned, grade.f_mubiao, Due);
    }

    void ShowRank(int experience)
    {
        var rank = M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv);
        bar.Active = !rank.f_is_max;
        XiaYiJiShangYu.Value = rank.f_is_max ? "已满级".Colored(Reached) : $"{rank.f_exp - experience}".Colored(Beyond);
        if (!rank.f_is_max) ShowBar("爵位", experience, rank.f_exp, Beyond);
    }

    void ShowBar(string label, int earned, int goal, Color color)
    {
        bar.Label.Value = label;
        bar.Bar.Fill = Art.BarFill(color);
        bar.Show(earned, goal, $"{earned} / {goal}");
    }
}
