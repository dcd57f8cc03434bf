namespace Fenggu.Graphics.Atlas;

/// <summary>Where the names of the provinces and seas are written: on the clearest ground near the places given for them.</summary>
static class Regions
{
    static readonly Lazy<(string, Vector2)[]> Placed = new(() =>
        [.. Geography.Shipped.All(LandformKind.Region).Select(region => (region.Name, ClearestNear(Sheet.PlaceOf(region.Position))))]);

    public static (string Name, Vector2 Place)[] All => Placed.Value;

    /// <summary>Whether something that stands there would get in the way of a name.</summary>
    public static bool IsWrittenAt(Vector2 foot) =>
        Array.Exists(All, region => MathF.Abs(foot.X - region.Place.X) < 115 && MathF.Abs(foot.Y - 14 - region.Place.Y) < 64);

    static Vector2 ClearestNear(Vector2 wanted) =>
        Around(wanted, 36, 36).MinBy(centre => Around(centre, 21, 12).Sum(Clutter) + Vector2.Distance(centre, wanted) / 20);

    static IEnumerable<Vector2> Around(Vector2 centre, float across, float down) =>
        from x in Enumerable.Range(-5, 11) from y in Enumerable.Range(-4, 9) select centre + new Vector2(x * across, y * down);

    static float Clutter(Vector2 place)
    {
        var survey = Survey.Shipped;
        return Relief.Shipped.Cover[place] + 0.6f * survey.Taken[place] + 0.5f * survey.Forest[place] + 0.4f * survey.Settled[place];
    }
}
