namespace Fenggu.Game;

/// <summary>A route over the world map and the effort of walking it.</summary>
public sealed class MapPath
{
    public const float _RoadWeight = 1, _OtherWeight = 1.5f;

    public MapPath(List<Vector2> points, Vector2 startPoint)
    {
        path = points;
        weight = GetPathWeight(points, startPoint);
    }

    /// <summary>
    /// Cells in travel order, without the one the traveller stands on unless he leaves a city. A route into a city ends at its centre.
    /// Empty when there is no way.
    /// </summary>
    public List<Vector2> path { get; }

    public float weight { get; internal set; }

    /// <summary>The first point is free, and so is a city's centre.</summary>
    public static float GetPathWeight(List<Vector2> path, Vector2 startPoint) => path.Skip(1).Sum(point => M_MapTile.At(point) switch
    {
        null => 0,
        { f_tile_type: TileType.大地图_其他 } => _OtherWeight,
        _ => _RoadWeight,
    });

    /// <summary>A route has to be a whole step lighter to be sure of its place before an earlier one.</summary>
    public static MapPath GetBestPath(IEnumerable<List<Vector2>> paths, Vector2 startPoint)
    {
        Span<MapPath> routes = [.. paths.Select(points => new MapPath(points, startPoint))];
        routes.Sort((x, y) => Mathf.CeilToInt(x.weight - y.weight));
        return routes.IsEmpty ? new([], startPoint) : routes[0];
    }
}
