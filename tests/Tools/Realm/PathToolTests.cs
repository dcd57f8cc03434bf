namespace Fenggu.Tools.Tests;

public sealed class PathToolTests : RealmTest
{
    [Fact]
    public void A_longer_road_is_cheaper_than_open_ground_and_each_search_starts_afresh()
    {
        Draw("┌─┐~·",
             "│·│~·");
        GridManager.find_paths_realtime(new(0, 0), new(2, 0));
        Assert.Equal([Cell(0, 1), Cell(1, 1), Cell(2, 1), Cell(2, 0)], Cell(2, 0).f_path_lowest);
        Assert.Equal(4, Cell(2, 0).f_path_lowest_value);

        GridManager.find_paths_realtime(new(4, 1), new(2, 0));
        Assert.Empty(Cell(2, 0).f_path_lowest);
        Assert.Equal([3, 0, 1, 2], GridManager.db_direction_order);
    }

    [Fact]
    public void The_search_ends_on_the_whole_world_and_is_no_dearer_than_the_best_route()
    {
        ContentBuild.Run();
        var start = City("襄平");
        var end = City("交趾");
        GridManager.find_paths_realtime(start.f_pos, end.f_pos);
        var route = M_CityBestPath.Between(start, end)!;
        var apart = Vector2.Abs(start.f_pos - end.f_pos);
        Assert.InRange(M_MapTile.At(end.f_pos)!.f_path_lowest_value, apart.X + apart.Y, route.f_length + 3 * route.f_path.Count + 2);
    }

    [Fact]
    public void The_demo_goes_round_a_wall_by_diagonal_steps()
    {
        var line = Demo(out _, new Rect(15, -5, 10, 50)).pathline.Points;
        Assert.Equal(new Vector2(40, 0), line[^1]);
        Assert.All(line.Prepend(Vector2.Zero).Zip(line), step => Assert.Equal(new Vector2(10), Vector2.Abs(step.Second - step.First)));
        Assert.DoesNotContain(line, point => point is { X: 20, Y: <= 40 });
    }

    [Theory]
    [InlineData(30, 0)] // the other colour of the chessboard
    [InlineData(200, 200)] // a wall
    [InlineData(-99, -99)] // clamped to the start
    public void Without_a_way_the_demo_keeps_its_line(float x, float y)
    {
        var demo = Demo(out var player, new Rect(195, 195, 10, 10));
        var before = demo.pathline.Points.ToList();
        player.Position = new Vector2(x, y);
        demo.findingpath();
        Assert.NotEmpty(before);
        Assert.Equal(before, demo.pathline.Points);
    }

    static Astar Demo(out Node player, Rect wall)
    {
        player = new Node().At(40, 0);
        var demo = new Astar(lengthofbox: 10, linewidth: 1, [wall], player, Vector2.Zero);
        demo.findingpath();
        return demo;
    }
}
