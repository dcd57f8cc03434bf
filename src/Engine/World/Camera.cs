using System.Numerics;

namespace Fenggu.Engine;

/// <summary>A view into a world larger than the screen. Its children stand at world positions: `child.At(x, y, Anchor.Center)`.</summary>
public class Camera : Node
{
    Vector2 center;

    public Camera() => Clip = true;

    /// <summary>The world point in the middle of the view, kept so that the view stays within <see cref="Limits"/>.</summary>
    public Vector2 Center { get => Limited(center); set => Repaint(ref center, value); }

    /// <summary>Canvas units to one world unit.</summary>
    public float Zoom { get; set => Repaint(ref field, Math.Clamp(value, MinZoom, MaxZoom)); } = 1;
    public float MinZoom { get; set; } = 0.01f;
    public float MaxZoom { get; set; } = 100;
    public Rect? Limits { get; set => Repaint(ref field, value); }

    /// <summary>The part of the world in view.</summary>
    public Rect View => Rect.Around(Center, Size / Zoom);

    private protected override Matrix3x2 ChildTransform =>
        Matrix3x2.CreateTranslation(-Center) * Matrix3x2.CreateScale(Zoom) * Matrix3x2.CreateTranslation(Size / 2);

    /// <summary>From a point in the camera's own units, as `ClickedAt` gives it.</summary>
    public Vector2 ToWorld(Vector2 local) => Center + (local - Size / 2) / Zoom;

    public Vector2 WorldToCanvas(Vector2 world) => ToCanvas(Vector2.Transform(world, ChildTransform));

    public Tween PanTo(Vector2 world, float seconds) => Towards(() => Center, world, seconds, point => Center = point);

    /// <summary>Keeps a child in the middle until the job is stopped.</summary>
    public Job Follow(Node child) => EveryFrame(() => Center = child.Position);

    Vector2 Limited(Vector2 point)
    {
        if (Limits is not { } limits) return point;
        var play = Vector2.Max(Vector2.Zero, (limits.Size - Size / Zoom) / 2);
        return Vector2.Clamp(point, limits.Center - play, limits.Center + play);
    }
}
