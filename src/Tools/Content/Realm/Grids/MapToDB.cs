namespace Fenggu.Tools;

/// <summary>Turns the layout of the world map into its tables: cells and sides here, then legs, routes and nearest roads.</summary>
sealed partial class MapToDB(TileLayout map)
{
    public void CreateMapTile(MapType type)
    {
        DeleteAll(M_MapSubTile.FindEntities(side => side.f_startpoint?.f_map_type == type));
        DeleteAll(Cells(type));
        foreach (var position in WorldLayout.Positions.Where(position => map.TileAt(position) != null))
        {
            var cell = M_MapTile.NewEntity();
            cell.f_name = M_MapTile.NameAt(position);
            cell.f_map_type = type;
            cell.f_v2xy = position;
            cell.f_tile_type = map.SignAt(position) switch
            {
                WorldLayout.Open => TileType.大地图_其他,
                WorldLayout.City => TileType.大地图_城,
                _ => TileType.大地图_路,
            };
        }
    }

    public void CreateMapSubTile(MapType type)
    {
        foreach (var cell in Cells(type)) cell.f_neighbors = [.. GridCell.Directions.Select(direction => CreateSide(cell, direction))];
    }

    /// <summary>The lower left cell of every block of 2 × 2 city cells.</summary>
    public static List<Vector2> CityAnchors() =>
    [
        .. Cells(MapType.大地图).Select(cell => cell.f_v2xy).Where(anchor =>
            TileLayout.Positions(2, 2).All(offset => M_MapTile.At(anchor + offset)?.f_tile_type == TileType.大地图_城)),
    ];

    /// <summary>Starts a city table from a map. The shipped cities are authored, so the build only compares their anchors.</summary>
    public static void CreateCity()
    {
        foreach (var anchor in CityAnchors())
        {
            var city = M_G_City.NewEntity();
            city.f_name = ID.create();
            city.f_pos = anchor;
        }
    }

    /// <summary>Last first, so that no row has to move up.</summary>
    internal static void DeleteAll(IReadOnlyList<Row> rows)
    {
        for (var i = rows.Count - 1; i >= 0; i--) rows[i].Delete();
    }

    static List<M_MapTile> Cells(MapType type) => M_MapTile.FindEntities(cell => cell.f_map_type == type);

    M_MapSubTile CreateSide(M_MapTile cell, MapDirection direction)
    {
        var across = cell.f_v2xy + direction.Offset();
        var side = M_MapSubTile.NewEntity();
        side.f_name = $"ST_{GridCell.Text(cell.f_v2xy)}_{GridCell.Text(across)}";
        side.f_startpoint = cell;
        side.f_endpoint = M_MapTile.At(across);
        side.f_direction = direction;
        side.f_type = side.f_endpoint == null ? TileNeighborType.grass : JoinOf(cell, direction, across);
        return side;
    }

    TileNeighborType JoinOf(M_MapTile cell, MapDirection direction, Vector2 across)
    {
        if (cell.f_tile_type != TileType.大地图_城 && !Opens(cell.f_v2xy, direction)) return TileNeighborType.grass;
        if (Opens(across, direction.Opposite())) return TileNeighborType.road;
        return map.SignAt(across) == WorldLayout.City ? TileNeighborType.city : TileNeighborType.grass;
    }

    bool Opens(Vector2 position, MapDirection direction) => WorldLayout.Exits(map.SignAt(position)).Contains(direction.Offset());
}
