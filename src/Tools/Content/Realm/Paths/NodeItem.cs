namespace Fenggu.Tools;

/// <summary>A cell of the path-finding demo. Its costs stay from one search to the next.</summary>
sealed class NodeItem(bool iswall, Vector2 worldpos, int x, int y)
{
    public bool iswall { get; } = iswall;

    public Vector2 worldpos { get; } = worldpos;

    public int x { get; } = x;

    public int y { get; } = y;

    /// <summary>Cost from the start.</summary>
    public int g { get; set; }

    /// <summary>Estimated cost to the target.</summary>
    public int h { get; set; }

    public int f => g + h;

    public NodeItem? parentNode { get; set; }
}
