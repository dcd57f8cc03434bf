namespace Fenggu.Graphics.Atlas;

/// <summary>The order of work on the map: washes, waters, whatever lies flat, whatever stands from north to south, names.</summary>
sealed class MapScroll(Brush brush, Palette palette)
{
    readonly Survey survey = Survey.Shipped;
    readonly Relief relief = Relief.Shipped;

    public void Paint()
    {
        var lettering = new Lettering(brush, survey, relief);
        PaintLandAndWater().PaintWaves();
        new Plains(brush, survey, relief, palette).Paint();
        new Ways(brush, survey, palette).Paint();
        new Boats(brush).Launch(survey);
        PaintStandingThings();
        new Wildlife(brush, survey, relief).Paint();
        lettering.WriteRegions();
        lettering.WritePlaces();
        Grain.Cover(brush.Canvas, Sheet.Area);
    }

    /// <summary>Only the land, veiled, with bold roads: it is seen small, under many markers.</summary>
    public void PaintOverview()
    {
        PaintLandAndWater();
        var uplands = new Uplands(brush, survey, palette);
        foreach (var peak in relief.Peaks.Where(peak => !peak.IsHill).OrderBy(peak => peak.Foot.Y)) uplands.Paint(peak);
        brush.Box(0, 0, Sheet.Width, Sheet.Height, Palette.Paper.WithAlpha(0.25f));
        brush.Lines(survey.Roads, 9, Palette.Bark.Mix(Palette.Pillar, 0.4f).WithAlpha(0.6f));
    }

    Waters PaintLandAndWater()
    {
        var (ground, waters) = (new Ground(survey, palette), new Waters(brush, survey, palette));
        using SKShader land = Ground.Wash(ground.LandAt), sea = Ground.Wash(ground.SeaAt);
        using var wash = new SKPaint { Shader = land };
        brush.Canvas.DrawRect(Sheet.Area, wash);
        waters.Paint(land, sea);
        return waters;
    }

    void PaintStandingThings()
    {
        var (uplands, woods) = (new Uplands(brush, survey, palette), new Woods(brush, survey, relief, palette));
        var settlements = new Settlements(brush, survey, relief, palette);
        List<(float Y, Action Paint)> things =
        [
            .. relief.Peaks.Select(peak => Thing(peak.Foot.Y - peak.Height * 0.12f, () => uplands.Paint(peak))),
            .. Woods.Feet.Select(foot => Thing(foot.Y, () => woods.Paint(foot))),
            .. settlements.Hamlets().Select(place => Thing(place.Y, () => settlements.PaintHamlet(place))),
        ];
        foreach (var thing in things.OrderBy(thing => thing.Y)) thing.Paint();
        foreach (var wall in survey.Walls) settlements.PaintGreatWall(wall);
        foreach (var pass in Geography.Shipped.All(LandformKind.Pass)) settlements.PaintPass(Sheet.PlaceOf(pass.Position));
        foreach (var town in survey.Towns) new TownFigure(brush, town, palette).Paint();
    }

    static (float, Action) Thing(float y, Action paint) => (y, paint);
}
