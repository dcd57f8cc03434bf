using Fenggu.Graphics.Atlas;
using SkiaSharp;

namespace Fenggu.Graphics.Tests;

public sealed class AtlasTests
{
    static Survey Survey => Survey.Shipped;

    static IEnumerable<Vector2> PlacesOf(Func<char, bool> isWanted) => WorldLayout.Positions
        .Where(cell => isWanted(WorldLayout.Shipped.SignAt(cell))).Select(cell => Sheet.PlaceOf(Geography.CentreOf(cell)));

    [Fact]
    public void Roads_and_towns_are_painted_on_their_cells()
    {
        Assert.All(PlacesOf(WorldLayout.RoadPieces.Contains), place => Assert.True(Survey.IsNearRoad(place, 0.8f * Sheet.Cell)));
        var townCells = PlacesOf(sign => sign == WorldLayout.City).ToList();
        Assert.All(Survey.Towns, town => Assert.Equal(4, townCells.Count(place => Vector2.Distance(place, town.Centre) < Sheet.Cell)));
        Assert.Equal(townCells.Count, 4 * Survey.Towns.Length);
    }

    [Fact]
    public void The_wilds_look_impassable_and_the_roads_stay_in_sight()
    {
        var mountains = new Field(16, brush =>
        {
            foreach (var peak in Relief.Shipped.Peaks.Where(peak => !peak.IsHill)) brush.Fill(peak.Outline, Color.White);
        });
        float Share(IEnumerable<Vector2> places, float least) => places.Average(place => mountains[place] > least ? 1f : 0);
        var rocky = PlacesOf(sign => sign == TileLayout.Wild).Where(place => Survey.Desert[place] + Survey.Steppe[place] < 0.2f);
        Assert.InRange(Share(rocky, 0.15f), 0.85f, 1);
        Assert.InRange(Share(PlacesOf(sign => sign == WorldLayout.Open), 0.5f), 0, 0.06f);
        Assert.InRange(Share(Survey.Roads.SelectMany(road => road), 0.5f), 0, 0.005f);
        Assert.Equal(Geography.Shipped.All(LandformKind.Peak).Select(peak => peak.Name), Relief.Shipped.Famous.Keys);
    }

    [Theory, InlineData("春", false), InlineData("夏", false), InlineData("秋", false), InlineData("冬", true)]
    [InlineData("Overview", false)]
    public void A_map_has_no_hole_and_snow_lies_only_in_the_north_in_winter(string name, bool snowy)
    {
        using var map = new SKBitmap(4 * WorldLayout.Width, 4 * WorldLayout.Height);
        using var canvas = new SKCanvas(map);
        canvas.Clear();
        new AtlasPainter().Paint(canvas, new MapPicture(name).Path, new(map.Width, map.Height));
        bool IsWhite(int left, int top) => Enumerable.Range(0, 400).Average(i => map.GetPixel(left + i % 20, top + i / 20).Blue) > 195;
        Assert.DoesNotContain(map.Pixels, pixel => pixel.Alpha < 255);
        Assert.Equal((snowy, false), (IsWhite(290, 70), IsWhite(200, 300)));
    }

    [Fact]
    public void Borders_leave_the_gates_in_the_passes_and_their_names_in_sight()
    {
        const int unitsAPixel = 4;
        const byte faint = 128, bold = 200;
        var eachItsOwn = Survey.Towns.Select((town, i) => new Claim(Sheet.PointOf(town.Centre), Color.Rgb((uint)i * 0x50403)));
        using var wash = new SKBitmap((int)Sheet.Width / unitsAPixel, (int)Sheet.Height / unitsAPixel);
        using var canvas = new SKCanvas(wash);
        canvas.Clear();
        new RealmPainter().Paint(canvas, new RealmPicture([.. eachItsOwn]).Path, new(wash.Width, wash.Height));
        Assert.Contains(wash.Pixels, pixel => pixel.Alpha > bold);
        Assert.All(Geography.Shipped.All(LandformKind.Pass), pass =>
        {
            var gate = Sheet.PlaceOf(pass.Position) / unitsAPixel;
            for (var x = -8; x <= 8; x++)
                for (var y = -2; y <= 8; y++) Assert.InRange(wash.GetPixel((int)gate.X + x, (int)gate.Y + y).Alpha, 0, faint);
        });
    }
}
