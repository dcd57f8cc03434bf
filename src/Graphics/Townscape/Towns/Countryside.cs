namespace Fenggu.Graphics;

/// <summary>What is behind and before everything: the ground's wash, the far hills, and the air.</summary>
static class Countryside
{
    public static void Meadow(Site land, SKSize size)
    {
        var (brush, chance) = (land.Brush, land.Chance);
        var grass = land.Snowed(land.Palette.Grass.Mix(land.Style.Earth, 0.2f + land.Style.Barrenness * 0.8f), 0.85f);
        var (lush, dry) = land.IsSnowy ? (Color.Rgb(0xBCC8D0), Palette.Snow) : (land.Palette.Slope, land.Style.Earth);
        brush.Box(0, 0, size.Width, size.Height, grass);
        for (var i = 0; i < size.Width * size.Height / 40_000; i++)
            brush.Haze(new(chance.Range(0, size.Width), chance.Range(0, size.Height)), chance.Range(70, 200), chance.Range(20, 50),
                chance.Pick(lush.WithAlpha(0.28f), dry.WithAlpha(0.5f)));
        var corner = land.Diorama.Under(new(0, size.Height));
        corner.Tufts(new(-Diorama.Slant * size.Height / Diorama.Cell, 0, size.Width / Diorama.Cell, size.Height / Diorama.Cell), 1.6f);
    }

    /// <summary>Ranges that pale with distance, along the top of the picture.</summary>
    public static void Horizon(Site land, SKSize size)
    {
        var (brush, chance, rock) = (land.Brush, land.Chance, land.Rock());
        var air = land.IsSnowy ? Color.Rgb(0xC5CCCE) : Palette.Mist;
        brush.Wash([default, new(size.Width, 0), new(size.Width, 260), new(0, 260)], 90, 260, [air, air.WithAlpha(0)]);
        foreach (var (foot, haze) in new[] { (105f, 0.62f), (150, 0.3f) })
        {
            var far = new MountainStyle(rock.Summit.Mix(air, haze), rock.Slope.Mix(air, haze), air, land.Style.Roundness)
            {
                Ink = Palette.Ink.WithAlpha(0.7f - haze), Line = 1, Moss = null, Shade = rock.Shade.WithAlpha(0.12f),
            };
            for (var x = chance.Range(0, 100); x < size.Width; x += chance.Range(130, 300))
                new Mountain(brush, far, chance).Paint(new(x, foot), chance.Range(260, 460), chance.Range(70, foot - 5), 2);
        }
    }

    /// <summary>Mist over the far parts, and what the wind carries: petals, leaves or snow.</summary>
    public static void Weather(Site land, SKSize size)
    {
        var (brush, chance) = (land.Brush, land.Chance);
        for (var x = 0f; x < size.Width; x += chance.Range(200, 420))
            brush.Haze(new(x, chance.Range(70, 120)), chance.Range(160, 300), chance.Range(16, 30), Palette.Mist.WithAlpha(0.5f));
        var (count, color) = land.Season switch
        {
            Season.Spring => (260, Color.Rgb(0xF6CDD0)), Season.Autumn => (200, Color.Rgb(0xD9822F)), Season.Winter => (2200, Color.White),
            _ => (0, default),
        };
        for (var i = 0; i < count; i++)
        {
            var radius = chance.Range(0.7f, 1.6f);
            brush.Oval(new(chance.Range(0, size.Width), chance.Range(0, size.Height)), radius, land.IsSnowy ? radius : radius * 0.6f, color);
        }
        Grain.Cover(brush.Canvas, SKRect.Create(size), 0.8f);
    }
}
