using System.Numerics;

namespace Fenggu.Engine;

/// <summary>A bar filled from the left. Its children lie over it, say a centred text.</summary>
public class ProgressBar : Stack
{
    public ProgressBar(float value = 0)
    {
        Value = value;
        Height = 28;
        MinWidth = 100;
    }

    public static Surface DefaultTrack { get; set; } = new(Color.Rgb(0xCDB98F), 14);
    public static Surface DefaultFill { get; set; } = new(Color.Rgb(0xA5482A), 14);

    /// <summary>From 0 to 1; what lies outside is brought in.</summary>
    public float Value { get; set => Repaint(ref field, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)); }
    public Surface Track { get; set => Repaint(ref field, value); } = DefaultTrack;
    public Surface Fill { get; set => Repaint(ref field, value); } = DefaultFill;

    public Tween FillTo(float value, float seconds) => Towards(() => new(Value), new(value), seconds, now => Value = now.X);

    protected override void Draw(ICanvas canvas) => DrawBar(canvas, LocalBounds, Track, Fill, Value);

    internal static void DrawBar(ICanvas canvas, Rect box, Surface track, Surface fill, float part)
    {
        track.Draw(canvas, box);
        canvas.Push(Matrix3x2.Identity, clip: box with { Width = box.Width * part });
        fill.Draw(canvas, box);
        canvas.Pop();
    }
}
