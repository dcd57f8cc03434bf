namespace Fenggu.Game;

/// <summary>One memo on its coloured slip; a warning is red.</summary>
public sealed class JiYaoOption : HBox
{
    static readonly Color WarningText = Color.Bytes(239, 232, 214), WarningGround = Color.Bytes(195, 124, 130);
    static readonly Color PlainText = Color.Bytes(50, 50, 50), PlainGround = Color.Bytes(150, 194, 179);

    /// <param name="leave">Runs before the player is led to the affair; without it the slip leads nowhere.</param>
    /// <param name="dismiss">Without it the slip can't be dismissed.</param>
    public JiYaoOption(M_S_JiYao memo, Action? leave = null, Action<M_S_JiYao>? dismiss = null) : base(gap: 22)
    {
        MinHeight = 104;
        Padding = (24, 12);
        Background = new Surface(memo.f_isbad ? WarningGround : PlainGround, 8, Theme.Faded.WithAlpha(0.5f), 2);
        Add(new Seal(memo.f_isbad ? "急" : "记", 60), DescText(memo));
        if (leave != null && MemoRoutes.Of(memo) is { } route) Add(GameButton.Small("前往", leave + route));
        if (dismiss != null) Add(new IconButton("不再提醒", Art.Close, () => dismiss(memo), 64));
    }

    // The names' blues are made for paper, and would be lost on these grounds.
    static Text DescText(M_S_JiYao memo)
    {
        var names = (memo.f_isbad ? Theme.Ebony : Color.Rgb(0x064468)).Hex;
        var words = memo.f_desc.Replace("#0A73A6", names).Replace("#B2C3E5", names);
        return new(words, 38, memo.f_isbad ? WarningText : PlainText) { Grow = 1, LineSpacing = 1.3f };
    }
}
