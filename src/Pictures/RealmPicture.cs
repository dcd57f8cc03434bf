using System.Globalization;

namespace Fenggu.Pictures;

/// <summary>A city's place in cells, and the colour of its owner if it has one.</summary>
public sealed record Claim(Vector2 Place, Color? Color);

/// <summary>The colours of the factions over their land: "Texture/Map/Realm/55,60,#34549B;60,46,", a claim for each city.</summary>
public sealed record RealmPicture(IReadOnlyList<Claim> Claims)
{
    const string Folder = "Texture/Map/Realm/";

    public string Path => Folder + string.Join(';', Claims.Select(Write));

    /// <summary>Null for the path of another kind of picture.</summary>
    public static RealmPicture? Read(string path)
    {
        if (path.After(Folder) is not { } text) return null;
        List<Claim> claims = [];
        foreach (var part in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (ReadClaim(part) is not { } claim) return null;
            claims.Add(claim);
        }
        return new(claims);
    }

    static string Write(Claim claim) => FormattableString.Invariant($"{claim.Place.X},{claim.Place.Y},{claim.Color?.Hex}");

    static Claim? ReadClaim(string text)
    {
        if (text.Split(',') is not [var x, var y, var hex] || ReadNumber(x) is not { } east || ReadNumber(y) is not { } north) return null;
        return new(new(east, north), Color.TryParse(hex, out var color) ? color : null);
    }

    static float? ReadNumber(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
}
