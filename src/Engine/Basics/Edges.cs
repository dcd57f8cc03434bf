namespace Fenggu.Engine;

/// <summary>Room on four sides. Written as `20`, `(across, down)` or `(left, top, right, bottom)`.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Vector2 TopLeft => new(Left, Top);
    public Vector2 Total => new(Left + Right, Top + Bottom);

    public static implicit operator Edges(float all) => new(all, all, all, all);

    public static implicit operator Edges((float Across, float Down) sides) => new(sides.Across, sides.Down, sides.Across, sides.Down);

    public static implicit operator Edges((float Left, float Top, float Right, float Bottom) sides) =>
        new(sides.Left, sides.Top, sides.Right, sides.Bottom);
}
