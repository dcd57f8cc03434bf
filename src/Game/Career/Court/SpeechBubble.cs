namespace Fenggu.Game;

/// <summary>What somebody says in the court, on a slip of paper that points to him.</summary>
sealed class SpeechBubble : VBox
{
    const float TailSize = 64, TailReach = 44;

    readonly Text name = new("", 42, Theme.Oxblood) { Face = FontFace.Brush, LineSpacing = 1.2f };
    readonly Text words = new("", 46) { LineSpacing = 1.35f };
    readonly Picture tail = new(Art.Arrow, TailSize, TailSize) { Tint = Theme.Paper };

    public SpeechBubble(float width) : base(gap: 4)
    {
        Width = width;
        Active = false;
        Padding = (48, 24, 48, 28);
        Background = new Surface(Theme.Paper, 18, Theme.Gold, 4);
        Add(name, words, tail);
    }

    /// <param name="side">Left, right or bottom: where the speaker is.</param>
    public void Say(M_S_WuJiang speaker, string line, Anchor side)
    {
        name.Value = speaker.FullName();
        words.Value = line;
        var (turn, offset) = side == Anchor.Left ? (-90, -Vector2.UnitX)
            : side == Anchor.Right ? (90, Vector2.UnitX)
            : (180, Vector2.UnitY);
        tail.Anchored(side, offset.X * TailReach, offset.Y * TailReach).Rotation = turn;
        Active = true;
    }
}
