using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>A pine of the foreground: a scaly trunk along a drawn line, crooked boughs, and needles in fans.</summary>
sealed class OldPine(Brush brush, float girth)
{
    static readonly Color Ink = Color.Rgb(0x131E1D), Bark = Color.Rgb(0x85705A), Needles = Color.Rgb(0x2A5647);

    float Needle => 10 + girth * 0.2f;

    /// <param name="trunk">From the root up.</param>
    /// <param name="boughs">Each from the trunk outward.</param>
    public void Paint(Contour trunk, params Contour[] boughs)
    {
        var limbs = Array.ConvertAll(boughs, bough => bough.Every(7).Roughened(girth * 1.3f, girth * 0.42f));
        var stem = trunk.Every(7).Roughened(girth * 2, girth * 0.25f);
        foreach (var limb in limbs) Limb(limb, girth * 0.3f);
        Limb(stem, girth);
        Scales(stem);
        foreach (var limb in limbs) Creepers(limb[limb.Length / 3]);
        foreach (var limb in limbs) Foliage(limb[(limb.Length / 3)..]);
        Foliage(stem[(stem.Length * 7 / 8)..]);
    }

    static float Taper(int index, int count) => 1 - 0.84f * index / count + 0.5f * MathF.Exp(-index / 3f);

    void Limb(Vector2[] spine, float width)
    {
        var outline = Brush.Ribbon(spine, i => width * Taper(i, spine.Length));
        brush.Fill(outline, width < girth ? Bark.Deep(0.45f) : Bark);
        brush.Mottle(outline, new(12, 22), Ink.WithAlpha(0.5f));
        brush.Fill(Brush.Ribbon(spine.Moved(new Vector2(0.16f, 0.08f) * width), i => width * Taper(i, spine.Length) * 0.4f),
            Ink.WithAlpha(0.25f));
        brush.Strokes(outline.Broken(ChanceAt(spine[0])), 1.8f + width / 14, Ink);
    }

    void Scales(Vector2[] stem)
    {
        var chance = ChanceAt(stem[0]);
        brush.Strokes(Many(stem.Length * 2, scale =>
        {
            var width = girth * Taper(scale / 2, stem.Length);
            var turn = chance.Range(0, 3);
            var centre = stem[scale / 2] + Contour.Across(stem, scale / 2) * width * chance.Within(0.36f);
            return Brush.Trace(6, part => centre + Heading(turn + part * 4.4f) * new Vector2(0.12f, 0.17f) * width);
        }), 1 + girth / 40, Ink.WithAlpha(0.6f));
    }

    void Creepers(Vector2 knot)
    {
        var chance = ChanceAt(knot);
        var strands = Many(3, () => Brush.Bow(knot, knot + chance.Scatter(girth / 2, 0),
            knot + new Vector2(chance.Within(0.4f), chance.Range(0.7f, 1.9f)) * girth, 14));
        brush.Strokes(strands.Select(strand => strand.Roughened(14, 4)), 1.6f, Ink.WithAlpha(0.7f));
    }

    void Foliage(Vector2[] limb)
    {
        var chance = ChanceAt(limb[0]);
        for (var i = limb.Length - 1; i >= 0; i -= (int)(Needle * chance.Range(0.16f, 0.4f)))
        {
            var pad = limb[i] + new Vector2(chance.Within(1.8f), chance.Range(-2.6f, 0.9f)) * Needle;
            brush.Stroke(Brush.Bow(limb[i], limb[i] with { Y = pad.Y + Needle / 2 }, pad), girth / 9, Ink);
            Pad(pad, Needle * chance.Range(1.4f, 3), chance);
        }
    }

    void Pad(Vector2 centre, float half, Chance chance)
    {
        var tufts = Many(17, () => centre + chance.Cluster(half, half * 0.3f));
        brush.Haze(centre - new Vector2(0, Needle * 0.3f), half * 1.4f, Needle * 1.15f, Needles.WithAlpha(0.5f));
        foreach (var tuft in tufts)
        {
            var fan = Many(9, i => new[] { tuft, tuft + Heading((i - 4) * 0.34f + chance.Within(0.12f)) * new Vector2(1, 0.8f) * Needle });
            var spikes = fan.SelectMany(needle => new[] { tuft - new Vector2(0.8f, 1), needle[1], tuft + new Vector2(0.8f, 1) });
            brush.Fill([.. spikes], chance.OneIn(4) ? Needles.Pale(0.14f) : Ink.Mix(Needles, 0.2f));
        }
    }
}
