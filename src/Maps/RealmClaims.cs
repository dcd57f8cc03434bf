using System.Globalization;

namespace Fenggu.Maps;

/// <summary>A city's place in cells, and the colour of its owner if it has one.</summary>
public readonly record struct Claim(Vector2 Place, Color? Color);

/// <summary>Who owns what, written into the path of the picture that shows it.</summary>
public static class RealmClaims
{
    const string Folder = "Texture/Map/Realm/";

    public static string PathOf(IEnumerable<Claim> claims) => Folder + string.Join(';', claims.Select(Write));

    public static bool IsPath(string path) => path.StartsWith(Folder, StringComparison.Ordinal);

    public static List<Claim> In(string path) =>
        [.. path[Folder.Length..].Split(';', StringSplitOptions.RemoveEmptyEntries).Select(claim => Read(claim.Split(',')))];

    static string Write(Claim claim) => FormattableString.Invariant($"{claim.Place.X},{claim.Place.Y},{claim.Color?.Hex}");

    static Claim Read(string[] parts) =>
        new(new(Number(parts[0]), Number(parts[1])), Color.TryParse(parts[2], out var color) ? color : null);

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
