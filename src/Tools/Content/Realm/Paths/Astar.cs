namespace Fenggu.Tools;

/// <summary>A demonstration: draws, every frame, a way of diagonal steps from its own position to the node it follows.</summary>
sealed class Astar : Node
{
    public const int w = 50, h = 50;

    static readonly (int X, int Y)[] Diagonals = [(-1, -1), (-1, 1), (1, -1), (1, 1)];

    readonly NodeItem[,] nodeItems = new NodeItem[w, h];
    readonly float lengthofbox;
    readonly Vector2 meshOrigin;
    readonly Node player;

    /// <param name="NodeLayer">The boxes that make walls.</param>
    /// <param name="meshOrigin">The centre of cell (0, 0), in the parent's units like all positions here.</param>
    public Astar(float lengthofbox, float linewidth, IReadOnlyList<Rect> NodeLayer, Node player, Vector2 meshOrigin)
    {
        this.lengthofbox = lengthofbox;
        this.player = player;
        this.meshOrigin = meshOrigin;
        pathline = Add(new Polyline(Color.White, linewidth));
        for (var x = 0; x < w; x++)
            for (var y = 0; y < h; y++)
            {
                var centre = meshOrigin + lengthofbox * new Vector2(x, y);
                nodeItems[x, y] = new NodeItem(NodeLayer.Any(wall => Overlaps(wall, centre)), centre, x, y);
            }
    }

    public Polyline pathline { get; }

    public Vector2 startPos => Position;

    public static int getdistance(NodeItem a, NodeItem b) => (Math.Abs(a.x - b.x) + Math.Abs(a.y - b.y)) * 10;

    public NodeItem GetIdem(Vector2 position)
    {
        var cell = (position - meshOrigin) / lengthofbox;
        return nodeItems[Math.Clamp(Mathf.RoundToInt(cell.X), 0, w - 1), Math.Clamp(Mathf.RoundToInt(cell.Y), 0, h - 1)];
    }

    public IEnumerable<NodeItem> Idemaround(NodeItem node) =>
        Diagonals.Select(step => (X: node.x + step.X, Y: node.y + step.Y))
            .Where(cell => cell is { X: >= 0 and < w, Y: >= 0 and < h }).Select(cell => nodeItems[cell.X, cell.Y]);

    /// <summary>Where there is no way, the line stays as it was.</summary>
    public void findingpath()
    {
        var start = GetIdem(startPos);
        var target = GetIdem(player.Position);
        List<NodeItem> open = [start];
        var closed = new HashSet<NodeItem>();
        while (open.Count > 0)
        {
            var chosen = open.Aggregate((best, node) => node.f <= best.f || node.h < best.h ? node : best);
            open.Remove(chosen);
            closed.Add(chosen);
            if (chosen == target) Updatepath(generatepath(start, target));
            foreach (var next in Idemaround(chosen).Where(next => !next.iswall && !closed.Contains(next)))
                Reach(next, chosen, target, open);
        }
    }

    protected override void OnFrame(float seconds) => findingpath();

    static void Reach(NodeItem node, NodeItem from, NodeItem target, List<NodeItem> open)
    {
        var cost = from.g + getdistance(from, node);
        var isOpen = open.Contains(node);
        if (isOpen && cost >= node.g) return;
        node.g = cost;
        node.h = getdistance(node, target);
        node.parentNode = from;
        if (!isOpen) open.Add(node);
    }

    static List<NodeItem> generatepath(NodeItem start, NodeItem target)
    {
        var way = new List<NodeItem>();
        for (var node = target; node != start; node = node.parentNode!) way.Insert(0, node);
        return way;
    }

    void Updatepath(List<NodeItem> way)
    {
        if (way.Count == 0) return;
        pathline.Position = -Position;
        pathline.Points = [.. way.Select(node => node.worldpos)];
    }

    bool Overlaps(Rect wall, Vector2 centre) =>
        MathF.Abs(wall.X + wall.Width / 2 - centre.X) < (wall.Width + lengthofbox) / 2
        && MathF.Abs(wall.Y + wall.Height / 2 - centre.Y) < (wall.Height + lengthofbox) / 2;
}
