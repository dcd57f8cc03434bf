namespace Fenggu.Graphics.Atlas;

/// <summary>A city as the map knows it.</summary>
/// <param name="IsGrand">A seat of princes, with a palace and a higher gate.</param>
sealed record Town(string Name, Vector2 Centre, bool IsGrand)
{
    public static Town[] ReadAll() => [.. Csv.Read(Assets.PathOf("realm/M_G_City.csv")).Select(Of)];

    static Town Of(CsvRecord city)
    {
        var corner = Array.ConvertAll(city["pos"].Split(' ', StringSplitOptions.RemoveEmptyEntries), int.Parse);
        return new Town(city["name"], Sheet.PlaceOf(new(corner[0] + 1, corner[1] + 1)), city["citytype"] == "03");
    }
}
