namespace Fenggu.Game;

/// <summary>贡献: the year's contribution against the targets of the player's grade, or a ruler's way to his next rank.</summary>
public sealed class ContributionPanel : Lacquer
{
    readonly MeritGauge gauge = new() { Width = 712 };
    readonly Grid figures = new(2, Theme.Gap) { RowGap = 4 };

    public ContributionPanel() : base(gap: 22)
    {
        gauge.Title.Face = FontFace.Brush;
        gauge.Title.FontSize = 44;
        Add(gauge, figures);
        GameTutor.RegisterListener("贡献考课", this);
    }

    public void Show(M_S_WuJiang player)
    {
        gauge.Show(player);
        figures.DestroyChildren();
        if (player.IsRuler()) ShowRank(Option.I);
        else ShowTargets(player.f_niangongxian, M_G_GuanJie.Of(player.f_guanjie));
    }

    void ShowRank(M_S_Option option)
    {
        var rank = M_G_JunZhuLevel.Of(option.f_junzhu_lv);
        gauge.Title.Value = "当前贡献";
        Figure("晋爵", rank.f_is_max ? "—" : rank.f_exp);
        Figure("尚余", rank.f_is_max ? "—" : rank.f_exp - option.f_junzhu_exp);
        Figure("爵位", rank.f_showlv);
    }

    void ShowTargets(int earned, M_G_GuanJie grade)
    {
        Figure("目标", grade.f_mubiao);
        Figure("尚余", Math.Max(0, grade.f_mubiao - earned));
        // The first grade earns no merit any more, but the year's prizes still go by this figure.
        Figure(grade.EarnsMerits ? "立功" : "论功", grade.f_ligong);
        Figure("尚余", Math.Max(0, grade.f_ligong - earned));
    }

    void Figure(string label, object value) =>
        figures.Add(new Field(label, new Text($"{value}", color: Theme.Cream)) { Label = { Color = Theme.Gold } });
}
