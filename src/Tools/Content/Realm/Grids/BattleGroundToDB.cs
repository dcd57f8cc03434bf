using static Fenggu.Game.BattleGroundTileType;

namespace Fenggu.Tools;

/// <summary>Turns the layout of one battlefield into its cells and sides.</summary>
sealed class BattleGroundToDB(BattleGroundType type, TileLayout tilemap)
{
    public const int Width = 5, Height = 10;
    public const string Palette = "平林水山路支主";

    static readonly BattleGroundTileType[] Terrains = [平地, 树林, 水, 障碍, 道路, 支城, 主城];

    public static string FileOf(BattleGroundType type) => $"realm/battlefields/{type}.txt";

    public void toDB()
    {
        MapToDB.DeleteAll(M_BattleSubTile.FindEntities(side => side.f_startpoint?.f_ground_type == type));
        MapToDB.DeleteAll(M_BattleTile.FindEntities(cell => cell.f_ground_type == type));
        var cells = TileLayout.Positions(Width, Height).Select(CreateCell).ToList();
        foreach (var cell in cells) cell.f_neighbors = [.. GridCell.Directions.Select(direction => CreateSide(cell, direction))];
    }

    M_BattleTile CreateCell(Vector2 position)
    {
        var cell = M_BattleTile.NewEntity();
        cell.f_ground_type = type;
        cell.f_x = (int)position.X;
        cell.f_y = (int)position.Y;
        cell.f_name = M_BattleTile.NameAt(type, cell.f_x, cell.f_y);
        cell.f_tile_type = Terrains.ElementAtOrDefault(Palette.IndexOf(tilemap.SignAt(position)));
        return cell;
    }

    M_BattleSubTile CreateSide(M_BattleTile cell, MapDirection direction)
    {
        var position = new Vector2(cell.f_x, cell.f_y);
        var across = position + direction.Offset();
        var side = M_BattleSubTile.NewEntity();
        side.f_name = $"{type}_{GridCell.Text(position)}_{GridCell.Text(across)}";
        side.f_startpoint = cell;
        side.f_endpoint = M_BattleTile.At(type, (int)across.X, (int)across.Y);
        side.f_direction = direction;
        side.f_type = Crossing(cell.f_tile_type, side.f_endpoint?.f_tile_type ?? 障碍);
        return side;
    }

    static BattleGroundTileType Crossing(BattleGroundTileType from, BattleGroundTileType to) =>
        from == 障碍 || to == 障碍 ? 障碍 : (from == 水) != (to == 水) ? 落船 : to;
}
