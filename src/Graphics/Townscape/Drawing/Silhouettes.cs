namespace Fenggu.Graphics.Townscape;

/// <summary>The brush's way with the small figures of a diorama.</summary>
static class Silhouettes
{
    /// <summary>The point of an oval around the origin, at a part of a full turn.</summary>
    public static Vector2 Around(float turn, float halfWidth, float halfHeight) =>
        new(halfWidth * MathF.Cos(turn * MathF.Tau), halfHeight * MathF.Sin(turn * MathF.Tau));

    /// <summary>Fills a smooth shape and inks its outline.</summary>
    public static void Shape(this Brush brush, Contour outline, Color color, float line = 3) =>
        brush.Inked(outline.Trace(closed: true), color, Site.Ink, line);
}
