namespace Fenggu.Game;

/// <summary>The player's side is red and on the left, the opponent's blue and on the right.</summary>
static class Sides
{
    public const float Middle = 1280;

    public static Color ColorOf(bool isPlayer) => isPlayer ? Theme.Vermilion : Color.Rgb(0x24557A);

    /// <summary>So far from the middle of the screen, on that side.</summary>
    public static float X(bool isPlayer, float fromMiddle) => Middle + (isPlayer ? -fromMiddle : fromMiddle);

    public static Text Brush(string words, float size, Color? color = null) =>
        new(words, size, color ?? Theme.Cream)
        {
            Face = FontFace.Brush, Wrap = false, LineSpacing = 1.1f, Outline = Theme.Ebony, OutlineWidth = size / 18, Align = Align.Center,
        };
}
