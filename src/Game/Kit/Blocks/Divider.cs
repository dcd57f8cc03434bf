namespace Fenggu.Game;

/// <summary>A hairline across a column.</summary>
public sealed class Divider : Stack
{
    public Divider()
    {
        Background = Art.Rule;
        Height = 2;
    }
}
