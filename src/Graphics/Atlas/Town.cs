namespace Fenggu.Graphics.Atlas;

/// <summary>A city as the map knows it.</summary>
/// <param name="IsGrand">A seat of princes, with a palace and a higher gate.</param>
sealed record Town(string Name, Vector2 Centre, bool IsGrand)
{
    public static Town[] ReadAll()
    {
        var lines = Assets.Text("realm/M_G_City.csv").Split('\n', StringSplitOptions.TrimEntries);
        var rows = lines.Where(line => line is not ("" or ['#', ..])).Select(line => line.Split(',')).ToArray();
        return Array.ConvertAll(rows[1..], cells =>
        {
            string Cell(string column) => cells[Array.IndexOf(rows[0], column)];
            var corner = Array.ConvertAll(Cell("pos").Split(' '), int.Parse);
            return new Town(Cell("name"), Sheet.PlaceOf(new(corner[0] + 1, corner[1] + 1)), Cell("citytype") == "03");
        });
    }
}
