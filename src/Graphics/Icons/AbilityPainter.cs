/*
 * Maps the name of each rating and sub-ability to an emblem, mostly composed from motifs that
 * other classes draw. The constructor registers the whole table in the abilities folder. Phantom
 * and Boot are drawn here, for the feint and the dodge.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The ratings and the sub-abilities.</summary>
sealed class AbilityPainter : IconPainter
{
    /// <summary>
    /// Motifs are delegates, so + runs them from left to right and the right one is painted on top.
    /// In 突刺 the burst therefore lies behind the spear; swapping operands changes what is hidden.
    /// Assigning by key lets a repeated name replace the earlier emblem without an error.
    /// </summary>
    public static readonly Dictionary<string, Motif> Emblems = new()
    {
        ["军事"] = Arms.Helmet,
        ["内政"] = Treasures.Seal(Brass),
        ["谋略"] = Treasures.Fan,
        ["文才"] = Put(Books.Inkstone, -8, 40) + Put(Books.WritingBrush, 24, -18, 0.72f, 34),
        ["武艺"] = Crossed(Arms.Sabre, Arms.Sword),

        ["步兵"] = TroopPainter.Infantry,
        ["弓兵"] = Arms.Archery,
        ["骑兵"] = TroopPainter.Cavalry,
        ["水战"] = Implements.Warship,
        ["攻城"] = Implements.Catapult,
        ["守关"] = Architecture.Gate(Tile),

        ["农垦"] = Put(Implements.Hoe, 0, 6, 0.82f, 32) + Put(Nature.Sheaf, -22, 6, 0.86f, -14),
        ["商才"] = Treasures.Money,
        ["生产"] = Implements.Forge,
        ["筹集"] = Implements.Cart,
        ["修筑"] = Architecture.Wall(Stone) + Put(Implements.Hammer, 14, -12, 0.72f, -40),
        ["警备"] = Implements.Lantern,

        ["火计"] = Nature.Flame,
        ["破坏"] = Put(Goods.Ore(Stone, Earth), 0, 16, 0.86f) + Put(Implements.Burst(Brass), -16, -14, 0.6f)
            + Put(Implements.Hammer, 24, -48, 0.56f, -110),
        ["煽动"] = Put(Arms.Banner(Gamboge), 10, 0, 0.92f) + Put(Implements.Torch, -46, 10, 0.86f, -12),
        ["伪报"] = Pair(Books.Letter, Put(Implements.FalseTally, -14, 0, 0.96f)),
        ["离间"] = Implements.BrokenRing,
        ["笼络"] = Pair(Implements.Purse, Goods.GoldHoard),

        ["天文"] = Nature.Sky,
        ["地理"] = Nature.Peaks + Put(Nature.Waves, 0, 74, 0.8f),
        ["经史"] = Books.Slips(Straw),
        ["术数"] = Implements.CountingRods,
        ["诗词"] = Books.Scroll(Blue) + Put(Books.WritingBrush, 34, 10, 0.72f, 30),
        ["韵律"] = Aslant(Instruments.Zither),

        ["突刺"] = Put(Implements.Burst(Brass), 50, -50, 0.54f) + Aslant(Arms.Spear),
        ["劈斩"] = Implements.Sweep(Red) + Put(Arms.Sabre, -8, 8, 0.86f, 52),
        ["反击"] = Put(Implements.Sweep(Water), 0, 0, -1) + Put(Arms.Sword, 0, 0, 0.86f, -45) + Put(Arms.Shield(Blue), 36, 34, 0.6f),
        ["招架"] = Put(Implements.Burst(Brass), 0, -10, 0.8f) + Crossed(Arms.Halberd, Arms.Sabre),
        ["虚招"] = Put(Phantom, -22, -4, 0.72f, 4) + Put(Phantom, -6, -2, 0.8f, 28) + Put(Arms.Sword, 8, 8, 0.84f, 54),
        ["闪避"] = Put(Nature.Cloud(Paper), -10, 52, 0.9f) + Put(Boot, 8, -12, 0.9f, 14),
    };

    public AbilityPainter() => Add(PictureFolder.Abilities, Emblems);

    /// <summary>
    /// A blade that fades from pale at the tip, y = -130, to clear at y = 90. 虚招 lays two of these
    /// at 4 and 28 degrees beneath a solid sword at 54, so they read as the places it has just
    /// left.
    /// </summary>
    static void Phantom(Pen pen) =>
        pen.Fill(Mirrored("0 -134!, 14 -106, 14 90!"), new(0, -130), new(0, 90), Water.Pale(0.3f), Water.WithAlpha(0));

    static void Boot(Pen pen)
    {
        // The streaks end at x = -44, just behind the heel, and the toe points right, so the boot
        // seems to dart away from them.
        pen.Line(6, Water, "-44 -40, -98 -30", "-44 -6, -100 6");
        pen.Solid(Azurite, "-40 -78!, 22 -86!, 16 -20, 26 14, 62 28, 84 18!, 76 56!, -38 58!, -36 0");
        pen.Rod(9, Paper, "-36 58, 50 58, 76 52");
        pen.Border("-40 -78, 22 -86", 20, Red, 0);
        pen.Line(4, Brass, "-34 22, -8 16, 2 34, -12 40", "30 22, 44 42, 70 36");
    }
}
