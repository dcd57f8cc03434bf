namespace Fenggu.Graphics.Atlas;

/// <summary>A mountain or, where people can pass, a low hill.</summary>
sealed record Peak(Vector2 Foot, float Width, float Height, bool IsHill);

/// <summary>Decides where the mountains stand: the great ones first, along the ranges, then smaller ones until the wilds are full.</summary>
sealed class Relief
{
    static readonly Lazy<Relief> Made = new(() => new(Survey.Shipped));

    readonly Survey survey;
    readonly Chance chance = new("山");
    readonly List<Peak> peaks = [];
    readonly Field walls;

    Relief(Survey survey)
    {
        this.survey = survey;
        walls = new(0, brush => brush.Lines(survey.Walls, 12, Color.White));
        foreach (var famous in Geography.Shipped.All(LandformKind.Peak))
            _ = new[] { 170f, 140, 110, 84, 60 }.Any(height => TryPlace(Sheet.PlaceOf(famous.Position) + new Vector2(0, 36), height, height));
        foreach (var (width, least) in new[] { (215f, 0.85f), (165, 0.72f), (125, 0.55f), (90, 0.45f), (62, 0.42f) })
            foreach (var foot in Sheet.Scatter(chance, width / 4).Where(foot => IsMountainous(foot - new Vector2(0, width / 6), least, width)))
                TryPlace(foot, width * chance.Range(0.85f, 1.15f), width * chance.Range(0.52f, 0.84f) * Steepness(foot));
        foreach (var foot in Sheet.Scatter(chance, 44).Where(IsHilly))
            TryPlace(foot, chance.Range(70, 125), chance.Range(20, 32) * Steepness(foot), isHill: true);
        Cover = new(0, brush =>
        {
            foreach (var (foot, width, height, _) in peaks)
                brush.Fill([foot - new Vector2(width * 0.45f, 4), foot - new Vector2(0, height), foot + new Vector2(width * 0.45f, -4)], Color.White);
        });
    }

    public static Relief Shipped => Made.Value;

    public IReadOnlyList<Peak> Peaks => peaks;

    /// <summary>The part of the sheet that mountains and hills hide.</summary>
    public Field Cover { get; }

    static float Steepness(Vector2 foot) => 1 + 0.15f * Climate.Alpine(foot) + 0.1f * Climate.Karst(foot)
        - 0.25f * Climate.Loess(foot) * (1 - Climate.Alpine(foot));

    bool IsMountainous(Vector2 place, float least, float width)
    {
        var (wild, range) = (survey.Wild[place], MathF.Max(survey.Range[place], survey.Highland[place]));
        if (wild < least) return false;
        if (range > least * 0.8f) return true;
        return width < 130 && survey.Desert[place] < 0.15f && survey.Steppe[place] < 0.4f;
    }

    bool IsHilly(Vector2 place)
    {
        if (survey.Desert[place] > 0.2f || survey.Settled[place] > 0.45f || survey.Marsh[place] > 0.1f) return false;
        var rolling = Noise.Rough(place.X / 330 + 9, place.Y / 240) + 0.25f * (Climate.Warmth(place) + Climate.Loess(place));
        return chance.Range(0, 1) < survey.Hills[place] + MathF.Min(0.3f, survey.Wild[place]) + (rolling > 0.42f ? 0.45f : 0);
    }

    bool TryPlace(Vector2 foot, float width, float height, bool isHill = false)
    {
        foreach (var other in peaks)
        {
            var (gap, reach) = (Vector2.Abs(other.Foot - foot), (width + other.Width) / 2);
            if (gap.X < reach * 0.42f && gap.Y < (other.Foot.Y > foot.Y ? other.Height * 0.55f : reach * 0.2f)) return false;
        }
        if (!survey.HasRoom(foot, width * 0.8f, height)) return false;
        for (var up = height * 0.3f; up < height; up += 8)
            if (walls[foot - new Vector2(0, up)] > 0.3f && height > 60) return false;
        peaks.Add(new(foot, width, height, isHill));
        return true;
    }
}
