using System.Collections.Concurrent;

namespace Fenggu.Graphics.Atlas;

/// <summary>The trees of the map: forests, groves on the plains, willows by the water, pines at the foot of the mountains.</summary>
sealed class Woods(Survey survey, Relief relief, Palette palette)
{
    const int Shapes = 4;
    const float Fineness = 0.72f;

    static readonly SKSamplingOptions Shrinking = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    static readonly Lazy<Vector2[]> Places = new(() => Plant(Survey.Shipped, Relief.Shipped));

    readonly ConcurrentDictionary<(TreeKind, Color, bool, int), Lazy<SKImage>> stamps = [];

    public static IEnumerable<Vector2> Feet => Places.Value;

    /// <summary>A tree follows from its place alone, so that several brushes can work at once.</summary>
    public void Paint(Brush brush, Vector2 foot)
    {
        var chance = new Chance($"木{(int)foot.X} {(int)foot.Y}");
        var snowy = Climate.Snow(foot, palette.Season) > chance.Range(0.3f, 0.7f);
        var kind = KindAt(foot, chance);
        var leaves = LeavesOf(kind, foot, chance);
        if (palette.Season == Season.Winter && kind is TreeKind.Leafy or TreeKind.Willow && Climate.Warmth(foot) < chance.Range(0, 0.6f))
            kind = TreeKind.Bare;
        var shape = (int)chance.Range(0, Shapes);
        var stamp = stamps.GetOrAdd((kind, leaves, snowy, shape), _ => new(() => Cut(kind, leaves, snowy, shape))).Value;
        var scale = chance.Range(0.24f, 0.34f) * (relief.Cover[foot] > 0.5f ? 0.7f : 1);
        brush.Canvas.DrawImage(stamp, SKMatrix.CreateScaleTranslation(scale, scale, foot.X, foot.Y).MapRect(Trees.Bounds), Shrinking);
    }

    // Thousands of trees of a hundred dabs each are too slow to draw, so they are copied from images finer than any zoom.
    static SKImage Cut(TreeKind kind, Color leaves, bool snowy, int shape)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(Trees.Bounds.Width * Fineness), (int)(Trees.Bounds.Height * Fineness)));
        using var small = new Brush(surface.Canvas);
        using var _ = small.At(new Vector2(Trees.Bounds.Left, Trees.Bounds.Top) * -Fineness, Fineness);
        new Trees(small, new($"{shape}")).Paint(kind, leaves, snowy);
        return surface.Snapshot();
    }

    static Vector2[] Plant(Survey survey, Relief relief)
    {
        var chance = new Chance("林");
        float Density(Vector2 place)
        {
            if (survey.Taken[place] > 0.1f || survey.Desert[place] + survey.Marsh[place] > 0.2f) return 0;
            var grove = Noise.Rough(place.X / 150, place.Y / 100, layers: 2);
            var wet = MathF.Min(survey.Damp[place], 0.25f);
            var favour = grove + 0.16f * Climate.Warmth(place) + 0.3f * survey.Wild[place] + 0.4f * wet;
            var wild = Noise.Ramp(favour, 0.36f, 0.62f) * 0.55f + 0.004f;
            var barren = MathF.Max(MathF.Max(0.8f * Climate.Loess(place), survey.Steppe[place]), Climate.Alpine(place) * 0.9f);
            var forest = Noise.Ramp(survey.Forest[place] * (0.7f + 1.1f * Noise.At(place.X / 64, place.Y / 44)), 0.25f, 0.75f) * 0.8f;
            return MathF.Max(forest, wild * (1 - barren) * (1 - 0.6f * survey.Settled[place])) * (1 - 0.9f * relief.Cover[place]);
        }
        return [.. Sheet.Scatter(chance, 16).Where(place => chance.Range(0, 1) < Density(place))
            .Where(place => survey.HasRoom(place, 18, 27) && !Regions.IsWrittenAt(place))];
    }

    TreeKind KindAt(Vector2 foot, Chance chance)
    {
        var stand = Noise.At(foot.X / 90 + 70, foot.Y / 70) + chance.Within(0.45f);
        var warmth = Climate.Warmth(foot);
        if (stand + survey.Wild[foot] * 0.8f > 0.55f) return warmth > 0.1f || chance.OneIn(3) ? TreeKind.Pine : TreeKind.Fir;
        if (survey.Damp[foot] > 0.13f && survey.Shore[foot] < 0.02f && warmth < 0.8f && stand < 0.1f) return TreeKind.Willow;
        if (warmth > 0.92f && stand < -0.15f) return TreeKind.Palm;
        return warmth > 0.15f && stand < -0.45f ? TreeKind.Bamboo : TreeKind.Leafy;
    }

    Color LeavesOf(TreeKind kind, Vector2 foot, Chance chance)
    {
        var evergreen = Palette.Of(Season.Summer).Leaves;
        if (kind is TreeKind.Pine or TreeKind.Fir) return Palette.Pine.Mix(palette.Slope, 0.3f);
        if (kind is TreeKind.Bamboo or TreeKind.Palm) return evergreen[1];
        if (kind == TreeKind.Willow) return palette.Leaves[0];
        var leaves = Climate.Warmth(foot) > chance.Range(0.5f, 1.3f) ? evergreen : palette.Leaves;
        var shade = 0.45f + 0.45f * Noise.At(foot.X / 110, foot.Y / 80 + 30) + chance.Within(0.3f);
        return leaves[Math.Clamp((int)(shade * leaves.Length), 0, leaves.Length - 1)];
    }
}
