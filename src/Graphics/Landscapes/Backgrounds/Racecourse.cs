using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Horse races: a railed track seen from the side, with the stand and its banners beyond it.</summary>
static class Racecourse
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xC9D0B8), Air.Silk, Air.Mist, Air.Silk);
        brush.Range("-40 380, 300 260!, 560 380, 900 320, 1300 420, 1700 300!, 2000 380, 2300 250!, 2600 360", 580,
            Air.Distance.WithAlpha(0.36f));
        var rock = RockStyle.BlueGreen.Far(0.42f) with { Steepness = 1.3f, Solid = 0.7f };
        Crag.Paint(brush, "-80 620, 120 430, 300 380, 430 270!, 560 380, 720 430, 1020 620", rock);
        Crag.Paint(brush, "1600 620, 1850 470, 2020 350!, 2160 430, 2350 380, 2620 480, 2660 620", rock);
        brush.Plain(540, Color.Rgb(0xCBC897), Color.Rgb(0x85915F));
        foreach (var x in new[] { 400, 2150 }) brush.Fog(new(x, 560), 720, 110);
        brush.Grove("-20 630, 500 612, 1000 622", 96, Palette.Pine.Pale(0.25f), rock.Slope, Pigments.Peach.Pale(0.2f));
        brush.Grove("1560 622, 2100 612, 2580 630", 96, Palette.Pine.Pale(0.25f), rock.Slope, Pigments.Peach.Pale(0.2f));
        Stand(brush);
        Track(brush);
        brush.Fog(new(700, 1000), 900, 170, Air.Silk.WithAlpha(0.5f));
        Rail(brush, 770, 54);
        Rail(brush, 1400, 96);
        brush.Grass("-20 1430, 1200 1440, 2580 1430", 56, Pigments.Olive.Deep(0.4f));
    }

    static void Stand(Brush brush)
    {
        var chance = new Chance("crowd");
        foreach (var x in new[] { 990, 1570 }) brush.Tower(new(x, 624), 130, storeys: 2);
        brush.Tower(new(1280, 622), 330, storeys: 2);
        brush.Rampart(new(1280, 700), 760, 76);
        Color[] robes = [Pigments.Cinnabar, Pigments.Teal, Pigments.Silk, Pigments.Gamboge, Pigments.Celadon, Pigments.Hemp];
        for (var i = 0; i < 10; i++) brush.Banner(new(70 + i * 180 + i / 5 * 740, 730), 250, robes[i % 2]);
        foreach (var foot in Many(170, () => chance.PointIn(Band(720, 752))).Where(foot => Noise.At(foot.X / 130) > -0.3f).OrderBy(foot =>
            foot.Y))
            brush.Wanderer(foot, chance.Pick(-1, 1) * chance.Range(0.66f, 0.76f), chance.Pick<Color>(robes).Mix(Pigments.Hemp, 0.3f));
    }

    static void Track(Brush brush)
    {
        var track = Band(775, 1350);
        var chance = new Chance("track");
        var earth = Color.Rgb(0xCFB07A);
        var bed = Corners(track);
        brush.Wash(bed, track.Top, track.Bottom, [earth.Pale(0.35f), earth]);
        brush.Mottle(bed, new(330, 46), Pigments.Ochre.WithAlpha(0.26f));
        brush.Mottle(bed, new(11, 6), Pigments.Ochre.WithAlpha(0.14f));
        foreach (var print in Many(260, () => chance.PointIn(track)))
            brush.Stroke(Brush.Bow(print, print + new Vector2(22, 3), print + new Vector2(0, 7)), 2.4f, Palette.Bark.WithAlpha(0.25f));
        brush.Strokes(new Contour([new(0, 1050), new(2560, 1050)]).Every(14).Roughened(90, 3).Broken(chance), 6, Air.Mist.WithAlpha(0.7f));
        foreach (var y in new[] { track.Top + 4, track.Bottom + 6 }) brush.Grass(new([new(0, y), new(2560, y)]), y / 44, Pigments.Olive);
    }

    static void Rail(Brush brush, float foot, float height)
    {
        void Timber(SKRect box) => brush.Inked(Corners(box), Palette.Pillar.Mix(Palette.Bark, 0.55f), Palette.Ink, height / 50);
        foreach (var level in new[] { 0.8f, 0.42f }) Timber(Band(foot - height * level, foot - height * (level - 0.09f)));
        for (var x = 40f; x < LandscapePainter.Width; x += height * 2.6f)
        {
            Timber(SKRect.Create(x, foot - height, height * 0.15f, height));
            brush.Oval(new(x + height * 0.075f, foot - height), height * 0.1f, height * 0.1f, Pigments.Bronze);
        }
    }
}
