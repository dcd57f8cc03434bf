using static Fenggu.Game.BattleGroundTileType;
using static Fenggu.Game.BattleGroundType;

namespace Fenggu.Tools;

/// <summary>Armies can be set up on every battlefield, and can reach each other.</summary>
sealed class CheckBattlefields : IContentCheck
{
    const int DefendersOutsideTheWalls = 3;

    /// <summary>Where battles with a fixed line-up put armies (X) or fleets (水) and expect the castles (主, 支); rows from y = 9 down.</summary>
    static readonly Dictionary<BattleGroundType, string> LineUps = new()
    {
        [单桥] = "..... .X主.. ..... ..支.. .XX.. .XXX. .XXX. .XXX. ..X.. .....",
        [双桥] = "..... ..X主X ...X. .支X.. XXX.. ...XX XX.X. XXXXX ..XX. ..X..",
        [要塞2] = "..... ...主. XX.X. ..XX. ..支X. ..X.. .XX.. ..X.. .XXX. .....",
        [平原] = "..... .X主X. ..... .XXX. .支XX. .X... ..... ..XX. ..... .X.X.",
        [野水战] = "水水水水水 水水水水水 ..X.. ..X.. XX.XX XXXXX ..... .XXX. ..X.. XXXXX",
        [野密林] = "..... XXXXX .X.X. ..... ..... ..... ..... .X.X. .X.X. XXXXX",
        [野一般] = "..... XXXXX ..XX. .XXXX .XXX. XXX.X X.XX. ..X.. .XXX. XXXXX",
    };

    public void Check(ContentBuild build)
    {
        foreach (var ground in Enum.GetValues<BattleGroundType>())
        {
            var cells = M_BattleTile.FindEntities(cell => cell.f_ground_type == ground);
            CheckLineUp(build, ground, cells);
            foreach (var fault in Faults(ground, cells)) build.Error(BattleGroundToDB.FileOf(ground), fault);
        }
    }

    static void CheckLineUp(ContentBuild build, BattleGroundType ground, List<M_BattleTile> cells)
    {
        var lineUp = new TileLayout(LineUps.GetValueOrDefault(ground, "").Replace(' ', '\n'), palette: "");
        foreach (var cell in cells.Where(cell => !Suits(cell, lineUp)))
            build.Error(new Place(BattleGroundToDB.FileOf(ground), build.Battlefield(ground).LineOf(new Vector2(cell.f_x, cell.f_y))),
                $"({cell.f_x}, {cell.f_y}) is needed for a line-up and cannot be {cell.f_tile_type}");
    }

    static IEnumerable<string> Faults(BattleGroundType ground, List<M_BattleTile> cells)
    {
        var free = cells.FindAll(cell => cell.f_tile_type != 障碍);
        if (free.Count == 0 || ReachedFrom(free[0]).Count < free.Count) yield return "has cells that cannot be reached";

        var castles = free.FindAll(cell => cell.f_tile_type is 主城 or 支城);
        if (castles.DistinctBy(cell => cell.f_tile_type).Count() != (ground.IsAroundCity() ? 2 : 0))
            yield return "must have a 主 and a 支 if it lies around a city, and neither in open country";
        var around = free.Except(castles).Count(cell => castles.Any(castle => Touch(cell, castle)));
        if (ground.IsAroundCity() && around < DefendersOutsideTheWalls) yield return "has no room for the defenders";
    }

    /// <summary>A quiz may name any battlefield and then fills the rows 0 and 8; row 0 also serves the besiegers.</summary>
    static bool Suits(M_BattleTile cell, TileLayout lineUp) => lineUp.SignAt(new Vector2(cell.f_x, cell.f_y)) switch
    {
        '主' => cell.f_tile_type == 主城,
        '支' => cell.f_tile_type == 支城,
        '水' => cell.f_tile_type == 水,
        var sign => cell.f_tile_type != 障碍 || (sign != 'X' && cell.f_y is not (0 or 8)),
    };

    static bool Touch(M_BattleTile a, M_BattleTile b) => Math.Abs(a.f_x - b.f_x) <= 1 && Math.Abs(a.f_y - b.f_y) <= 1;

    static List<M_BattleTile> ReachedFrom(M_BattleTile start)
    {
        List<M_BattleTile> reached = [start];
        for (var i = 0; i < reached.Count; i++)
            reached.AddRange([.. reached[i].f_neighbors.Where(side => side.f_type != 障碍).Select(side => side.f_endpoint!).Except(reached)]);
        return reached;
    }
}
