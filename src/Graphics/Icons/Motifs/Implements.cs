/*
 * Paints tools, vehicles, engines and a few broken or burning things, many of them put together
 * from smaller motifs. Wheel serves the cart, the catapult and the water wheel, Hammer and Burst
 * serve the forge, and flames, waves, sacks and the coin come from sibling classes. Put shrinks
 * and places such a part, so a change to one shows in the pictures that use it. Later calls cover
 * earlier ones, which is why waves, wheels and fittings tend to come near the end. Burst is random
 * and takes a new shape on each run.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>Tools and machines of field, workshop, study and war.</summary>
static class Implements
{
    /// <summary>Upright, from -130 to 130.</summary>
    public static void Hoe(Pen pen)
    {
        pen.Rod(10, Timber, "0 -100, 0 122");
        pen.Polished(Steel, "-12 -104!, 22 -108, 70 -92!, 58 -42!, 26 -76, -12 -82!");
    }

    /// <summary>Upright, from -130 to 130.</summary>
    public static void Hammer(Pen pen)
    {
        pen.Rod(13, Timber, "0 -104, 0 116");
        pen.Polished(Iron.Pale(0.25f), Mirrored("24 -96!, 46 -102!, 46 -44!, 24 -50!"));
        pen.Rod(4, Brass, "-22 -95, -22 -51", "22 -95, 22 -51");
    }

    /// <summary>A furnace, and a blade being beaten out in front of it.</summary>
    public static void Forge(Pen pen)
    {
        pen.Put(Nature.Flame, -30, -62, 0.4f);
        // Mirrored reflects about x 0, so the furnace is shaped around the middle and moved to its
        // place afterwards.
        pen.Solid(Earth, Mirrored("26 -40!, 32 -26, 56 20, 60 76!").Moved(-30, 0));
        pen.Line(2.4f, Crease, "-62 -22, -30 -16, 2 -22", "-78 4, -30 10, 18 4");
        pen.Form(Mirrored("0 22, 22 34, 26 76!").Moved(-38, 0), Wine.Deep(0.5f));
        pen.Put(Nature.Flame, -38, 52, 0.27f);
        pen.Solid(Timber, Mirrored("34 62!, 40 88!, 0 92").Moved(44, 0));
        pen.Polished(Iron, Mirrored("42 30!, 28 64!").Moved(44, 0));
        pen.Put(Burst(Brass), 36, 18, 0.36f);
        pen.Solid(Color.Rgb(0xF58B34), "4 26!, 20 19!, 92 19!, 92 29!, 20 30!");
        // Turned this far, the hammer's head points down and to the left, towards the sparks.
        pen.Put(Hammer, 52, -36, 0.42f, -150);
    }

    public static void Balance(Pen pen)
    {
        pen.Rod(4, Red, "0 -62, 0 -80", Arc(0, -87, 7));
        pen.Rod(8, Timber, "-80 -52, 80 -68");
        // The cords hang from the tilted beam, which falls from -68 on the right to -52 on the
        // left. At x -56 it stands near -54 and at x 58 near -66, so a new tilt needs new cord
        // ends and studs.
        pen.Rod(1.6f, Hemp, "-94 40!, -56 -54!, -18 40!", "58 -66, 58 -12");
        pen.Put(Treasures.Coin, -56, 20, 0.32f);
        pen.Polished(Brass, Mirrored("42 38!, 28 58, 0 64").Moved(-56, 0));
        pen.Polished(Patina, Mirrored("0 -16, 10 -10, 10 0!, 26 14, 30 48!").Moved(58, 0));
        pen.Studs("-40 -56, 72 -67", 7, 1.8f, Brass);
    }

    public static void Wheel(Pen pen)
    {
        pen.Around(10, _ => pen.Rod(7, Timber, "0 0, 0 -76"));
        // The rim is 15 wide around radius 80, so its inner edge at 72.5 covers the spoke ends at
        // 76.
        pen.Rod(15, Leather.Pale(0.15f), Arc(0, 0, 80));
        pen.Polished(Brass, Oval(0, 0, 18));
    }

    public static void WaterWheel(Pen pen)
    {
        // Uses the wheel's centre and its count of ten, so the paddles line up with the spokes.
        // They reach from about 64 to 85 from the centre, while the wheel painted next ends near
        // 68: their roots are hidden and the rest sticks out.
        using (pen.Placed(0, -12, 0.82f)) pen.Around(10, _ => pen.Solid(Straw, Box(-13, -104, 13, -78)));
        pen.Put(Wheel, 0, -12, 0.78f);
        pen.Put(Nature.Waves, 0, 62, 0.94f);
    }

    public static void Cart(Pen pen)
    {
        foreach (var (x, y) in ((float, float)[])[(-26, -46), (-52, -18), (6, -18)])
            pen.Put(Goods.Sack(Hemp.Pale(0.3f), Straw), x, y, 0.46f);
        pen.Rod(8, Timber, "-90 34, 50 34, 94 14");
        // The side board comes after the sacks and hides their lower parts.
        pen.Solid(Crimson, Box(-86, 8, 44, 32));
        pen.Put(Wheel, -20, 48, 0.5f);
    }

    /// <summary>霹雳车.</summary>
    public static void Catapult(Pen pen)
    {
        pen.Rod(1.6f, Hemp, "52 8, 48 70", "52 8, 64 70", "52 8, 78 66");
        pen.Rod(10, Timber, "-46 66!, 4 -24!, 40 66!", "-24 28, 24 28");
        pen.Rod(10, Timber.Mix(Red, 0.4f), "56 8, -66 -66");
        // Rock and vein get the same colour, so the broad veins don't stand out on the stone.
        pen.Put(Goods.Lump(Stone, Stone), -66, -74, 0.34f);
        // Sits where the arm crosses the frame's peak and covers the crossing.
        pen.Bead(4, -24, 8, Brass);
        pen.Rod(12, Leather, "-74 66, 72 66");
        pen.BothSides(_ => pen.Put(Wheel, 50, 72, 0.28f));
    }

    public static void Warship(Pen pen)
    {
        pen.Rod(5, Leather, "4 -96, 4 30");
        pen.Solid(Paper, "-26 -82!, 44 -92!, 58 -46, 52 0!, -30 2!, -20 -40");
        foreach (var y in Steps(-64, -16, 4)) pen.Line(3, Leather, Segment(-24, y, 56, y - 6));
        pen.Put(Architecture.Hall(Tile), -54, 2, 0.34f);
        pen.Solid(Timber, "-96 10!, -60 26, 50 26, 98 0!, 80 44, 52 66!, -68 66!");
        pen.Rod(5, Red, "-92 14, -60 28, 50 28, 94 6");
        pen.Put(Nature.Waves, 0, 70, 0.9f);
    }

    public static void Lantern(Pen pen)
    {
        pen.Glow(0, 0, 96, 96, Straw.WithAlpha(0.7f));
        pen.Rod(6, Timber, "-84 -64, 8 -92");
        pen.Rod(2, Hemp, "0 -90, 0 -56");
        pen.Tassel(0, 56, 0.95f);
        pen.Solid(Red, Oval(0, -2, 58, 52));
        // The first glow lies behind the red body as a halo; this one has to follow the body to
        // look like light shining through it.
        pen.Glow(0, 0, 46, 44, Color.Rgb(0xFFE28A));
        pen.BothSides(_ => pen.Line(2.4f, Crease, "6 -52, 17 0, 6 50", "16 -50, 42 0, 16 48"));
        pen.Polished(Brass, Box(-24, -62, 24, -48), Box(-24, 44, 24, 57));
    }

    /// <summary>算筹: counting rods on their board.</summary>
    public static void CountingRods(Pen pen)
    {
        using var tilt = pen.Placed(0, 0, 1, -8);
        pen.Solid(Teal, Box(-82, -72, 82, 72));
        pen.Wire(2.4f, Brass, "-74 -64!, 74 -64!, 74 64!, -74 64!, -74 -64!", "0 -64, 0 64", "-74 0, 74 0");
        pen.Rod(7, Paper, "-56 -52, -56 -12", "-38 -52, -38 -12", "-20 -52, -20 -12", "16 16, 60 16", "28 22, 28 54", "48 22, 48 54");
        pen.Rod(7, Red, "16 -42, 60 -42", "16 -22, 60 -22", "-60 50, -16 50", "-38 14, -38 44");
    }

    /// <summary>A forged tally: its halves don't meet.</summary>
    public static void FalseTally(Pen pen)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // Moves the halves 6 apart sideways and 28 apart in height.
            using var place = pen.Placed(side * 3, side * 14);
            // Opened after the shift, so the cut moves along with its half. Both are undone at the
            // end of the pass, the cut first, and the second half starts afresh.
            using var half = pen.Inside(Polygon(new(0, -90), new(0, 90), new(side * 130, 90), new(side * 130, -90)));
            // Draws the whole tally both times; the surrounding cut decides which half is seen.
            Treasures.Tally(pen);
        }
    }

    /// <summary>A jade ring snapped in two.</summary>
    public static void BrokenRing(Pen pen)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var place = pen.Placed(side * 14, 0, 1, side * 12);
            // The jagged points are not multiplied by side, so both halves break along the same
            // line and would fit together. The outer corners alone change sides.
            using var half = pen.Inside(Polygon(new(0, -99), new(10, -60), new(-8, -42), new(8, 42), new(-9, 62), new(0, 99),
                new(side * 99, 99), new(side * 99, -99)));
            pen.Put(Treasures.Disc, 0, 10);
        }
    }

    public static void Torch(Pen pen)
    {
        pen.Rod(13, Timber, "0 0, -10 90");
        pen.Put(Nature.Flame, 2, -42, 0.62f);
        // The iron cup goes on last, over the top of the handle and the foot of the flame.
        pen.Polished(Iron, Mirrored("30 2!, 14 30!"));
    }

    public static void Purse(Pen pen)
    {
        pen.Solid(Violet, Mirrored("0 -66, 18 -76, 44 -68!, 22 -34!, 62 4, 68 56, 0 84"));
        pen.Line(3, Crease, "-14 -30, -34 -4, -42 20", "14 -30, 34 -4, 42 20", "-8 -38, -16 -66", "8 -38, 16 -66");
        pen.Put(Nature.Cloud(Brass), 0, 38, 0.46f);
        pen.Rod(5, Red, "-24 -35, 24 -35", "10 -34, 52 -40, 74 -20");
        pen.Tassel(76, -18, 1, -12);
    }

    /// <summary>The sweep of a blade, from the upper left around to the right.</summary>
    public static Motif Sweep(Color color) => pen =>
    {
        // The colour runs from a tenth of its strength at the upper left to full at the lower
        // right, so the trail is faint where the stroke began.
        pen.Fill("-86 -50!, -10 -90, 66 -56, 92 20, 56 90!, 64 16, 40 -38, -16 -62", new(-80, -50), new(70, 50), color.WithAlpha(0.1f),
            color);
        pen.Line(6, Color.White, "-60 -68, -8 -88, 66 -56, 90 20, 58 88");
    };

    public static Motif Burst(Color color) => pen =>
    {
        // Points lie 15 degrees apart and stop at 345, since 360 would repeat the first. Even ones
        // reach out at random between 58 and 98, odd ones stay at 28. Storing them in an array
        // matters: the two fills below share one shape, where a lazy sequence would draw new
        // lengths for the second.
        Vector2[] spikes = [.. Steps(0, 345, 24).Select((degrees, i) => Toward(degrees) * (i % 2 == 0 ? pen.Chance.Range(58, 98) : 28))];
        pen.Glow(0, 0, 90, 90, color.WithAlpha(0.6f));
        pen.Fill(Polygon(spikes), color);
        using (pen.At(0, 0, 0, 0.6f)) pen.Fill(Polygon(spikes), color.Pale(0.85f));
    };
}
