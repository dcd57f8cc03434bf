namespace Fenggu.Engine;

/// <summary>A place in a box. The edges stretch along one side, `Fill` along both.</summary>
public enum Anchor
{
    None,
    TopLeft, Top, TopRight,
    Left, Center, Right,
    BottomLeft, Bottom, BottomRight,
    TopEdge, BottomEdge, LeftEdge, RightEdge,
    Fill,
}

/// <summary>Where something sits along one axis. `Auto` leaves it to the container.</summary>
public enum Align { Auto, Start, Center, End, Stretch }

static class Placement
{
    public static (Align X, Align Y) Axes(this Anchor anchor) => anchor switch
    {
        Anchor.None => (Align.Start, Align.Start),
        Anchor.TopEdge => (Align.Stretch, Align.Start),
        Anchor.BottomEdge => (Align.Stretch, Align.End),
        Anchor.LeftEdge => (Align.Start, Align.Stretch),
        Anchor.RightEdge => (Align.End, Align.Stretch),
        Anchor.Fill => (Align.Stretch, Align.Stretch),
        _ => (Align.Start + (anchor - Anchor.TopLeft) % 3, Align.Start + (anchor - Anchor.TopLeft) / 3),
    };

    public static Vector2 Fraction(this Anchor anchor) => new(anchor.Axes().X.Fraction(), anchor.Axes().Y.Fraction());

    public static float Fraction(this Align align) => align switch { Align.Center => 0.5f, Align.End => 1, _ => 0 };

    public static Align Or(this Align align, Align otherwise) => align == Align.Auto ? otherwise : align;
}
