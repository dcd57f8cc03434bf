namespace Fenggu.Graphics.Townscape;

/// <summary>The land around a town or under a battle: meadow, heath and banks.</summary>
static class Countryside
{
    public static void Meadow(Site land, SKSize size)
    {
        var brush = land.Brush;
        var chance = land.Chance;
        var grass = land.Snowed(land.Palette.Grass.Mix(land.Style.Earth, 0.2f + land.Style.Barrenness * 0.8f), 0.85f);
        var (lush, dry) = land.IsSnowy ? (Color.Rgb(0xBCC8D0), Palette.Snow) : (land.Palette.Slope, land.Style.Earth);
        brush.Box(0, 0, size.Width, size.Height, grass);
        for (var i = 0; i < size.Width * size.Height / 40_000; i++)
            brush.Haze(new(chance.Range(0, size.Width), chance.Range(0, size.Height)), chance.Range(70, 200), chance.Range(20, 50),
                chance.Pick(lush.WithAlpha(0.28f), dry.WithAlpha(0.5f)));
        var corner = land.Diorama.Under(new(0, size.Height));
        corner.Tufts(new(-Diorama.Slant * size.Height / Diorama.Cell, 0, size.Width / Diorama.Cell, size.Height / Diorama.Cell), 1.6f);
    }

    /// <summary>Open land: folds of the ground, with here and there a stone or a clump of trees.</summary>
    public static void Heath(this Site land, Plot plot, int clumps)
    {
        for (var i = 0; i < plot.Width * plot.Depth / 5; i++) land.Somewhere(plot).Swell(land.Chance.Range(1.6f, 3.6f));
        for (var i = 0; i < plot.Width * plot.Depth / 5; i++) land.Somewhere(plot).Flowers();
        for (var i = 0; i < clumps; i++)
        {
            var clump = land.Somewhere(plot);
            clump.Grove(new(-0.8f, 0, 0.8f, 0.5f), clump.Chance.Pick(2, 3, 4), height: 1.4f);
            if (clump.IsClear) clump.At(clump.Chance.Within(1), -0.2f).Boulders(0.35f);
        }
    }

    /// <summary>Reeds and stones along the edge of a water, but not where it is kept clear.</summary>
    public static void Banks(this Site land, Vector2[] shore, Func<Site, bool> isWild)
    {
        foreach (var point in shore.Where(point => Noise.At(point.X / 60, point.Y / 60) > 0.25f))
        {
            var spot = land.Diorama.Under(point);
            if (!isWild(spot) || spot.Chance.OneIn(3)) continue;
            if (spot.Chance.OneIn(4)) spot.Boulders(spot.Chance.Range(0.18f, 0.36f));
            else spot.Reeds();
        }
    }
}
