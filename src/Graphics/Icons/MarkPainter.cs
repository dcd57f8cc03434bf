using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The finger that points up at what to do next, and for a wedding the pair of wild geese.</summary>
sealed class MarkPainter : IconPainter
{
    static readonly Color Plumage = Color.Rgb(0xC9AE86), Quills = Color.Rgb(0x8A6A4A);

    public MarkPainter()
    {
        Add(PictureFolder.Marks, new() { ["Finger"] = Finger }, Finish.Haloed);
        Add(PictureFolder.Marks, new() { ["雁"] = Geese });
    }

    static void Finger(Pen pen)
    {
        pen.Solid(Complexion, "-28 -14, 0 -18, 26 -14, 37 2, 33 24, 23 54!, -19 54!, -30 34, -33 10",
            Limb([new(-17, -90), new(-19, -42), new(-20, 10)], 8.5f, 11, 12.5f));
        pen.Line(2, Crease, "-28 -52, -19 -49, -11 -52", "-29 -20, -20 -17, -11 -20");
        foreach (var (x, y, length) in ((float, float, float)[])[(31, 2, 14), (17, -3, 17), (2, -5, 18)])
            pen.Solid(Complexion, Oval(x, y, 9, length));
        pen.Solid(Complexion, "-4 4, 14 2, 24 6, 22 15, 6 18, -4 27, -14 42, -28 42, -34 28, -22 12");
        pen.Form("22 6, 14 5, 10 9, 14 13, 21 13", Complexion.Pale(0.5f), 1);
        pen.Solid(Teal.Pale(0.12f), "-34 46!, 0 52, 36 44!, 54 72, 60 97!, 0 101, -58 97!, -52 74");
        pen.Fold(Teal, 12, "-18 66, -26 82, -28 97", "16 64, 24 80, 28 97");
        pen.Border("-37 42, 0 49, 39 40", 17, Crimson, 1);
    }

    /// <summary>雁 mate for life, so the groom brings a pair. They rest under branches that have grown into one.</summary>
    static void Geese(Pen pen)
    {
        pen.Polished(Brass, Oval(0, 0, 98));
        pen.Form(Oval(0, 0, 87), Crimson, 2.4f);
        pen.Glow(0, -8, 80, 74, Red.Pale(0.25f).WithAlpha(0.7f));
        pen.Wire(1.6f, Brass, Arc(0, 0, 82));
        pen.BothSides(_ =>
        {
            pen.Rod(4.5f, Leather, "76 -18, 60 -46, 34 -60, 10 -58, -6 -68", "56 -50, 50 -64", "34 -60, 32 -46");
            foreach (var (x, y) in ((float, float)[])[(68, -32), (50, -66), (31, -43), (18, -64), (44, -52)])
                pen.Put(Blossom, x, y, 0.32f);
        });
        pen.Put(pair => pair.BothSides(Goose), 0, 2, 0.9f);
        using (pen.Inside(Oval(0, 0, 86))) pen.Put(Nature.Waves, 0, 62, 0.86f);
    }

    static void Blossom(Pen pen)
    {
        pen.Around(5, _ => pen.Solid(Peach.Pale(0.35f), Oval(0, -16, 12, 15)));
        pen.Bead(0, 0, 6, Brass);
    }

    // At the right, with its neck towards the other.
    static void Goose(Pen pen)
    {
        var neck = Limb([new(30, 34), new(14, 14), new(22, -8), new(19, -24)], 12, 8, 6, 7);
        pen.Solid(Plumage.Pale(0.35f), "18 30, 34 14, 56 14, 90 4!, 80 30, 62 52, 36 56, 20 46", neck, Oval(17, -27, 10, 8));
        pen.Line(5, Quills, "24 -34, 28 -14, 20 8, 30 26");
        pen.Solid(Brass, "11 -31!, 1 -23!, 10 -21!");
        pen.Bead(15, -28, 1.7f, Ink);
        pen.Solid(Plumage, "34 26, 54 18, 94 10!, 78 34, 58 44, 40 40");
        pen.Line(2, Quills, "46 24, 64 26, 86 15", "44 31, 62 33, 80 25", "46 38, 58 39, 70 34");
    }
}
