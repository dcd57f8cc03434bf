namespace Fenggu.Graphics;

/// <summary>The brush's way with the small figures of a diorama.</summary>
static class Silhouettes
{
    /// <summary>Fills a smooth shape and inks its outline.</summary>
    public static void Shape(this Brush brush, Contour outline, Color color, float line = 3) =>
        brush.Inked(outline.Trace(closed: true), color, Site.Ink, line);
}
