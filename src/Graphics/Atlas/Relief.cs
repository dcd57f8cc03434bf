namespace Fenggu.Graphics.Atlas;

/// <summary>A mountain or, where people can pass, a low hill.</summary>
sealed record Peak(Vector2 Foot, float Width, float Height, bool IsHill)
{
    public Vector2[] Outline =>
        [Foot - new Vector2(Width * 0.45f, 4), Foot - new Vector2(0, Height), Foot + new Vector2(Width * 0.45f, -4)];
}

/// <summary>Decides where the mountains stand: the great ones first, then smaller ones until the wilds are full.</summary>
sealed class Relief
{
    static readonly Lazy<Relief> Made = new(() => new(Survey.Shipped));

    // The wider a mountain, the deeper in the wilds it has to stand.
    static readonly (float Width, float Wildness)[] Sizes =
        [(330, 0.97f), (250, 0.8f), (195, 0.62f), (145, 0.5f), (105, 0.45f), (76, 0.5f)];

    readonly Survey survey;
    readonly Chance chance = new("山");
    readonly List<Peak> peaks = [];
    readonly Field walls;

    Relief(Survey survey)
    {
        this.survey = survey;
        walls = new(0, brush => brush.Lines(survey.Walls, 12, Color.White));
        foreach (var famous in Geography.Shipped.All(LandformKind.Peak)) PlaceFamous(famous);
        foreach (var (width, wildness) in Sizes)
            foreach (var foot in Sheet.Scatter(chance, width / 5))
                if (IsMountainous(foot - new Vector2(0, width / 6), wildness, width))
                    TryPlace(foot, width * chance.Range(0.85f, 1.15f), width * chance.Range(0.44f, 0.68f) * Steepness(foot));
        foreach (var foot in Sheet.Scatter(chance, 54).Where(IsHilly))
            TryPlace(foot, chance.Range(85, 165), chance.Range(22, 38) * Steepness(foot), isHill: true);
        foreach (var islet in survey.Islands.Where(shore => shore.Length < 150))
            peaks.Add(new(Lines.CentreOf(islet) + new Vector2(0, 16), 68, 52, IsHill: false));
        Cover = new(0, brush => peaks.ForEach(peak => brush.Fill(peak.Outline, Color.White)));
    }

    public static Relief Shipped => Made.Value;

    public IReadOnlyList<Peak> Peaks => peaks;

    public Dictionary<string, Peak> Famous { get; } = [];

    /// <summary>The part of the sheet that mountains and hills hide.</summary>
    public Field Cover { get; }

    /// <summary>As near to its place as the roads allow; a lone peak in open country stays small, for people walk there.</summary>
    void PlaceFamous(Landform famous)
    {
        var wanted = Sheet.PlaceOf(famous.Position) + new Vector2(0, 44);
        var feet = from x in Enumerable.Range(-3, 7) from y in Enumerable.Range(-3, 7) select wanted + 30 * new Vector2(x, y);
        foreach (var height in new[] { 170f, 135, 100, 70 })
            foreach (var foot in feet.OrderBy(foot => Vector2.Distance(foot, wanted)))
            {
                if (height > 70 && survey.Wild[foot - new Vector2(0, height / 3)] < 0.5f) continue;
                if (!TryPlace(foot, height * 1.3f, height)) continue;
                Famous[famous.Name] = peaks[^1];
                return;
            }
    }

    static float Steepness(Vector2 foot) => 1 + 0.15f * Climate.Alpine(foot) + 0.1f * Climate.Karst(foot)
        - 0.25f * Climate.Loess(foot) * (1 - Climate.Alpine(foot));

    bool IsMountainous(Vector2 place, float least, float width)
    {
        var wild = survey.Wild[place];
        var range = MathF.Max(survey.Range[place], survey.Highland[place]);
        if (survey.Islet[place] > 0.9f) return width < 200;
        if (wild < least || survey.Wild[place - new Vector2(0, width / 5)] < least / 3) return false;
        if (width < 110 && wild > 0.99f && chance.OneIn(2)) return false;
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
            var gap = other.Foot - foot;
            var reach = (width + other.Width) / 2;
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
