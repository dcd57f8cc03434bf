namespace Fenggu.Tools;

/// <summary>Finds the cheapest way over the world map, roads being cheap, and leaves it in the cells' scratch columns.</summary>
static class GridManager
{
    public const int _roadValue = 1, _otherValue = 5;

    /// <summary>The sides in the order they are tried: first the one that faces the target most, then clockwise.</summary>
    public static List<int> db_direction_order { get; private set; } = [0, 1, 2, 3];

    /// <summary>The cheapest cell is always taken next: a depth-first search would not end on a map of this size.</summary>
    public static void find_paths_realtime(Vector2 ttile, Vector2 tar_tile_s)
    {
        foreach (var cell in M_MapTile.All)
        {
            cell.f_path_lowest = [];
            cell.f_path_lowest_value = 0;
        }
        var facing = GridCell.Directions.MaxBy(direction => Vector2.Dot(direction.Offset(), tar_tile_s - ttile));
        db_direction_order = [.. Enumerable.Range((int)facing, 4).Select(direction => direction % 4)];
        if (M_MapTile.At(ttile) is not { } start || M_MapTile.At(tar_tile_s) is not { } target) return;

        var open = new PriorityQueue<M_MapTile, int>();
        void Queue(List<M_MapTile> cells) => open.EnqueueRange(cells.Select(cell => (cell, cell.f_path_lowest_value)));
        Queue(find_next_path_realtime(start, [], 0, target));
        while (open.TryDequeue(out var cell, out var value) && cell != target)
            if (value == cell.f_path_lowest_value) Queue(find_next_path_realtime(cell, cell.f_path_lowest, value, target));
    }

    /// <summary>One step of the search: returns the neighbours to which the way through this cell is the cheapest yet.</summary>
    public static List<M_MapTile> find_next_path_realtime(
        M_MapTile ttile, List<M_MapTile> db_tpath, int db_tpath_value, M_MapTile tar_tile_s)
    {
        var improved = new List<M_MapTile>();
        var sides = ttile.f_neighbors;
        foreach (var side in db_direction_order.Select(direction => sides[direction]))
        {
            var value = db_tpath_value + getPathValue(side);
            if (side.f_endpoint is not { } next || !Beats(db_tpath_value, tar_tile_s) || !Beats(value, next)) continue;
            next.f_path_lowest = [.. db_tpath, next];
            next.f_path_lowest_value = value;
            improved.Add(next);
        }
        return improved;
    }

    public static int getPathValue(M_MapSubTile mapSubTile) =>
        mapSubTile.f_type is TileNeighborType.road or TileNeighborType.city ? _roadValue : _otherValue;

    /// <summary>Every step costs something, so only a cell not yet reached has the value 0.</summary>
    static bool Beats(int value, M_MapTile cell) => cell.f_path_lowest_value == 0 || value < cell.f_path_lowest_value;
}
