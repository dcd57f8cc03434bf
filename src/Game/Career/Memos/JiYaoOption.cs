namespace Fenggu.Game;

/// <summary>One memo on a slip of paper, washed with green, or with red for a warning.</summary>
public sealed class JiYaoOption : HBox
{
    const float Wash = 0.2f;

    static readonly Color WarningGround = Color.Bytes(195, 124, 130), PlainGround = Color.Bytes(150, 194, 179);

    readonly M_S_JiYao _JiYao;
    readonly Action<M_S_JiYao>? dismiss;

    /// <param name="leave">Runs before the player is led to the affair; without it the slip leads nowhere.</param>
    /// <param name="dismiss">Without it the slip can't be dismissed.</param>
    public JiYaoOption(M_S_JiYao memo, Action? leave = null, Action<M_S_JiYao>? dismiss = null) : base(gap: 22)
    {
        _JiYao = memo;
        this.dismiss = dismiss;
        MinHeight = 104;
        Padding = (24, 12);
        var (ground, edge) = memo.f_isbad ? (WarningGround, Theme.Vermilion) : (PlainGround, Theme.Faded.WithAlpha(0.5f));
        Background = new Surface(Color.Lerp(Theme.Paper, ground, Wash), 8, edge, 2);
        Add(new Seal(memo.f_isbad ? "急" : "记", 60), DescText(memo));
        if (leave != null && MemoRoutes.Of(memo) is { } route) Add(GameButton.Small("前往", leave + route));
        if (dismiss != null) Add(new IconButton("不再提醒", Art.Close, OnClose, 64));
    }

    public void OnClose() => dismiss?.Invoke(_JiYao);

    // A warning's names come in a pale blue that would be lost on paper.
    static Text DescText(M_S_JiYao memo) =>
        new(memo.f_desc.Replace("#B2C3E5", Theme.Azure.Hex), 38, memo.f_isbad ? Theme.Oxblood : Theme.Ink) { Grow = 1, LineSpacing = 1.3f };
}
