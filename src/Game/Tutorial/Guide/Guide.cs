namespace Fenggu.Game;

/// <summary>Darkens the screen but for a hole, which closes in on the highlight. It takes the pointer everywhere else.</summary>
public sealed class Guide : Stack
{
    const float SmoothTime = 0.1f, ClosingSeconds = 0.5f, Rim = 10, Corner = 18, Everywhere = 3000;

    static readonly Color Night = Theme.Ebony.WithAlpha(0.4f), Dusk = Theme.Ebony.WithAlpha(0.26f);

    float openness;

    public Guide() => BlocksPointer = true;

    public Spot target
    {
        get;
        set
        {
            if (field != value) Redraw();
            field = value;
        }
    }

    /// <summary>Whether clicks in the highlight reach the game.</summary>
    public bool IsOpen { get; set; }

    /// <summary>The radius that the hole closes to.</summary>
    float diameter => target.Box.Size.Length() / 2;

    /// <summary>Opens the hole over the whole canvas and lets it close like a damped spring.</summary>
    public void Init()
    {
        StopTweens();
        openness = 1;
        Animate(0, 2 * ClosingSeconds / SmoothTime, ClosingSeconds, time =>
        {
            openness = (1 + time) * MathF.Exp(-time);
            Redraw();
        }).Eased(Ease.Linear);
    }

    public bool IsRaycastLocationValid(Vector2 point) =>
        !IsOpen || !target.Box.Contains(point) || target.Target is { } node && !Reaching.TakesClickAt(node, point);

    protected override bool Covers(Vector2 point) => IsRaycastLocationValid(point);

    protected override void Draw(ICanvas canvas)
    {
        if (target.Box.IsEmpty)
        {
            canvas.DrawBox(LocalBounds, Dusk);
            return;
        }
        var frame = target.Box.Inset(-Rim);
        canvas.Push(System.Numerics.Matrix3x2.Identity, clip: LocalBounds);
        if (frame.Width > frame.Height) DrawAround(canvas, frame.Inset(-Everywhere * openness), Corner, Night);
        else
        {
            var current = float.Lerp(diameter + 2 * Rim, Everywhere, openness);
            DrawAround(canvas, Rect.Around(frame.Center, new(2 * current)), current, Night);
        }
        DrawAround(canvas, frame, Corner, Dusk);
        canvas.DrawBox(frame.Inset(-3), Color.Clear, Corner + 3, Theme.Oxblood, 11);
        canvas.DrawBox(frame, Color.Clear, Corner, Theme.Gold, 5);
        canvas.Pop();
    }

    static void DrawAround(ICanvas canvas, Rect hole, float radius, Color color) =>
        canvas.DrawBox(hole.Inset(-Everywhere), Color.Clear, radius + Everywhere, color, Everywhere);
}
