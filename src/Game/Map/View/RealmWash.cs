namespace Fenggu.Game;

/// <summary>The wash of each faction's colour over its land.</summary>
public static class RealmWash
{
    /// <summary>The path of a map with the wash for these owners painted in.</summary>
    public static string Over(string map, IEnumerable<(M_G_City City, Color? Owner)> owners)
    {
        var wash = new RealmPicture([.. owners.Select(entry => new Claim(entry.City.f_pos + Vector2.One, entry.Owner))]);
        return new LayeredPicture(map, wash.Path).Path;
    }
}
