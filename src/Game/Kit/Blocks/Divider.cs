namespace Fenggu.Game;

/// <summary>A hairline across a column.</summary>
public sealed class Divider : Stack
{
    public Divider() => (Background, Height) = (Art.Rule, 2);
}
