namespace Fenggu.Tools;

/// <summary>Prints the cheapest way between two places of the world map.</summary>
sealed class PathValueCommand : IDevCommand
{
    public string Name => "path-value";

    public string Usage => "FROM TO  the cheapest way between two cities or cells (x,y); a step on a road costs 1, any other 5";

    public int Run(Arguments arguments)
    {
        if (arguments.Plain is not [var from, var to]) throw new UsageException("two places are needed");
        ContentBuild.Run();
        var target = CellOf(to);
        GridManager.find_paths_realtime(CellOf(from).f_v2xy, target.f_v2xy);
        var way = target.f_path_lowest;
        Console.WriteLine(way.Count == 0 ? "no way" : $"cost {target.f_path_lowest_value}, {way.Count} steps");
        Console.WriteLine(string.Join(' ', way.Select(cell => GridCell.Text(cell.f_v2xy))));
        return way.Count == 0 ? 1 : 0;
    }

    static M_MapTile CellOf(string place) =>
        (PositionOf(place) is { } position ? M_MapTile.At(position) : null) ?? throw new UsageException($"{place} is no city and no cell");

    static Vector2? PositionOf(string place) =>
        place.Split(',') is [var left, var right] && int.TryParse(left, out var x) && int.TryParse(right, out var y)
            ? new Vector2(x, y)
            : M_G_City.GetEntity(place)?.f_pos;
}
