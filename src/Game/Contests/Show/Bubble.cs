namespace Fenggu.Game;

/// <summary>What a contestant says, above his head.</summary>
sealed class Bubble : Stack
{
    readonly Text words = new("", 46) { Wrap = false };

    /// <param name="place">Of its tip: how far from the middle of the screen, and from the top.</param>
    public Bubble(bool isPlayer, Vector2 place)
    {
        Active = false;
        Padding = (44, 24);
        Background = new Surface(Theme.Paper, 26, Theme.Ink, 4);
        this.At(Sides.X(isPlayer, place.X), place.Y - 40, Anchor.Bottom).Add(words);
    }

    public void Say(string name, string line)
    {
        words.Value = $"<color=#4A6BB2>{name}</color>\n{line}";
        Active = true;
    }

    protected override void Draw(ICanvas canvas)
    {
        var foot = new Vector2(Size.X / 2, Size.Y - 3);
        Vector2[] tip = [foot + new Vector2(-28, 0), foot + new Vector2(0, 42), foot + new Vector2(28, 0)];
        canvas.DrawPolygon([.. tip, foot + new Vector2(28, -4), foot + new Vector2(-28, -4)], Theme.Paper);
        canvas.DrawLine(tip, Theme.Ink, 4);
    }
}
