namespace Fenggu.Graphics.Townscape;

/// <summary>How common people build: under gables, under flat roofs of mud where no rain falls, or on stilts above the damp.</summary>
enum Dwelling { Gabled, FlatRoofed, Stilted }

/// <summary>The homes of the townsfolk, as their region has them.</summary>
static class Dwellings
{
    public static void Home(this Site site, float width, float depth, float height = 0.68f)
    {
        Roofing? roofing = site.Chance.OneIn(site.Style.ThatchOneIn) ? Roofing.Thatch : null;
        if (site.Style.Homes == Dwelling.FlatRoofed) site.MudHouse(width, depth, height * site.Chance.Range(0.9f, 1.3f));
        else if (site.Style.Homes == Dwelling.Stilted) site.StiltHouse(width, depth, roofing);
        else site.House(width, depth, roofing, height);
    }

    /// <summary>干栏: a house on a deck, reached by a ladder.</summary>
    public static void StiltHouse(this Site site, float width, float depth, Roofing? roofing)
    {
        const float Rise = 0.42f;
        site.CastShadow(width, depth, 0.9f);
        site.Stand(width, depth, Rise, () =>
        {
            site.Brush.Fill(site.Flat(new(-width / 2, 0, width / 2, depth)), Site.Shadow.WithAlpha(0.4f));
            foreach (var north in new[] { depth, 0 })
                foreach (var east in Site.Spread(-width / 2, width / 2, 0.35f)) site.At(east, north).Pole(Rise, Palette.Bark, 1.7f);
            site.At(0, -0.1f, Rise - 0.05f).Block(width + 0.14f, depth + 0.1f, 0.05f, Pigments.Rattan);
            Vector2[] Rung(float part) =>
                [site.Point(-0.1f, 0.3f * part - 0.4f, Rise * part), site.Point(0.1f, 0.3f * part - 0.4f, Rise * part)];
            var stringers = Rung(0).Zip(Rung(1), (low, high) => new[] { low, high });
            site.Brush.Lines([.. Site.Spread(0, 1, 0.25f).Select(Rung), .. stringers], 1, Palette.Bark);
        });
        site.Up(Rise).House(width, depth, roofing, 0.5f);
    }

    static void MudHouse(this Site site, float width, float depth, float height)
    {
        var wall = site.Style.Plaster.Deep(site.Chance.Range(0, 0.12f));
        var drying = site.Chance.Pick(Pigments.Cinnabar, Pigments.Gamboge, Pigments.Purple, Pigments.Hemp);
        site.CastShadow(width, depth, height);
        site.Stand(width, depth, height + 0.1f, () =>
        {
            site.Block(width, depth, height, wall, 0.03f);
            site.Inked(site.Flat(new Plot(-width / 2, 0, width / 2, depth).Grown(-0.11f), height), site.Snowed(wall.Deep(0.1f)));
            site.Brush.Fill(site.Front(-0.11f, 0.11f, 0, 0.4f), Buildings.Indoors);
            if (width > 1) Facades.Lattice(site, width / 4, width / 4 + 0.2f, 0.26f, 0.44f);
            var beams = Site.Spread(-width / 2 + 0.12f, width / 2 - 0.12f, 0.17f).Select(east => site.Point(east, 0, height - 0.1f));
            site.Brush.Dots(beams, 1.2f, 1.2f, Palette.Bark);
            if (!site.IsSnowy) site.Brush.Oval(site.Point(-width / 6, depth / 2, height), 6, 3.4f, drying);
        });
    }
}
