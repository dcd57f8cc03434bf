namespace Fenggu.Tools;

/// <summary>The road network in figures, and each city's neighbours.</summary>
sealed class RoutesReport : IContentReport
{
    const float CellsADay = 1.75f;

    public string Name => "routes";

    public void Print(ContentBuild build, TextWriter output)
    {
        foreach (var city in M_G_City.All)
        {
            var legs = M_CityPath.By_startpoint(city).Select(leg => $"{leg.f_endpoint!.f_name} {leg.f_path.Count} {leg.f_battleground}");
            output.WriteLine($"{city.f_name}\t{string.Join(" · ", legs)}");
        }
        output.WriteLine($"{M_G_City.CountEntities} cities, {M_CityPath.CountEntities / 2} roads, {M_CityBestPath.CountEntities} routes");
        output.WriteLine($"{M_MapTile.CountEntities} cells, {M_NearestRoad.CountEntities} ways onto the roads");
        output.WriteLine("routes missing: " + ListOf(MapToDB.RouteGaps().Select(gap => $"{gap.Start.f_name}→{gap.End.f_name}")));
        output.WriteLine("cells that reach no road: " + ListOf(CheckRoads.CellsWithoutRoad().Select(cell => GridCell.Text(cell.f_v2xy))));
        output.WriteLine("most legs: " + Describe(M_CityBestPath.All.MaxBy(route => route.f_path.Count)));
        output.WriteLine("longest: " + Describe(M_CityBestPath.All.MaxBy(route => route.f_length)));
    }

    static string ListOf(IEnumerable<string> items) => string.Join(' ', items.DefaultIfEmpty("none"));

    static string Describe(M_CityBestPath? route)
    {
        if (route is not { f_startpoint: { } start, f_endpoint: { } end }) return "none";
        return $"{start.f_name}→{end.f_name}, {route.f_path.Count} legs, {route.f_length} cells: {Days(route.f_length)} days by the road, "
            + $"{Days(Vector2.Distance(start.f_pos, end.f_pos))} as the crow flies";
    }

    static int Days(float cells) => Mathf.CeilToInt(cells / CellsADay);
}
