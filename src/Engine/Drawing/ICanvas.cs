using System.Numerics;

namespace Fenggu.Engine;

/// <summary>What nodes draw with.</summary>
public interface ICanvas
{
    /// <summary>Transforms, fades and clips all that follows, until <see cref="Pop"/>.</summary>
    void Push(Matrix3x2 transform, float opacity = 1, Rect? clip = null);

    void Pop();

    /// <summary>The edge lies inside the box.</summary>
    void DrawBox(Rect box, Color fill, float radius = 0, Color edge = default, float edgeWidth = 0);

    void DrawPicture(string path, Rect box, PictureStyle style = default);

    /// <summary>Draws nothing, but has a picture painted off the frame and kept at hand: it will soon fill a box of this size.</summary>
    void PaintAhead(string path, Vector2 size);

    /// <summary>Draws the first so many glyphs of a run.</summary>
    void DrawGlyphs(GlyphRun run, int count, Color color, Color outline = default, float outlineWidth = 0);

    void DrawLine(ReadOnlySpan<Vector2> points, Color color, float width, float dash = 0);

    void DrawPolygon(ReadOnlySpan<Vector2> points, Color fill);
}

/// <summary>How a picture meets a box of other proportions. A picture with a nine-slice always fills it.</summary>
public enum Fit { Stretch, Contain, Cover }

/// <param name="Tint">Multiplies the picture's colours.</param>
/// <param name="Focus">The part that stays in place when it is contained or covers; the middle if none.</param>
public readonly record struct PictureStyle(
    Fit Fit = Fit.Stretch, Color? Tint = null, bool FlipX = false, bool Grey = false, Anchor Focus = Anchor.None)
{
    /// <summary>A picture that is shown in its place until it has been painted.</summary>
    public string? StandIn { get; init; }

    /// <summary>Where a picture of a natural size comes to lie for a box.</summary>
    public Rect Frame(Vector2 natural, Rect box)
    {
        if (Fit == Fit.Stretch) return box;
        var ratio = box.Size / natural;
        var size = natural * (Fit == Fit.Contain ? Math.Min(ratio.X, ratio.Y) : Math.Max(ratio.X, ratio.Y));
        return new(box.TopLeft + (box.Size - size) * (Focus == Anchor.None ? Anchor.Center : Focus).Fraction(), size);
    }
}
