namespace Fenggu.Engine;

/// <summary>Lies over a linked span of a text, one for each line it is on: underlined, and lit under the pointer.</summary>
public sealed class TextLink : Button
{
    readonly Text text;
    readonly int span;
    readonly Color? color;

    internal TextLink(Text text, int span, Color? color)
    {
        this.text = text;
        this.span = span;
        this.color = color;
    }

    bool IsLit => text.Children.OfType<TextLink>().Any(part => part.span == span && part.IsHovered);

    // While the text types out, a click is meant to hurry it.
    protected override bool Covers(Vector2 point) => !text.IsRevealing && base.Covers(point);

    protected override void Draw(ICanvas canvas)
    {
        if (text.IsRevealing) return;
        var ink = color ?? text.Color;
        if (IsLit) canvas.DrawBox(LocalBounds, ink.WithAlpha(0.18f));
        canvas.DrawBox(new(0, Size.Y * 0.95f - 2, Size.X, 2), ink.WithAlpha(IsLit ? 1 : 0.45f));
    }
}
