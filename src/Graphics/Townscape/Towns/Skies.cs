namespace Fenggu.Graphics.Townscape;

/// <summary>What is in the air.</summary>
static class Skies
{
    /// <summary>A bank of mist that hides the foot of what stands behind.</summary>
    public static void Mist(this Site site, float halfWidth) => site.Stand(halfWidth * 2, 0.02f, 1.5f, () =>
    {
        foreach (var (east, up) in new[] { (-0.4f, 0.6f), (0.3f, 1) })
            site.Brush.Haze(site.Point(east * halfWidth, 0, up), halfWidth * Diorama.Cell, 22, Palette.Mist.WithAlpha(0.8f));
    });

    /// <summary>Swallows in spring, egrets in summer, a skein of geese in autumn, crows in winter.</summary>
    public static void Birds(Site land, SKSize size)
    {
        var color = land.Season == Season.Summer ? Palette.Snow : Palette.Ink;
        foreach (var lead in new Vector2[] { new(size.Width * 0.24f, 26), new(size.Width * 0.74f, size.Height - 130) })
            for (var bird = -3; bird <= 5; bird++)
            {
                var inSkein = lead + new Vector2(Math.Abs(bird) * 17, bird * 5);
                var body = land.Season == Season.Autumn ? inSkein : Noise.Warp(inSkein, 5, 34);
                var beat = land.Chance.Range(1, 5);
                Vector2[] Wing(int side) => Brush.Bow(body, body + new Vector2(side * 3, -4), body + new Vector2(side * 7, -beat));
                land.Brush.Strokes([Wing(-1), Wing(1)], 1.7f, color);
            }
    }

    /// <summary>What the wind carries (petals, leaves or snow), and the grain of the silk.</summary>
    public static void Weather(Site land, SKSize size)
    {
        var brush = land.Brush;
        var chance = land.Chance;
        var (count, color) = land.Season switch
        {
            _ when land.Style.IsEvergreen => (0, default),
            Season.Spring => (260, Color.Rgb(0xF6CDD0)),
            Season.Autumn => (200, Color.Rgb(0xD9822F)),
            Season.Winter => (2200, Color.White),
            _ => (0, default(Color)),
        };
        for (var i = 0; i < count * size.Width * size.Height / 3e6f; i++)
        {
            var radius = chance.Range(0.7f, 1.6f);
            var place = new Vector2(chance.Range(0, size.Width), chance.Range(0, size.Height));
            brush.Oval(place, radius, land.IsSnowy ? radius : radius * 0.6f, color);
        }
        OldSilk.Cover(brush.Canvas, size, land.IsSnowy ? 0.4f : 1);
        Grain.Cover(brush.Canvas, SKRect.Create(size), 0.8f);
    }
}
