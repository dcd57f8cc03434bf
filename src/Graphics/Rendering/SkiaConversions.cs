using System.Numerics;

namespace Fenggu.Graphics;

/// <summary>The engine's values as Skia's.</summary>
public static class SkiaConversions
{
    public static SKColor ToSkia(this Color color, float opacity = 1) =>
        new(Color.ToByte(color.R), Color.ToByte(color.G), Color.ToByte(color.B), Color.ToByte(color.A * opacity));

    public static SKPoint ToSkia(this Vector2 point) => new(point.X, point.Y);

    public static SKRect ToSkia(this Rect box) => new(box.X, box.Y, box.Right, box.Bottom);

    public static SKMatrix ToSkia(this Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
