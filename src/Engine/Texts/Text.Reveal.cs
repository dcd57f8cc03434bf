namespace Fenggu.Engine;

public partial class Text
{
    Tween? reveal;

    /// <summary>How many characters are drawn; the rest keep their places.</summary>
    public int VisibleCharacters { get; set => Repaint(ref field, value); } = int.MaxValue;

    public bool IsRevealing => reveal is { IsRunning: true };

    /// <summary>Shows the text character by character.</summary>
    public Tween Reveal(float charactersPerSecond = 30)
    {
        reveal?.Stop();
        VisibleCharacters = 0;
        var count = Glyphs.Count(glyph => glyph.CodePoint != '\n');
        reveal = Animate(count / charactersPerSecond, t => VisibleCharacters = t < 1 ? (int)(t * count) : int.MaxValue);
        return reveal.Eased(Ease.Linear);
    }

    public void FinishReveal() => reveal?.Complete();
}
