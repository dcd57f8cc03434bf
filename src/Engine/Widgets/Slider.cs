namespace Fenggu.Engine;

/// <summary>A value between two ends, set by click, drag or wheel.</summary>
public class Slider : Node
{
    const float ThumbSize = 52, TrackHeight = 20;

    float value, turned;

    /// <param name="step">1 for whole numbers, 0 for any.</param>
    public Slider(float min = 0, float max = 1, float step = 0, Action<float>? changed = null)
    {
        Step = step;
        Height = 64;
        MinWidth = 200;
        SetRange(min, max);
        Changed = changed;
    }

    public static Surface DefaultThumb { get; set; } = new(Color.Rgb(0xF6EBD0), ThumbSize / 2, Color.Rgb(0x8A5A2B), 5);

    public float Min { get; private set; }
    public float Max { get; private set; }
    public float Step { get; }

    /// <summary>Raised whenever <see cref="Value"/> changes, by the player or by code.</summary>
    public Action<float>? Changed { get; set; }

    public float Value
    {
        get => value;
        set
        {
            var before = this.value;
            SetQuietly(value);
            if (this.value != before) Changed?.Invoke(this.value);
        }
    }

    internal override bool TakesClicks => true;
    internal override bool TakesDrags => true;
    internal override bool TakesWheel => Ancestor<ScrollView>() is not { TakesWheel: true };

    float Part => Max > Min ? (value - Min) / (Max - Min) : 0;

    public void SetRange(float min, float max)
    {
        (Min, Max) = (min, Math.Max(min, max));
        Value = value;
        Redraw();
    }

    public void SetQuietly(float wanted)
    {
        if (Step > 0 && wanted < Max) wanted = Min + MathF.Round((wanted - Min) / Step, MidpointRounding.AwayFromZero) * Step;
        Repaint(ref value, float.IsNaN(wanted) ? Min : Math.Clamp(wanted, Min, Max));
    }

    protected override void Draw(ICanvas canvas)
    {
        var thumb = new Vector2(ThumbSize / 2 + (Size.X - ThumbSize) * Part, Size.Y / 2);
        var track = Rect.Around(Size / 2, new(Size.X, TrackHeight));
        ProgressBar.DrawBar(canvas, track, ProgressBar.DefaultTrack, ProgressBar.DefaultFill, thumb.X / Size.X);
        DefaultThumb.Draw(canvas, Rect.Around(thumb, new(ThumbSize)));
    }

    internal override void HandleClick(Vector2 point) => Value = float.Lerp(Min, Max, (point.X - ThumbSize / 2) / (Size.X - ThumbSize));

    internal override void HandleDrag(Drag drag) => HandleClick(ToLocal(drag.Point));

    // A touchpad turns by small parts of a notch. What is left of one way doesn't count against the way back.
    internal override void HandleWheel(float notches)
    {
        if (notches * turned < 0) turned = 0;
        turned += notches;
        var whole = MathF.Truncate(turned);
        turned -= whole;
        Value += whole * (Step > 0 ? Step : (Max - Min) / 20);
    }
}
