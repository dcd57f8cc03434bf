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
            _ = new[] { 170f, 140, 110, 84, 60 }.Any(height => TryPlace(Sheet.PlaceOf(famous.Position) + new Vector2(0, 44), height * 1.2f, height));
        foreach (var (width, least) in new[] { (330f, 0.97f), (250, 0.8f), (195, 0.62f), (145, 0.5f), (105, 0.45f), (72, 0.5f) })
            foreach (var foot in Sheet.Scatter(chance, width / 5).Where(foot => IsMountainous(foot - new Vector2(0, width / 6), least, width)))
                TryPlace(foot, width * chance.Range(0.85f, 1.15f), width * chance.Range(0.44f, 0.68f) * Steepness(foot));
        foreach (var foot in Sheet.Scatter(chance, 54).Where(IsHilly))
            TryPlace(foot, chance.Range(85, 165), chance.Range(22, 38) * Steepness(foot), isHill: true);
        foreach (var islet in survey.Islands.Where(shore => shore.Length < 150))
            peaks.Add(new(islet.Aggregate(Vector2.Add) / islet.Length + new Vector2(0, 12), 62, 42, IsHill: false));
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
        if (survey.Islet[place] > 0.9f) return width < 200;
        if (wild < least || survey.Wild[place - new Vector2(0, width / 5)] < least / 3) return false;
        if (range > least * 0.8f) return true;
        return width < 260 && survey.Desert[place] < 0.15f && survey.Steppe[place] < 0.4f;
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
            var (gap, reach) = (other.Foot - foot, (width + other.Width) / 2);
            var clearance = gap.Y > 0 ? other.Height * 0.7f : height * 0.62f;
            if (new Vector2(gap.X / (reach * 0.52f), gap.Y / clearance).LengthSquared() < 1) return false;
        }
        if (!survey.HasRoom(foot, width * 0.72f, height)) return false;
        for (var up = height * 0.3f; up < height; up += 8)
            if (walls[foot - new Vector2(0, up)] > 0.3f && height > 60) return false;
        peaks.Add(new(foot, width, height, isHill));
        return true;
    }
}
