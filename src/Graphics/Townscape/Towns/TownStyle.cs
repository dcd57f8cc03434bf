namespace Fenggu.Graphics.Townscape;

/// <summary>What a region builds with and what grows there.</summary>
/// <param name="Tiles">Of common roofs; <paramref name="Glaze"/> is for halls and towers.</param>
/// <param name="Trees">A kind that is named twice is twice as common.</param>
sealed record TownStyle(Color Earth, Color Rampart, Color Plaster, Color Tiles, Color Glaze, TreeKind[] Trees)
{
    public static readonly TownStyle Northern = new(Color.Rgb(0xE2CB9A), Color.Rgb(0xCDA96E), Color.Rgb(0xE3CB9C), Color.Rgb(0x8C867A),
        Color.Rgb(0x5C6670), [TreeKind.Leafy, TreeKind.Leafy, TreeKind.Fir])
    {
        Barrenness = 0.55f, Roundness = 0.15f, ThatchOneIn = 3,
    };

    public static readonly TownStyle Southern = new(Color.Rgb(0xDDD0A9), Color.Rgb(0xB0AE9A), Color.Rgb(0xF5F0E0), Color.Rgb(0x6B7880),
        Color.Rgb(0x4E7088), [TreeKind.Leafy, TreeKind.Leafy, TreeKind.Willow])
    {
        HasBrickWalls = true, GrowsRice = true, Roundness = 0.9f,
    };

    public static readonly TownStyle Royal = new(Color.Rgb(0xE0CFA4), Color.Rgb(0xB9A78A), Color.Rgb(0xF0E2C2), Color.Rgb(0x7A8584),
        Color.Rgb(0x3F7C74), [TreeKind.Leafy, TreeKind.Leafy, TreeKind.Pine])
    {
        HasBrickWalls = true, ThatchOneIn = 40,
    };

    public bool HasBrickWalls { get; init; }

    public bool GrowsRice { get; init; }

    /// <summary>No snow falls and no leaf turns.</summary>
    public bool IsEvergreen { get; init; }

    /// <summary>Flocks, tents and caravans are seen outside the walls, and no bamboo grows.</summary>
    public bool HasHerds { get; init; }

    public Dwelling Homes { get; init; }

    public TownSize Size { get; init; } = TownSize.Middling;

    public string GateName { get; init; } = "南门";

    /// <summary>The colour of those who hold the walls, and the word on their standards.</summary>
    public (Color Cloth, string Mark) Livery { get; init; } = (Pigments.Cinnabar, "");

    /// <summary>As in <see cref="Graphics.Trees"/>: a town is seen close, a battlefield never.</summary>
    public int LeafDetail { get; init; } = 4;

    public int ThatchOneIn { get; init; } = 14;

    /// <summary>From 0 for lush land to 1 for bare loess.</summary>
    public float Barrenness { get; init; }

    /// <summary>Of its mountains, as in <see cref="MountainStyle"/>.</summary>
    public float Roundness { get; init; } = 0.5f;
}
