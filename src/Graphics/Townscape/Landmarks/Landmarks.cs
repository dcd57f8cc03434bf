namespace Fenggu.Graphics.Townscape;

enum Landmark { Tower, Terrace, ThreeTerraces, Palace, Pagoda, Keep, Shrine, Mound, Granary, Foundry, Brocade, Drums }

/// <summary>What a city is known by. Each stands within <see cref="Premises"/>.</summary>
static class Landmarks
{
    public static readonly Plot Premises = new(-2.6f, 0, 2.6f, 4.6f);

    static readonly Dictionary<Landmark, Action<Site>> Layouts = new()
    {
        [Landmark.Tower] = Monuments.Tower, [Landmark.Terrace] = Monuments.Terrace,
        [Landmark.ThreeTerraces] = Monuments.ThreeTerraces, [Landmark.Palace] = Monuments.Palace,
        [Landmark.Pagoda] = Monuments.Pagoda, [Landmark.Keep] = Monuments.Keep,
        [Landmark.Shrine] = Precincts.Shrine, [Landmark.Mound] = Precincts.Mound,
        [Landmark.Granary] = Precincts.Granary, [Landmark.Foundry] = Precincts.Foundry,
        [Landmark.Brocade] = Precincts.Brocade, [Landmark.Drums] = Precincts.Drums,
    };

    public static void Raise(Site site, Landmark landmark) => Layouts[landmark](site);

    /// <summary>榜题: the slip on which a painter names what he shows. It hangs from here and is painted at once.</summary>
    public static void Inscribe(Site site, string name)
    {
        const float Pitch = 23, Half = 0.375f;
        var top = site.Point();
        var length = name.Length * Pitch + 10;
        Vector2[] slip = site.Front(-Half, Half, -length / Diorama.Cell, 0);
        site.Brush.Inked(slip, Palette.Mist.WithAlpha(0.92f), Palette.Pillar, 1.2f);
        foreach (var (index, sign) in name.Index())
            site.Brush.Write($"{sign}", top + new Vector2(0, 5 + Pitch * (index + 0.5f)), 22, Pigments.Ink);
    }

    public static void Flank(Site site, float aside, float north, Action<Site> place)
    {
        place(site.At(-aside, north));
        place(site.At(aside, north));
    }
}
