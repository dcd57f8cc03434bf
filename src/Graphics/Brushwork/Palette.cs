namespace Fenggu.Graphics;

/// <summary>In the order of "春夏秋冬".</summary>
enum Season { Spring, Summer, Autumn, Winter }

/// <summary>The colours of a landscape in one season. Snow is not among them: it is laid over them where it falls.</summary>
/// <param name="Summit">The mineral blue of peaks, which passes through <paramref name="Slope"/> into the ochre of the foot.</param>
/// <param name="Leaves">Of broad-leaved trees, the commonest first.</param>
sealed record Palette(Season Season, Color Grass, Color Summit, Color Slope, Color Foot, Color Water, Color[] Leaves, Color[] Crops)
{
    public const string SeasonNames = "春夏秋冬";

    public static readonly Color Paper = Color.Rgb(0xE4D7B2), Ink = Color.Rgb(0x27302E), Mist = Color.Rgb(0xF2ECD8),
        Snow = Color.Rgb(0xF4F4EF), Pine = Color.Rgb(0x33604E), Bark = Color.Rgb(0x54402F), Tiles = Color.Rgb(0x47545F),
        Thatch = Color.Rgb(0xB3935A), Plaster = Color.Rgb(0xF0E6CD), Pillar = Color.Rgb(0xA8402E), Masonry = Color.Rgb(0xB3AD92);

    static readonly Palette[] All =
    [
        new(Season.Spring, Color.Rgb(0xB5C595), Color.Rgb(0x35738F), Color.Rgb(0x68A386), Color.Rgb(0xC4BB80), Color.Rgb(0x93BDB6),
            Colors(0x80A86C, 0x9BB872, 0x66966F, 0xE6ADAC, 0xF5DCD6), Colors(0xA5C47C, 0xC3D08A, 0xDDD07A, 0x93BB82, 0xCDB98A)),
        new(Season.Summer, Color.Rgb(0xA0BD83), Color.Rgb(0x215F88), Color.Rgb(0x3F9174), Color.Rgb(0xA5B377), Color.Rgb(0x82B4B3),
            Colors(0x4F8C5A, 0x619B58, 0x3F7D5E, 0x7AA95A, 0x468570), Colors(0x7DB06B, 0x9AC070, 0xC5C86C, 0x6BA773, 0x8DB866)),
        new(Season.Autumn, Color.Rgb(0xCDBE85), Color.Rgb(0x376C7E), Color.Rgb(0x859C6C), Color.Rgb(0xCF9F5E), Color.Rgb(0x8FB3AF),
            Colors(0xD9A23F, 0xC9692F, 0xB4432C, 0x9A9C4E, 0xE2BC55), Colors(0xE2B74E, 0xD9A548, 0xE8CD7A, 0xC39A5C, 0xBDB463)),
        new(Season.Winter, Color.Rgb(0xC5C5A4), Color.Rgb(0x47697E), Color.Rgb(0x7C9A91), Color.Rgb(0xB9B193), Color.Rgb(0x93B0B5),
            Colors(0x7C9270, 0x6A8870, 0x9A9A70, 0xA58F68, 0x5F806E), Colors(0xBDAE8A, 0xCBC09C, 0xAEB68F, 0xB5A584, 0xC4C3A4)),
    ];

    public static Palette Of(Season season) => All[(int)season];

    /// <summary>Null for a name that is none of <see cref="SeasonNames"/>.</summary>
    public static Palette? Named(string season) => season is [var sign] ? All.ElementAtOrDefault(SeasonNames.IndexOf(sign)) : null;

    static Color[] Colors(params uint[] values) => Array.ConvertAll(values, Color.Rgb);
}
