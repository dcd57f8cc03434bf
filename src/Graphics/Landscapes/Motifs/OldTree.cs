using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>A broad-leaved tree that forks by itself from a drawn trunk: bare in "crab claws", or with dotted leaves.</summary>
sealed class OldTree(Brush brush, Color bark, params Color[] leaves)
{
    readonly List<Vector2> tips = [];
    Chance chance = new("");

    public void Paint(Contour trunk, float girth, float reach)
    {
        var stem = trunk.Every(8).Roughened(girth * 2, girth * 0.3f);
        chance = ChanceAt(stem[0]);
        tips.Clear();
        float Width(int i) => girth * (1 - 0.8f * i / stem.Length + 0.7f * MathF.Exp(-i / 3f));
        for (var bough = 0; bough < 6; bough++)
        {
            var at = (int)(stem.Length * (0.42f + 0.1f * bough));
            Branch(stem[at], (bough % 2 * 2 - 1) * chance.Range(0.7f, 1.3f), reach * (1 - 0.07f * bough), Width(at) * 0.55f);
        }
        Branch(stem[^2], chance.Within(0.3f), reach * 0.7f, Width(stem.Length) * 1.15f);
        var outline = Brush.Ribbon(stem, Width);
        brush.Fill(outline, bark.Mix(Pigments.Hemp, 0.22f));
        brush.Mottle(outline, new(7, 46), bark.Deep(0.7f));
        brush.Strokes(outline.Broken(chance), 1.5f + girth / 12, bark.Deep(0.5f));
        if (leaves.Length > 0) Leaf(reach);
    }

    void Branch(Vector2 from, float angle, float length, float width)
    {
        var to = from + Heading(angle) * length;
        var spine = Brush.Bow(from, (from + to) / 2 + chance.Scatter(length, length) * 0.24f, to, 9).Roughened(26, length / 22);
        spine[0] = from;
        var isTwig = length < 24;
        brush.Fill(Brush.Ribbon(spine, i => Math.Max(1.3f, width) * (1 - (isTwig ? 0.1f : 0.055f) * i)), bark);
        if (isTwig)
        {
            tips.Add(to);
            return;
        }
        brush.Oval(spine[^1], width * 0.29f, width * 0.29f, bark);
        var side = chance.Pick(-1, 1);
        Branch(spine[^1], angle * 0.9f + side * chance.Range(0.15f, 0.6f), length * chance.Range(0.58f, 0.74f), width * 0.56f);
        Branch(spine[(int)chance.Range(3, 8)], angle * 0.9f - side * chance.Range(0.5f, 1), length * chance.Range(0.45f, 0.65f),
            width * 0.45f);
    }

    void Leaf(float reach)
    {
        var spread = 14 + reach * 0.16f;
        foreach (var tip in tips.Where((_, i) => i % 6 == 0)) brush.Haze(tip, spread * 1.7f, spread * 1.2f, leaves[^1].WithAlpha(0.22f));
        foreach (var color in leaves)
            foreach (var tip in tips.Where(_ => chance.OneIn(2)))
                brush.Strokes(Many(8, () =>
                {
                    var stalk = tip + chance.Cluster(spread, spread * 0.6f);
                    var blade = Heading(chance.Range(2, 4.3f)) * spread * 0.3f;
                    return new[] { stalk, stalk + blade / 2, stalk + blade };
                }), spread * 0.21f, color.WithAlpha(0.9f * color.A));
    }
}
