namespace Fenggu.Game;

/// <summary>The player on foot in a facility, known among the others by his seal.</summary>
public sealed class Walker : Stack
{
    /// <summary>Of any person who stands in a facility.</summary>
    public const float FigureWidth = 134, FigureHeight = 235;

    const float StepsASecond = 6, Bounce = 8;

    readonly Picture figure = new(ZhuJue.I.QuanShen(), FigureWidth, FigureHeight) { Anchor = Anchor.Bottom };

    public Walker()
    {
        Width = 200;
        Height = 216;
        IgnoresPointer = true;
        Add(figure, new Seal("我", 56).Anchored(Anchor.TopRight, 8, 0));
    }

    public void Walk(List<Vector2> way, float seconds)
    {
        if (way.Count == 0) return;
        MoveAlong(way, seconds);
        var steps = MathF.Ceiling(seconds * StepsASecond);
        Animate(0, steps, seconds, step => figure.Position = new(0, -Bounce * MathF.Abs(MathF.Sin(step * MathF.PI)))).Eased(Ease.Linear);
    }
}
