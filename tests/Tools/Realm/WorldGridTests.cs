using static Fenggu.Game.TileNeighborType;

namespace Fenggu.Tools.Tests;

public sealed class WorldGridTests : RealmTest
{
    [Theory]
    [InlineData("──", road, road)]
    [InlineData("─│", grass, grass)]
    [InlineData("└■", city, road)]
    [InlineData("┘■", grass, grass)]
    [InlineData("■■", city, city)]
    [InlineData("■·", grass, grass)]
    [InlineData("┼?", grass, grass)]
    public void Two_cells_are_joined_by_what_their_tiles_show(string row, TileNeighborType there, TileNeighborType back)
    {
        Draw(row);
        Assert.Equal((there, back), (Cell(0, 0).f_neighbors[1].f_type, Cell(1, 0).f_neighbors[3].f_type));
    }

    [Fact]
    public void Cells_stand_column_by_column_with_four_sides_each_and_a_rebuild_replaces_them()
    {
        var map = Draw("│~", "│·");
        Assert.Equal(["BIGMAP_(0, 0)", "BIGMAP_(0, 1)", "BIGMAP_(1, 0)"], M_MapTile.All.Select(cell => cell.f_name));
        Assert.Equal([Cell(0, 1), Cell(1, 0), null, null], Cell(0, 0).f_neighbors.Select(side => side.f_endpoint));
        Assert.Equal([road, grass, grass, grass], Cell(0, 0).f_neighbors.Select(side => side.f_type));
        Assert.Equal("ST_(0, 0)_(-1, 0)", Cell(0, 0).f_neighbors[3].f_name);

        map.CreateMapTile(MapType.大地图);
        Assert.Equal((3, 0), (M_MapTile.CountEntities, M_MapSubTile.CountEntities));
    }

    [Fact]
    public void A_fork_gives_a_leg_to_each_city_and_both_repeat_the_shared_road()
    {
        Draw("···■■···",
             "···■■···",
             "■■·│··■■",
             "■■─┴──■■");
        MapToDB.CreateCityPath();
        var legs = M_CityPath.By_startpoint(City("A"));
        Assert.Equal(["B", "C"], legs.Select(leg => leg.f_endpoint!.f_name));
        Assert.Equal([new(2, 0), new(3, 0), new(3, 1)], legs[0].f_path);
        Assert.Equal([new(2, 0), new(3, 0), new(4, 0), new(5, 0)], legs[1].f_path);
        Assert.Equal((new Vector2(1, 0), new Vector2(6, 0)), (legs[1].f_citystartpoint, legs[1].f_cityendpoint));
        Assert.Equal(6, M_CityPath.CountEntities);
    }

    [Fact]
    public void A_loop_of_road_ends_nowhere_and_the_cities_it_fails_to_join_are_logged()
    {
        Draw("■■·┌┐·■■",
             "■■─┴┘·■■");
        MapToDB.CreateCityPath();
        Assert.Null(Assert.Single(M_CityPath.All).f_endpoint);
        MapToDB.CreateCityBesePath();
        Logged.Clear();
        MapToDB.CheckCityBestPath();
        Assert.Equal(["(0.0, 0.0)/(6.0, 0.0):0", "(6.0, 0.0)/(0.0, 0.0):0"], Logged);
    }

    [Theory]
    [InlineData(10, 2, 9)]
    [InlineData(9, 1, 9)]
    [InlineData(8, 1, 8)]
    public void A_detour_wins_only_when_it_is_shorter(int direct, int legs, int length)
    {
        Leg("A", "B", direct);
        Leg("A", "C", 5);
        Leg("C", "B", 4);
        MapToDB.CreateCityBesePath();
        var route = M_CityBestPath.Between(City("A"), City("B"))!;
        Assert.Equal((legs, length), (route.f_path.Count, route.f_length));
    }

    [Fact]
    public void No_route_has_more_than_fourteen_legs()
    {
        // The long direct leg makes the search go on from city 14 with more legs than its branch has cities.
        for (var i = 0; i < 15; i++) Leg($"{i}", $"{i + 1}", 1);
        Leg("0", "14", 99);
        MapToDB.CreateCityBesePath();
        Assert.Equal(14, M_CityBestPath.Between(City("0"), City("14"))!.f_path.Count);
        Assert.All(M_CityBestPath.All, route => Assert.InRange(route.f_path.Count, 1, 14));
    }

    [Fact]
    public void An_open_cell_gets_a_way_to_each_nearest_road_and_none_across_the_water()
    {
        Draw("│···│~·");
        MapToDB.CreateNearestRoad();
        Assert.Equal(["NR_(1, 0)_(0, 0)", "NR_(2, 0)_(4, 0)", "NR_(2, 0)_(0, 0)", "NR_(3, 0)_(4, 0)"],
            M_NearestRoad.All.Select(way => way.f_name));
        Assert.Equal([new(3, 0), new(4, 0)], M_NearestRoad.GetEntity(1).f_path);
    }

    [Fact]
    public void The_shipped_routes_are_the_shortest_there_are()
    {
        ContentBuild.Run();
        foreach (var route in M_CityBestPath.All)
        {
            Assert.Equal(route.f_length, route.f_path.Sum(leg => leg.f_path.Count));
            Assert.Equal([.. route.f_path.Select(leg => leg.f_startpoint), route.f_endpoint],
                [route.f_startpoint, .. route.f_path.Select(leg => leg.f_endpoint)]);
            foreach (var leg in M_CityPath.By_startpoint(route.f_endpoint))
                Assert.False(M_CityBestPath.Between(route.f_startpoint, leg.f_endpoint!)?.f_length > route.f_length + leg.f_path.Count);
        }
    }

    [Fact]
    public void The_shipped_layout_is_what_its_sources_draw()
    {
        var build = ContentBuild.Run();
        var draft = new MapDraft(Geography.Shipped, M_G_City.All);
        Assert.All(Road.ReadAll(build), way => Assert.True(draft.Lay(way)));
        Assert.Equal(Assets.Text(WorldLayout.File).ReplaceLineEndings("\n"), draft.Finish());
    }

    [Theory]
    [InlineData("平林", BattleGroundTileType.树林, BattleGroundTileType.平地)]
    [InlineData("路水", BattleGroundTileType.落船, BattleGroundTileType.落船)]
    [InlineData("水水", BattleGroundTileType.水, BattleGroundTileType.水)]
    [InlineData("水山", BattleGroundTileType.障碍, BattleGroundTileType.障碍)]
    [InlineData("支主", BattleGroundTileType.主城, BattleGroundTileType.支城)]
    public void A_step_on_a_battlefield_enters_the_terrain_across(string row, BattleGroundTileType there, BattleGroundTileType back)
    {
        foreach (var ground in (BattleGroundType[])[BattleGroundType.平原, BattleGroundType.密林, BattleGroundType.平原])
            new BattleGroundToDB(ground, new TileLayout(row, BattleGroundToDB.Palette)).toDB();
        var left = M_BattleTile.At(BattleGroundType.平原, 0, 0)!.f_neighbors;
        var right = M_BattleTile.At(BattleGroundType.平原, 1, 0)!.f_neighbors;
        Assert.Equal((there, back), (left[1].f_type, right[3].f_type));
        Assert.True(left[3] is { f_name: "平原_(0, 0)_(-1, 0)", f_endpoint: null, f_type: BattleGroundTileType.障碍 });
        Assert.Equal((100, 400), (M_BattleTile.CountEntities, M_BattleSubTile.CountEntities));
    }

    static void Leg(string from, string to, int cells)
    {
        var leg = M_CityPath.NewEntity();
        leg.f_startpoint = City(from);
        leg.f_endpoint = City(to);
        leg.f_path = [.. new Vector2[cells]];
    }
}
