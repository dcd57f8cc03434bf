namespace Fenggu.Game.Tests;

public sealed class RouteTests : GameTest
{
    static List<Vector2> Cells(TileType kind) => [.. M_MapTile.All.Where(tile => tile.f_tile_type == kind).Select(tile => tile.f_v2xy)];

    static M_G_City? CityAt(Vector2 cell) => M_MapTile.At(cell)!.f_tile_type == TileType.大地图_城 ? M_G_City.At(cell) : null;

    [Fact]
    public void Any_two_cells_are_joined_by_an_unbroken_route_of_a_sensible_length()
    {
        List<Vector2>[] kinds = [Cells(TileType.大地图_其他), Cells(TileType.大地图_路), Cells(TileType.大地图_城)];
        var walked = 0;
        var fewest = 0;
        for (var trip = 0; trip < 900; trip++)
        {
            var start = RandomA.Pick(kinds[trip % 3]);
            var end = RandomA.Pick(kinds[trip / 3 % 3]);
            if (start == end) continue;
            var cells = AssertUnbroken(start, end);
            var least = FewestSteps(cells[0], cells[^1], (_, _) => true);
            var isCrossCountry = (kinds[0].Contains(start) || kinds[0].Contains(end))
                && least < 25 && BigMapMove.GetDistance(start, end) < 30;
            if (isCrossCountry) Assert.Equal(least, cells.Count - 1);
            walked += cells.Count - 1;
            fewest += least;
        }
        Assert.InRange((float)walked / fewest, 1, 1.35f);
    }

    [Fact]
    public void Between_cities_the_route_keeps_to_the_roads_and_is_nearly_the_shortest_there_is()
    {
        static bool Leads(Vector2 cell, Vector2 next) => WorldLayout.Exits(WorldLayout.Shipped.SignAt(cell)).Contains(next - cell);
        static bool IsCity(Vector2 cell) => WorldLayout.Shipped.SignAt(cell) == WorldLayout.City;
        static bool IsPaved(Vector2 cell, Vector2 next) => Leads(cell, next) || Leads(next, cell) || IsCity(cell) && IsCity(next);
        foreach (var (from, to) in M_G_City.All.SelectMany(from => M_G_City.All.Where(to => to != from).Select(to => (from, to))))
        {
            var cells = AssertUnbroken(from.f_pos, to.f_pos);
            Assert.All(cells.Zip(cells.Skip(1)), step => Assert.True(IsPaved(step.First, step.Second)));
            // The best chain of roads is chosen without the steps through the cities on the way.
            var least = FewestSteps(cells[0], cells[^1], IsPaved);
            Assert.InRange(cells.Count - 1, least, least * 1.1 + 3);
        }
    }

    [Fact]
    public void Ends_that_meet_the_road_at_one_cell_take_nothing_of_that_road()
    {
        var junction = M_CityPath.All.First(leg => leg.f_path.Count > 6).f_path[2];
        Assert.Equal([junction], BigMapMove.findPath(junction, junction).path);
    }

    [Fact]
    public void Short_trips_have_their_known_points_and_weights()
    {
        var open = Cells(TileType.大地图_其他).ToHashSet();
        var field = open.First(cell => open.Contains(cell + Vector2.UnitX) && open.Contains(cell + 2 * Vector2.UnitX));
        var city = M_G_City.Require("洛阳");
        var road = M_CityPath.All.First(leg => leg.f_path.Count > 6).f_path;
        AssertRoute(field, field + Vector2.UnitX, [field + Vector2.UnitX], 0);
        AssertRoute(field, field + 2 * Vector2.UnitX, [field + Vector2.UnitX, field + 2 * Vector2.UnitX], 1.5f);
        AssertRoute(city.f_pos + Vector2.One, city.f_pos + Vector2.UnitX, [city.f_pos, city.Centre()], 0);
        AssertRoute(road[1], road[5], road[2..6], 3);
        AssertRoute(field, new(-999, -999), [], 0);
    }

    [Fact]
    public void A_long_way_round_by_the_road_counts_no_more_than_the_short_one_across_country()
    {
        Vector2 start = new(37, 64), end = new(38, 39);
        var across = MapPath._OtherWeight * FewestSteps(start, end, (_, _) => true);
        Assert.InRange(BigMapMove.findPath(start, end).weight, 1, across);
    }

    [Theory]
    [InlineData(new[] { 2, 1.5f, 1, 3 }, 2)]
    [InlineData(new[] { 2, 1.5f, 1 }, 1)]
    public void A_route_that_is_lighter_by_less_than_a_step_may_lose(float[] weights, float chosen)
    {
        var open = Cells(TileType.大地图_其他)[0];
        var road = Cells(TileType.大地图_路)[0];
        List<Vector2> Weighing(float weight) => weight == 1.5f ? [road, open] : [.. Enumerable.Repeat(road, (int)weight + 1)];
        Assert.Equal(chosen, MapPath.GetBestPath(weights.Select(Weighing), road).weight);
    }

    [Fact]
    public void Searches_on_many_threads_agree_with_those_on_one()
    {
        var open = Cells(TileType.大地图_其他);
        var trips = Enumerable.Range(0, 200).Select(i => (From: open[i * 7], To: open[i * 7 + 150])).ToList();
        Assert.Equal(
            trips.Select(trip => BigMapMove.findPath(trip.From, trip.To).path),
            trips.AsParallel().AsOrdered().Select(trip => BigMapMove.findPath(trip.From, trip.To).path));
    }

    static void AssertRoute(Vector2 start, Vector2 end, List<Vector2> points, float weight)
    {
        var route = BigMapMove.findPath(start, end);
        Assert.Equal(points, route.path);
        Assert.Equal(weight, route.weight);
    }

    /// <returns>The cells walked over, the first included.</returns>
    static List<Vector2> AssertUnbroken(Vector2 start, Vector2 end)
    {
        var points = BigMapMove.findPath(start, end).path;
        Assert.Equal(CityAt(end)?.Centre() ?? end, points[^1]);
        var cells = points.FindAll(GridCell.IsWhole);
        if (CityAt(start) is { } city) Assert.Contains(cells[0], city.Cells);
        else cells.Insert(0, start);
        foreach (var (one, next) in cells.Zip(cells.Skip(1)))
            Assert.True(BigMapMove.GetDistance(one, next) <= 1 && M_MapTile.At(next) != null,
                $"{start} to {end} leaps from {one} to {next}");
        return cells;
    }

    static int FewestSteps(Vector2 start, Vector2 end, Func<Vector2, Vector2, bool> mayStep)
    {
        Dictionary<Vector2, int> steps = new() { [start] = 0 };
        for (Queue<Vector2> frontier = new([start]); !steps.ContainsKey(end);)
        {
            var cell = frontier.Dequeue();
            foreach (var next in GridCell.Directions.Select(direction => cell + direction.Offset()))
                if (!steps.ContainsKey(next) && M_MapTile.At(next) != null && mayStep(cell, next))
                {
                    steps[next] = steps[cell] + 1;
                    frontier.Enqueue(next);
                }
        }
        return steps[end];
    }
}
