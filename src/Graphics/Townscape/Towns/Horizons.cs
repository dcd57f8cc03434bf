namespace Fenggu.Graphics.Townscape;

/// <summary>What is seen beyond a town, along the top of the picture, and the heights that stand around it.</summary>
static class Horizons
{
    const float FarFoot = 95, NearFoot = 140, SeaLine = 46;

    static readonly MountainStyle Sand = new(Color.Rgb(0xE3B873), Color.Rgb(0xDDB276), Color.Rgb(0xE8CF9C), 0.3f)
    {
        Cragginess = 0.1f, Moss = null, Ink = Pigments.Ochre, Shade = Pigments.Ochre.WithAlpha(0.3f), Line = 0.9f,
    };

    static readonly MountainStyle Glacier = new(Color.White, Color.Rgb(0xC5D3DC), Color.Rgb(0x9FB4C0), 0.1f) { Moss = null, Line = 1 };

    public static void Paint(Site land, SKSize size, Backdrop backdrop)
    {
        var air = land.IsSnowy ? Color.Rgb(0xC5CCCE) : backdrop is Backdrop.Snows or Backdrop.Dunes ? Color.Rgb(0xCBD9D8) : Palette.Mist;
        land.Brush.Wash([default, new(size.Width, 0), new(size.Width, 260), new(0, 260)], 90, 260, [air, air.WithAlpha(0)]);
        MountainStyle Hazy(float haze)
        {
            var rock = land.Rock();
            return new(rock.Summit.Mix(air, haze), rock.Slope.Mix(air, haze), air, land.Style.Roundness)
            {
                Ink = Palette.Ink.WithAlpha(0.7f - haze), Line = 1, Moss = null, Shade = rock.Shade.WithAlpha(0.12f),
            };
        }
        void Range(MountainStyle style, float foot, float width, float height, float pitch = 1)
        {
            for (var x = land.Chance.Range(0, 100); x < size.Width; x += width * pitch * land.Chance.Pick(0.2f, 0.3f, 0.5f, 0.9f))
                new Mountain(land.Brush, style, land.Chance)
                    .Paint(new(x, foot), width * land.Chance.Range(0.65f, 1.35f), height * land.Chance.Range(0.5f, 1), 2);
        }

        switch (backdrop)
        {
            case Backdrop.Plain:
                Range(Hazy(0.68f), 60, 520, 30, 2);
                FarFields(land, size, air);
                break;
            case Backdrop.Sea:
                Sea(land, size, air);
                Range(Hazy(0.45f), SeaLine + 16, 170, 44, 9);
                break;
            case Backdrop.Snows or Backdrop.Dunes:
                Range(Glacier, FarFoot + 10, 330, FarFoot + 10);
                Range(backdrop == Backdrop.Dunes && !land.IsSnowy ? Sand : Hazy(0.28f), NearFoot, 460, 70);
                break;
            default:
                var (width, height, pitch, haze) = backdrop switch
                {
                    Backdrop.Hills => (440, 0.7f, 1, 0.35f),
                    Backdrop.Karst => (130, 1, 2, 0.15f),
                    Backdrop.Cliffs => (280, 1.5f, 1, 0.15f),
                    _ => (380, 1, 1, 0.28f),
                };
                Range(Hazy(0.62f), FarFoot, width, FarFoot * height, pitch);
                Range(Hazy(haze), NearFoot, width, NearFoot * height, pitch);
                break;
        }
    }

    /// <summary>What stands where a plan leaves room for a mountain of this height: on a plain, a wood.</summary>
    public static void Upland(this Site site, float height, Backdrop backdrop)
    {
        switch (backdrop)
        {
            case Backdrop.Plain or Backdrop.Sea:
                if (site.IsClear) site.Swell(height * 1.3f);
                site.Grove(new(-height * 0.6f, 0, height * 0.6f, Math.Min(height * 0.4f, 1.6f)), (int)(height * 2.2f), height: 1.7f);
                return;
            case Backdrop.Dunes:
                site.Crag(height * 2.6f, height * 0.55f, 2, site.IsSnowy ? null : Sand);
                return;
            case Backdrop.Karst:
                foreach (var (east, north, part) in new[] { (-0.3f, 0.8f, 0.8f), (0.35f, 0.5f, 0.65f), (0, 0, 1.05f) })
                    site.At(east * height, north).Crag(height * 0.5f * part + 0.6f, height * part, 1);
                break;
            case Backdrop.Hills or Backdrop.Snows: site.Crag(height * 1.6f + 1, height * 0.55f, 3); break;
            case Backdrop.Cliffs: site.Crag(height * 1.2f + 1, height * 1.25f, 6); break;
            default: site.Crag(height * 1.35f + 1, height, 5); break;
        }
        site.Grove(new(-height / 2, -0.7f, height / 2, -0.1f), (int)height + 1, site.Style.IsEvergreen ? null : TreeKind.Pine, 1.2f);
    }

    static void FarFields(Site land, SKSize size, Color air)
    {
        var brush = land.Brush;
        var chance = land.Chance;
        for (var y = 62f; y < NearFoot; y += 4 + (y - 56) / 7)
            for (var x = -chance.Range(0, 90); x < size.Width; x += y * 1.7f)
            {
                var deep = 3 + (y - 56) / 8;
                var haze = 0.75f - y / 300;
                var crop = land.Snowed(chance.Pick<Color>(land.Palette.Crops)).Mix(air, haze);
                brush.Fill([new(x + deep, y), new(x + y * 1.6f + deep, y), new(x + y * 1.6f, y + deep), new(x, y + deep)], crop);
                if (!chance.OneIn(4)) continue;
                var crowns = Enumerable.Range(0, 7).Select(_ => new Vector2(x + chance.Range(0, y / 2), y - chance.Range(0, deep * 0.7f)));
                brush.Dots(crowns, deep * 0.7f, deep * 0.6f, Palette.Pine.Mix(air, haze));
            }
    }

    static void Sea(Site land, SKSize size, Color air)
    {
        var brush = land.Brush;
        var chance = land.Chance;
        var water = Color.Rgb(0x5F9CAA);
        var coast = Brush.Trace(60, part => new(part * size.Width, 150 + 120 * MathF.Pow(2 * part - 1, 6) + 22 * Noise.Rough(part * 14)));
        brush.Line(coast, 26, land.Snowed(land.Style.Earth.Pale(0.3f)));
        brush.Wash([new(size.Width, SeaLine), new(0, SeaLine), .. coast], SeaLine, 300, [water.Mix(air, 0.35f), water, water.Pale(0.3f)]);
        brush.Line(coast, 3, Palette.Snow);
        land.Diorama.KeepFree([[new(size.Width, 0), default, .. coast]]);
        for (var wave = 0; wave < 260; wave++)
        {
            var crest = new Vector2(chance.Range(0, size.Width), chance.Range(SeaLine + 6, 135));
            brush.Line(Brush.Bow(crest, crest + new Vector2(8, -4), crest + new Vector2(18, 0)), 0.8f, Palette.Snow.WithAlpha(0.7f));
        }
        foreach (var x in Site.Spread(90, size.Width - 90, 480))
            land.Diorama.Under(new(x + chance.Within(70), chance.Range(84, 104))).Boat(sails: true);
    }
}
