namespace Fenggu.Tools;

sealed partial class MapToDB
{
    /// <summary>Adds, for every open cell, a way to each road or city cell at the least number of steps.</summary>
    public static void CreateNearestRoad()
    {
        var cells = Cells(MapType.大地图);
        var around = cells.ToDictionary(
            cell => cell, cell => cell.f_neighbors.Select(side => side.f_endpoint).OfType<M_MapTile>().ToList());
        foreach (var start in cells.Where(IsOpen))
        {
            var cameFrom = new Dictionary<M_MapTile, M_MapTile> { [start] = start };
            List<M_MapTile> layer = [start];
            while (layer.Count > 0 && layer.All(IsOpen))
                layer = [.. layer.SelectMany(cell => around[cell].Where(next => cameFrom.TryAdd(next, cell)))];
            foreach (var end in layer.Where(cell => !IsOpen(cell))) AddWay(start, end, cameFrom);
        }
    }

    static bool IsOpen(M_MapTile cell) => cell.f_tile_type == TileType.大地图_其他;

    static void AddWay(M_MapTile start, M_MapTile end, Dictionary<M_MapTile, M_MapTile> cameFrom)
    {
        var way = M_NearestRoad.NewEntity();
        way.f_name = $"NR_{GridCell.Text(start.f_v2xy)}_{GridCell.Text(end.f_v2xy)}";
        way.f_startpoint = start;
        way.f_endpoint = end;
        for (var cell = end; cell != start; cell = cameFrom[cell]) way.f_path.Insert(0, cell.f_v2xy);
    }
}
