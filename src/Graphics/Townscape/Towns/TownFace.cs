namespace Fenggu.Graphics.Townscape;

enum TownSize { Small = 1, Middling = 2, Great = 3 }

/// <summary>What lies on the horizon, and how the land rises around the walls.</summary>
enum Backdrop { Plain, Hills, Peaks, Cliffs, Karst, Snows, Dunes, Sea }

/// <summary>What flows before the gate; <see cref="Silt"/> is the Yellow River.</summary>
enum Waterside { Moat, River, Silt }

/// <summary>What sets one city's painting apart from the others of its plan.</summary>
sealed record TownFace(string City, string Plan, TownStyle Region, TownSize Size, Backdrop Backdrop, Waterside Water)
{
    static readonly Color SiltWater = Color.Rgb(0xEDB872), Kapok = Color.Rgb(0xCF5A45);

    public static IReadOnlyDictionary<string, TownFace> All { get; } = Read();

    public Landmark Landmark { get; init; }

    /// <summary>The name that is written beside the landmark.</summary>
    public string Inscription { get; init; } = "";

    public Color? Glaze { get; init; }

    public TownStyle Style => Region with
    {
        Size = Size,
        GateName = City,
        Glaze = Glaze ?? (Size == TownSize.Small ? Region.Tiles.Deep(0.2f) : Region.Glaze),
        HasBrickWalls = Size == TownSize.Great || Size == TownSize.Middling && Region.HasBrickWalls,
        Rampart = Size switch
        {
            TownSize.Small => Region.Rampart.Mix(Region.Earth.Deep(0.2f), 0.6f),
            TownSize.Great => Region.Rampart.Mix(Palette.Masonry.Deep(0.15f), 0.45f),
            _ => Region.Rampart,
        },
        ThatchOneIn = Size switch { TownSize.Small => Math.Min(2, Region.ThatchOneIn), TownSize.Great => 60, _ => Region.ThatchOneIn },
        Roundness = Backdrop switch
        {
            Backdrop.Karst => 1.7f,
            Backdrop.Cliffs or Backdrop.Snows => 0.1f,
            Backdrop.Peaks => 0.4f,
            _ => 0.85f,
        },
    };

    /// <summary>In the far south the leaves never turn; only the fields follow the year.</summary>
    public Palette PaletteIn(Season season)
    {
        var palette = Palette.Of(season);
        var summer = Palette.Of(Season.Summer);
        if (Region.IsEvergreen)
            palette = palette with
            {
                Grass = summer.Grass.Mix(palette.Grass, 0.35f),
                Slope = summer.Slope.Mix(palette.Slope, 0.25f),
                Foot = summer.Foot,
                Water = summer.Water,
                Leaves = season == Season.Spring ? [.. summer.Leaves[..3], Kapok, summer.Leaves[3]] : summer.Leaves,
            };
        return Water == Waterside.Silt ? palette with { Water = SiltWater } : palette;
    }

    static Dictionary<string, TownFace> Read()
    {
        var plans = Csv.Read(Assets.PathOf("realm/M_G_City.csv")).ToDictionary(line => line["name"], line => line["citytype"]);
        return Csv.Read(Assets.PathOf("realm/townscapes.csv")).ToDictionary(line => line["city"], line =>
            new TownFace(line["city"], plans[line["city"]], RegionalStyles.Named[line["region"]], Enum.Parse<TownSize>(line["size"]),
                Enum.Parse<Backdrop>(line["backdrop"]), Enum.Parse<Waterside>(line["water"]))
            {
                Landmark = Enum.Parse<Landmark>(line["landmark"]),
                Inscription = line["inscription"],
                Glaze = Color.TryParse(line["glaze"], out var glaze) ? glaze : null,
            });
    }
}
