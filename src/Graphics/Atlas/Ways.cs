namespace Fenggu.Graphics.Atlas;

/// <summary>The roads, with a bridge over every small river and a ferry across the great ones.</summary>
sealed class Ways(Brush brush, Survey survey, Palette palette)
{
    static readonly Color Dust = Color.Rgb(0xEDD8A8), Verge = Color.Rgb(0x74502A), Timber = Color.Rgb(0xB98A52);

    public void Paint()
    {
        var great = new Field(0, mask =>
        {
            foreach (var river in survey.Rivers.Where(river => river.Landform.NeedsFerry)) mask.Fill(river.Outline(), Color.White);
        });
        var stretches = survey.Roads.SelectMany(road => Lines.Stretches(road, place => great[place] < 0.5f)).ToList();
        var surface = palette.Season == Season.Winter ? Dust.Mix(Palette.Masonry, 0.45f) : Dust;
        foreach (var (width, color) in new[] { (15f, Verge.WithAlpha(0.1f)), (10.4f, Verge.WithAlpha(0.75f)), (7f, surface) })
            foreach (var road in stretches)
                brush.Fill(Brush.Ribbon(road, i => width + 1.6f * Noise.At(road[i].X / 26 + width, road[i].Y / 26)), color);
        foreach (var crossing in survey.Roads.SelectMany(road => Lines.Stretches(road, place => great[place] >= 0.5f)))
            PaintFerry(crossing);
        foreach (var crossing in stretches.SelectMany(road => Lines.Stretches(road, place => survey.Water[place] > 0.6f)))
            if (great[crossing[0]] < 0.1f && great[crossing[^1]] < 0.1f) PaintBridge(crossing[0], crossing[^1]);
    }

    void PaintFerry(Vector2[] crossing)
    {
        brush.Dots(crossing, 1.5f, 1.5f, Palette.Mist);
        PaintPlanks(crossing[0], crossing[1], rails: false);
        PaintPlanks(crossing[^1], crossing[^2], rails: false);
        new Boats(brush).PaintSampan(crossing[crossing.Length / 2] + new Vector2(2, 4));
    }

    void PaintBridge(Vector2 from, Vector2 to)
    {
        if (Vector2.Distance(from, to) < 64) PaintPlanks(from, to, rails: true);
    }

    void PaintPlanks(Vector2 from, Vector2 to, bool rails)
    {
        var across = Contour.Across([from, to], 0) * 5.5f;
        var arch = new Vector2(0, rails ? -7 : 0);
        var count = 3 + (int)(Vector2.Distance(from, to) / 4);
        Vector2[] Edge(Vector2 aside) => Brush.Bow(from + aside, (from + to) / 2 + aside + arch, to + aside, count);
        brush.Line([from + new Vector2(2), to + new Vector2(2)], 10, Palette.Ink.WithAlpha(0.18f));
        brush.Inked([.. Edge(across), .. Edge(-across).Reverse()], Timber.Pale(0.3f), Palette.Bark, 0.8f);
        brush.Lines(Edge(across).Zip(Edge(-across), (a, b) => new[] { a, b }), 0.6f, Palette.Bark.WithAlpha(0.6f));
        if (rails) brush.Lines([Edge(across), Edge(-across)], 1.8f, Palette.Pillar);
    }
}
