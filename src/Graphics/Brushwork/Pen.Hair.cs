namespace Fenggu.Graphics;

// 丝毛: hair, beards, fur and tassels. All take guides: a few hairs from root to tip, between which the others are spread.
sealed partial class Pen
{
    const int HairPoints = 12;

    /// <summary>A mass of hair that comes apart in locks and single hairs. Disorder is how far the tips stray.</summary>
    public void Tresses(Color color, int locks, float disorder, params Contour[] guides)
    {
        var hairs = Array.ConvertAll(guides, guide => Place(guide.Spaced(HairPoints)));
        if (IsHidden([.. hairs.SelectMany(hair => hair)])) return;
        var breadth = hairs.Zip(hairs.Skip(1), (a, b) => Vector2.Distance(a[HairPoints / 2], b[HairPoints / 2])).Sum();
        var width = Math.Clamp(breadth / locks * (disorder > 4 ? 4.6f : 3.6f), 1.5f, 15);
        var isPale = color.Luminance > 0.42f;
        if (locks > 10) Draw(Core(hairs), color.Deep(0.14f));
        for (var i = 0; i < locks; i++)
            Taper(Hair(hairs, (i + 0.5f) / locks, 0.1f, 0.68f, disorder * 0.6f), width, Tone(color, isPale).WithAlpha(0.88f));
        if (!IsFine) return;
        Stroke(Enumerable.Range(0, locks * 2).Select(i => Hair(hairs, (i + 0.5f) / (locks * 2), 0.07f, 0.8f, disorder)), 0.7f,
            color.Deep(isPale ? 0.45f : 0.2f).WithAlpha(0.6f));
        Stroke(Enumerable.Range(0, locks * 6 / 5).Select(_ => Hair(hairs, Chance.Range(0, 1), 0.4f, 0.55f, disorder)), 0.7f,
            color.Pale(isPale ? 0.8f : 0.34f).WithAlpha(isPale ? 0.8f : 0.45f));
    }

    /// <summary>Single hairs, evenly spread: combed hair, stubble, the barbs of a feather.</summary>
    public void Comb(Color color, int count, params Contour[] guides)
    {
        if (!IsFine) return;
        var hairs = Array.ConvertAll(guides, guide => Place(guide.Spaced(HairPoints)));
        Stroke(Enumerable.Range(0, count).Select(i => Hair(hairs, (i + Chance.Range(0.2f, 0.8f)) / count, 0.08f, 0.8f, 0)), 0.7f, color);
    }

    /// <summary>A strip of fur along a curve.</summary>
    public void Fur(Contour spine, float width, Color color)
    {
        var roots = spine.Spaced((int)(spine.Length / 7));
        Contour Edge(float side) =>
            new([.. roots.Select((root, i) =>
                root + Contour.Across(roots, i) * side * width * Chance.Range(0.4f, 0.5f) * (i == 0 || i == roots.Length - 1 ? 0.5f : 1))]);
        Fill(Contour.Between(Edge(1), Edge(-1)), color.Deep(0.2f));
        Soft(width * 0.48f, color.Pale(0.3f), spine);
        if (!IsFine) return;
        var hairs = Enumerable.Range(0, roots.Length * 7).Select(i =>
        {
            var outward = Contour.Across(roots, i / 7) * Chance.Within(1) * width;
            var root = roots[i / 7] + outward * 0.4f + new Vector2(Chance.Within(4), Chance.Within(4));
            return Place([root, root + outward * 0.13f + new Vector2(0, 3), root + outward * 0.2f + new Vector2(Chance.Within(3), 12)]);
        }).ToList();
        Stroke(hairs.Where((_, i) => i % 3 == 0), 0.9f, color.Deep(0.45f).WithAlpha(0.6f));
        Stroke(hairs.Where((_, i) => i % 3 != 0), 0.9f, color.Pale(0.25f));
    }

    // What lies under the locks of a thick mass, so that nothing shines through.
    static Vector2[] Core(Vector2[][] guides)
    {
        const int first = 2, last = 7;
        var left = guides[0].Zip(guides[1], Inset).ToArray();
        var right = guides[^1].Zip(guides[^2], Inset).ToArray();
        return [.. left[first..last], .. guides[1..^1].Select(hair => hair[last]), .. right[first..last].Reverse(),
            .. guides[1..^1].Reverse().Select(hair => hair[first])];

        static Vector2 Inset(Vector2 outer, Vector2 inner) => Vector2.Lerp(outer, inner, 0.15f);
    }

    // Greying hair is a mixture of dark and light locks.
    Color Tone(Color hair, bool isPale) =>
        hair.Luminance is > 0.2f and < 0.7f && Math.Abs(hair.R - hair.G) < 0.05f ? hair.Deep(0.5f).Pale(Chance.Range(0, 0.45f))
        : isPale ? hair.Deep(Chance.Range(0, 0.22f))
        : hair.Pale(Chance.Range(0, 0.06f));

    Vector2[] Hair(Vector2[][] guides, float across, float latestStart, float earliestEnd, float disorder)
    {
        var place = Math.Min(across * (guides.Length - 1), guides.Length - 1.001f);
        var one = guides[(int)place];
        var other = guides[(int)place + 1];
        var hair = new Vector2[HairPoints];
        var start = Chance.Range(0, latestStart);
        var end = Chance.Range(earliestEnd, 1);
        var phase = Chance.Range(0, 6);
        var stray = new Vector2(Chance.Within(disorder), Chance.Within(disorder));
        for (var i = 0; i < HairPoints; i++)
        {
            var t = float.Lerp(start, end, i / (HairPoints - 1f));
            var along = Math.Min(t * (HairPoints - 1), HairPoints - 1.001f);
            var at = (int)along;
            Vector2 On(Vector2[] guide) => Vector2.Lerp(guide[at], guide[at + 1], along - at);
            var point = Vector2.Lerp(On(one), On(other), place % 1);
            hair[i] = point + stray * t * (t + 0.35f * MathF.Sin(phase + t * 7));
        }
        return hair;
    }
}
