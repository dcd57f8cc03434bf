/*
 * Paints slips, scrolls, letters and writing tools. Slips and Scroll return a Motif that holds
 * their colours, while the others draw straight away. Written text comes from Column, which picks
 * a random run of signs from Poem; Columns groups several for a scroll without a picture. Shades,
 * broken ends and text draw on pen.Chance, so adding or reordering such draws changes what the
 * later ones receive.
 */
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>Writings and what they are written with.</summary>
static class Books
{
    /// <summary>
    /// Column writes this one char at a time, so keep it free of spaces and punctuation, which
    /// would leave holes, and of signs that need two chars. It must be longer than the longest
    /// column asked for, now 5.
    /// </summary>
    const string Poem = "东临碣石以观沧海水何澹澹山岛竦峙树木丛生百草丰茂秋风萧瑟洪波涌起日月之行若出其中星汉灿烂";

    /// <summary>竹简: bamboo slips, half unrolled.</summary>
    public static Motif Slips(Color bamboo) => pen =>
    {
        using var tilt = pen.Placed(0, 0, 0.95f, -8);
        foreach (var x in Steps(-82, 26, 7))
        {
            // Lifts or lowers the slips along a gentle wave. At x -46 it gives about -4.9, and the
            // cords below dip to match, from -48 to -53 at x -44.
            var sway = 5 * MathF.Sin(x / 26);
            pen.Solid(bamboo.Deep(pen.Chance.Range(0, 0.14f)), Box(x - 8, sway - 72, x + 8, sway + 72));
            Column(pen, x, sway - 30, 14, 5);
        }
        pen.Wire(3, Crimson, "-92 -48, -44 -53, 0 -48, 40 -44", "-92 48, -44 43, 0 48, 40 52");
        pen.Solid(bamboo, "36 -70!, 88 -70!, 88 72!, 62 81, 36 72!");
        pen.Line(2.2f, Crease, "47 -66, 47 78", "62 -62, 62 81", "77 -66, 77 78");
        pen.Solid(bamboo.Deep(0.15f), Oval(62, -70, 26, 11));
        pen.Wire(2, Crease, "42 -70, 62 -77, 80 -70, 62 -64, 52 -70, 62 -73, 68 -70");
        pen.Rod(3, Red, "36 -44, 62 -38, 88 -44", "36 48, 62 54, 88 48");
    };

    /// <summary>帛书: a silk scroll, with writing or with something painted on it.</summary>
    public static Motif Scroll(Color mount, Motif? picture = null) => pen =>
    {
        using var tilt = pen.Placed(0, 0, 0.96f, -7);
        pen.Solid(mount, "-74 -62!, 0 -57, 74 -62!, 74 62!, 0 67, -74 62!");
        pen.Form("-74 -48!, 0 -43, 74 -48!, 74 48!, 0 53, -74 48!", Paper.Pale(0.5f), 1);
        // A given picture is shrunk to fit the sheet; null means written columns.
        if (picture != null) pen.Put(picture, 0, 4, 0.52f);
        else Columns(pen);
        pen.BothSides(_ =>
        {
            pen.Rod(12, Jade, "78 -78, 78 78");
            pen.Solid(mount, Box(65, -67, 91, 67));
            pen.Wire(3, Brass, "65 -54, 91 -54", "65 54, 91 54");
        });
    };

    /// <summary>Worm-eaten slips, some broken off.</summary>
    public static void Ancient(Pen pen)
    {
        foreach (var (i, x) in Steps(-66, 66, 8).Index())
        {
            using var place = pen.Placed(x, 0, 1, x / 9 + pen.Chance.Within(3));
            // With eight slips, numbers 1, 4 and 7 are broken at the top and 2 and 6 at the foot,
            // so none is short at both ends. Unbroken ends vary a little at random.
            float top = i % 3 == 1 ? -52 : -84 + pen.Chance.Within(6), foot = i % 4 == 2 ? 54 : 80 + pen.Chance.Within(6);
            pen.Solid(Timber.Pale(pen.Chance.Range(0.1f, 0.4f)),
                Polygon(new(-8, top), new(-1, top + 8), new(8, top - 3), new(8, foot), new(1, foot - 7), new(-8, foot + 2)));
            Column(pen, 0, -24, 14, 4);
        }
        pen.Rod(2.6f, Hemp, "-92 -24, -70 -38, 0 -42, 78 -36", "-72 40, 0 36, 70 42, 88 62, 82 84");
    }

    /// <summary>Upright, from -130 to 130.</summary>
    public static void WritingBrush(Pen pen)
    {
        pen.Rod(12, Timber, "0 -116, 0 56");
        pen.Rod(13, Jade, "0 -120, 0 -106", "0 48, 0 58");
        pen.Solid(Paper, Mirrored("8 62!, 15 84, 0 130!"));
        // Reaches one unit beyond the hair's tip at 130, so that no paper colour shows below the
        // ink.
        pen.Fill("-14 90!, -5 84!, 0 92!, 7 84!, 14 90!, 0 131!", Ink);
    }

    public static void Inkstone(Pen pen)
    {
        pen.Solid(Tile.Deep(0.3f), "-80 0!, 80 0!, 78 34, 0 62, -78 34");
        pen.Solid(Tile, Oval(0, 0, 80, 38));
        pen.Form(Oval(0, 0, 62, 26), BlackHair, 1);
        pen.Line(5, Shine, "-44 -4, -26 -14, 0 -17");
    }

    /// <summary>A folded letter under a clay seal.</summary>
    public static void Letter(Pen pen)
    {
        using var tilt = pen.Placed(0, 0, 1, 10);
        pen.Solid(Paper, "-40 -92!, 54 -86!, 52 60!, -40 60!");
        // The second sign is placed at -76 + 17.6 = -58.4, below the wrapper's upper edge at -60,
        // so the wrapper painted next covers at least part of it.
        foreach (var x in Steps(-22, 36, 4)) Column(pen, x, -76, 16, 2);
        pen.Solid(Straw.Pale(0.2f), Box(-56, -60, 56, 86));
        pen.Rod(3.4f, Crimson, "0 -60, 0 86", "-56 12, 56 12");
        pen.Solid(Red, "-24 -10, 0 -16, 25 -9, 28 14, 22 36, -2 39, -25 34, -28 10");
        pen.Wire(3, Paper, "-13 25!, -13 -1!, 13 -1!, 13 25!, -4 25!, -4 9!, 5 9!, 5 18!");
    }

    /// <summary>Some characters of a poem, from the top down.</summary>
    static void Column(Pen pen, float x, float top, float size, int count)
    {
        // Taking count off the length keeps the last index inside the poem: with 44 signs and a
        // count of 5 the run starts at 39 at the latest and ends at 43. The count must not exceed
        // the poem's length.
        var first = (int)pen.Chance.Range(0, Poem.Length - count);
        for (var i = 0; i < count; i++) pen.Write(Poem[first + i].ToString(), x, top + i * size * 1.1f, size, Ink);
    }

    /// <summary>
    /// The text starts at x -22 to leave the left side free for the red seal.
    /// </summary>
    static void Columns(Pen pen)
    {
        foreach (var x in Steps(-22, 48, 4)) Column(pen, x, -28, 19, 4);
        pen.Form(Box(-56, 18, -38, 38), Red, 0);
    }
}
