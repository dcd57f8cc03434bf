namespace Fenggu.Pictures;

/// <summary>A city in its season: "Texture/City/春_许昌", and under its owner's banners "Texture/City/春_许昌@#34549B曹".</summary>
public sealed record CityPicture(string Season, string City)
{
    const string Folder = "Texture/City/";
    const int ColorLength = 7;

    /// <summary>The owner's colour and mark; none if the city has no owner.</summary>
    public (Color Cloth, string Mark)? Banner { get; init; }

    public string Path => $"{Folder}{Season}_{City}" + (Banner is (var cloth, var mark) ? $"@{cloth.Hex}{mark}" : "");

    /// <summary>Null for the path of another kind of picture.</summary>
    public static CityPicture? Read(string path)
    {
        if (path.After(Folder)?.Split('@', 2) is not [var place, .. var banner]) return null;
        if (place.Split('_') is not [var season, var city]) return null;
        return new(season, city) { Banner = ReadBanner(string.Concat(banner)) };
    }

    static (Color Cloth, string Mark)? ReadBanner(string text) =>
        text.Length >= ColorLength && Color.TryParse(text.AsSpan(0, ColorLength), out var cloth) ? (cloth, text[ColorLength..]) : null;
}
