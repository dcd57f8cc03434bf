namespace Fenggu.Graphics.Atlas;

/// <summary>The order of work on the map: washes, waters, what lies flat, what stands (north to south), names.</summary>
sealed class MapScroll(Palette palette)
{
    const int Strips = 12;

    // These two coats are the same in every season.
    static readonly Lazy<SKPicture> Ripples = new(() => Brush.Record(Sheet.Area, brush => new Waves(brush, Survey).Paint())),
        LastTouches = new(() => Brush.Record(Sheet.Area, PaintLastTouches));

    static Survey Survey => Survey.Shipped;

    static Relief Relief => Relief.Shipped;

    public SKPicture Paint() => Coats(
    [
        PaintLandAndWater,
        brush => brush.Stamp(Ripples.Value, Vector2.Zero),
        brush => new Plains(brush, Survey, Relief, palette).Paint(),
        brush => new Ways(brush, Survey, palette).Paint(),
        .. StripsOfStandingThings(),
        PaintBuildings,
        brush => brush.Stamp(LastTouches.Value, Vector2.Zero),
    ]);

    /// <summary>Only the land, veiled, with bold roads: it is seen small, under many markers.</summary>
    public SKPicture PaintOverview() => Coats(PaintLandAndWater, brush =>
    {
        var uplands = new Uplands(brush, Survey, palette) { Line = 4.5f };
        foreach (var peak in Relief.Peaks.Where(peak => !peak.IsHill && peak.Width > 90).OrderBy(peak => peak.Foot.Y)) uplands.Paint(peak);
        brush.Box(0, 0, Sheet.Width, Sheet.Height, Palette.Paper.WithAlpha(0.15f));
        brush.Lines(Survey.Walls, 14, Palette.Ink.WithAlpha(0.45f));
        brush.Lines(Survey.Roads, 10, Palette.Bark.Mix(Palette.Pillar, 0.4f).WithAlpha(0.65f));
    });

    static SKPicture Coats(params Action<Brush>[] coats) => Brush.Record(Sheet.Area, brush => brush.Coats(Sheet.Area, coats));

    void PaintLandAndWater(Brush brush)
    {
        var ground = new Ground(Survey, palette);
        using SKShader land = Ground.Wash(ground.LandAt), sea = Ground.Wash(ground.SeaAt);
        using var wash = new SKPaint { Shader = land };
        brush.Canvas.DrawRect(Sheet.Area, wash);
        new Waters(brush, Survey, palette).Paint(land, sea);
    }

    /// <summary>They are most of the work, so they make several coats, from north to south.</summary>
    IEnumerable<Action<Brush>> StripsOfStandingThings()
    {
        var woods = new Woods(Survey, Relief, palette);
        List<(float Y, Action<Brush> Paint)> things =
        [
            .. Relief.Peaks.Select(peak =>
                Thing(peak.Foot.Y - peak.Height * 0.12f, brush => new Uplands(brush, Survey, palette).Paint(peak))),
            .. Woods.Feet.Select(foot => Thing(foot.Y, brush => woods.Paint(brush, foot))),
            .. Settlements.Hamlets(Survey, Relief).Select(place =>
                Thing(place.Y, brush => new Settlements(brush, Survey, palette).PaintHamlet(place))),
        ];
        foreach (var strip in things.OrderBy(thing => thing.Y).Chunk(things.Count / Strips + 1))
            yield return brush => Array.ForEach(strip, thing => thing.Paint(brush));
    }

    void PaintBuildings(Brush brush)
    {
        var settlements = new Settlements(brush, Survey, palette);
        foreach (var wall in Survey.Walls) settlements.PaintGreatWall(wall);
        foreach (var pass in Geography.Shipped.All(LandformKind.Pass)) settlements.PaintPass(Sheet.PlaceOf(pass.Position));
        foreach (var town in Survey.Towns) new TownFigure(brush, town, palette).Paint();
    }

    static void PaintLastTouches(Brush brush)
    {
        new Boats(brush).Launch(Survey);
        new Wildlife(brush, Survey, Relief).Paint();
        var lettering = new Lettering(brush, Survey, Relief);
        lettering.WriteRegions();
        lettering.WritePlaces();
        Grain.Cover(brush.Canvas, Sheet.Area);
    }

    static (float, Action<Brush>) Thing(float y, Action<Brush> paint) => (y, paint);
}
