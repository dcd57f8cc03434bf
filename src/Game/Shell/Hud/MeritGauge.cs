namespace Fenggu.Game;

/// <summary>An officer's contribution of the year between the marks of demerit and merit, or a ruler's way to his next rank.</summary>
public sealed class MeritGauge : HudGauge
{
    public static readonly Color Green = Color.Bytes(87, 222, 103), Yellow = Color.Bytes(246, 246, 110), Red = Color.Bytes(171, 72, 72);

    readonly Node GongNode = Mark(Green), FaNode = Mark(Theme.Cream);

    public MeritGauge() : base("") => Bar.Add(new Node { FaNode, GongNode });

    public void Show(M_S_WuJiang player)
    {
        var isRuler = player.f_shenfen == ShenFen.君主;
        GongNode.Active = !isRuler;
        FaNode.Active = !isRuler;
        if (isRuler) ShowRank(Option.I);
        else ShowYear(player.f_niangongxian, M_G_GuanJie.Of(player.f_guanjie));
    }

    void ShowRank(M_S_Option option)
    {
        Title.Value = "贡献";
        var rank = M_G_JunZhuLevel.Of(option.f_junzhu_lv);
        if (rank.f_is_max) Show("满级", 1, Green);
        else Show($"{option.f_junzhu_exp}", (float)option.f_junzhu_exp / rank.f_exp, Yellow);
    }

    public void ShowYear(int earned, M_G_GuanJie grade)
    {
        Title.Value = "年度贡献";
        float Part(int amount) => (float)amount / Math.Max(1, grade.f_ligong);
        Show($"{earned}", Part(earned), earned < grade.f_mubiao ? Red : earned < grade.f_ligong ? Yellow : Green);
        GongNode.Active = grade.EarnsMerits;
        FaNode.Position = new(Width!.Value * Part(grade.f_mubiao), 0);
        GongNode.Position = new(Width.Value - 2, 0);
    }

    static Box Mark(Color color) => new(color, 2) { Width = 4, Height = 32, Anchor = Anchor.Left, Origin = Anchor.Center };
}
