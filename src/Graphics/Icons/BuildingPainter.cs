/*
 * Composes the picture of each city building from architecture, goods, arms and horses. The
 * constructor registers five tables, one for each kind of building, in the same folder. Most
 * entries place a few motifs by offset and scale and add them up; the camps share one layout
 * through Camp. Addition paints from left to right, so the order of terms decides what stands in
 * front.
 */
using static Fenggu.Graphics.Icons.Architecture;
using static Fenggu.Graphics.Icons.Sketch;
using static Fenggu.Graphics.Pigments;

namespace Fenggu.Graphics.Icons;

/// <summary>The buildings of a city.</summary>
sealed class BuildingPainter : IconPainter
{
    /// <summary>
    /// Paint converts here to the overload that takes just a pen, so the horse has no rider.
    /// Without Trappings it also has no saddle or bridle.
    /// </summary>
    static readonly Motif Grazing = new Horse(Coat.Bay, Gait.Standing).Paint;

    public BuildingPainter()
    {
        // The tables share one folder, so names have to be distinct across them, not just within
        // each.
        foreach (var kind in new[] { Trade(), Farming(), Quarters(), Works(), Camps() }) Add(PictureFolder.Buildings, kind);
    }

    /// <summary>
    /// The main building comes first and its wares after it, smaller and lower. In 大市 the palace at
    /// 0.86 stands behind two stalls at half size, 52 to either side.
    /// </summary>
    static Dictionary<string, Motif> Trade() => new()
    {
        ["集市"] = Stall(Red),
        ["酒肆"] = Put(Arms.Banner(Blue), 48, -44, 0.54f) + Pair(Cottage, Vessels.WineJar),
        ["商铺"] = Pair(Hall(Tile), Implements.Balance),
        ["关市"] = Pair(Gate(Tile), Stall(Blue)),
        ["会馆"] = Palace(Malachite.Pale(0.2f)) + Put(Implements.Lantern, -78, 48, 0.3f) + Put(Implements.Lantern, 78, 48, -0.3f),
        ["织坊"] = Pair(Hall(Blue), MaterialPainter.Brocade),
        ["盐铁官"] = Put(Hall(Tile), 0, -22, 0.9f) + Put(Goods.Salt, -50, 52, 0.48f) + Put(Goods.Ingots(Iron), 48, 52, 0.5f),
        ["大市"] = Put(Palace(Tile), 0, -14, 0.86f) + Put(Stall(Red), -52, 52, 0.5f) + Put(Stall(Blue), 52, 52, 0.5f),
        ["铸钱监"] = Pair(Palace(Brass), Treasures.Money),
    };

    /// <summary>
    /// Whether something stands behind a field or in it depends on its side of the plus: the sheaf
    /// of 农田 is painted before the fields, which can cover its foot, while the trees of 桑园 come
    /// after them.
    /// </summary>
    static Dictionary<string, Motif> Farming() => new()
    {
        ["农田"] = Put(Nature.Sheaf, 0, -32, 0.7f) + Fields(Ochre, Straw),
        ["桑园"] = Fields(Green.Pale(0.3f), Malachite) + Put(Nature.Tree, 44, -18, 0.6f) + Put(Nature.Tree, -28, -12, 0.8f),
        ["水田"] = Put(Nature.Peaks, 0, -36, 0.66f) + Fields(Water, Malachite),
        ["牧场"] = Pasture + Put(Grazing, -12, 66, 0.86f),
        ["屯田"] = Put(Tent(Red), 0, -38, 0.62f) + Fields(Ochre, Green.Pale(0.3f)),
        ["蓄水坝"] = Put(Wall(Stone, -20), 0, -14) + Implements.WaterWheel,
        ["大农庄"] = Put(Granary, 46, -36, 0.56f) + Put(Cottage, -32, -36, 0.64f) + Fields(Olive, Straw),
        ["常平仓"] = Put(Granary, -52, -6, 0.58f) + Put(Granary, 52, -6, 0.58f) + Put(Granary, 0, 8, 0.92f),
    };

    /// <summary>
    /// In 中军大营 the banners come before the tent, which hides what overlaps it, and the palisades
    /// come last as the foreground.
    /// </summary>
    static Dictionary<string, Motif> Quarters() => new()
    {
        ["兵舍"] = Pair(Cottage, TroopPainter.Infantry),
        ["募兵所"] = Put(Arms.Banner(Red), 48, -44, 0.54f) + Pair(Hall(Tile), Instruments.Drum),
        ["猎苑"] = Put(Nature.Tree, 40, -30, 0.66f) + Put(Nature.Tree, -34, -10, 0.8f) + Put(Palisade, 0, 66)
            + Put(Arms.Archery, 38, 36, 0.6f),
        ["兵站"] = Pair(Tent(Blue), Implements.Cart),
        ["都护府"] = Pair(Palace(Tile), Treasures.Tally),
        ["中军大营"] = Put(Arms.Banner(Red), 54, -50, 0.48f) + Put(Arms.Banner(Red), -54, -50, -0.48f) + Put(Tent(Brass), 0, -6, 0.94f)
            + Put(Palisade, -60, 76, 0.42f) + Put(Palisade, 60, 76, 0.42f),
    };

    /// <summary>
    /// The outer Put in 金城汤池 shrinks palace, wall and door together, so the palace ends up at 0.7 *
    /// 0.9 = 0.63. The waves stay outside that group and keep their own scale. A whole horse has
    /// its ground at 0, so the one in 驿站 is placed at y = 96 to stand near the bottom edge.
    /// </summary>
    static Dictionary<string, Motif> Works() => new()
    {
        ["烽火台"] = Beacon,
        ["驿站"] = Put(Hall(Tile), -10, -24, 0.88f) + Put(new Horse(Coat.Dun, Gait.Prancing) { Trappings = Red }.Paint, 26, 96, 0.62f),
        ["箭楼"] = Watchtower + Put(Arms.Archery, 52, 48, 0.48f),
        ["工官"] = Pair(Hall(Tile), Implements.Forge),
        ["护城河"] = Put(Gate(Tile), 0, -14, 0.88f) + Put(Nature.Waves, 0, 66),
        ["瓮城"] = Put(Gate(Tile), 0, -20, 0.84f) + Put(Wall(Stone.Pale(0.3f), 20, 72) + Door, 0, 14),
        ["符节台"] = Wall(Stone, 36, 70) + Put(Hall(Red), -4, -28, 0.68f) + Put(Treasures.Staff, 58, 8, 0.8f),
        ["坞堡"] = Put(Palace(Tile), 0, -28, 0.7f) + Put(Watchtower, -68, -6, 0.5f) + Put(Watchtower, 68, -6, 0.5f) + Wall(Earth, 24) + Door,
        ["金城汤池"] = Put(Put(Palace(Brass), 0, -42, 0.7f) + Wall(Straw) + Door, 0, 0, 0.9f) + Put(Nature.Waves, 0, 72, 0.94f),
    };

    static Dictionary<string, Motif> Camps() => new()
    {
        ["步兵营"] = Camp(Red, TroopPainter.Infantry),
        ["骑兵营"] = Camp(Blue, TroopPainter.Cavalry),
        ["弓兵营"] = Camp(Green, Arms.Archery),
        ["虎豹营"] = Camp(Gamboge, Treasures.Tally),
        ["青州兵营"] = Camp(Gamboge, Crossed(Arms.Spear, Arms.Spear)),
        ["大戟士营"] = Camp(Violet, Crossed(Arms.Halberd, Arms.Halberd)),
        ["陷阵营"] = Camp(Wine, Aslant(Arms.Axe) + Put(Arms.Shield(Soot), -10, 6, 0.8f)),
        ["白马军营"] = Camp(Blue, Head(Coat.White)),
        ["突骑营"] = Camp(Teal, Head(Coat.Dun)),
        ["铁骑营"] = Camp(Crimson, Head(Coat.Black)),
        ["丹阳兵营"] = Camp(Teal, Arms.Shield(Malachite)),
        ["连弩营"] = Camp(Red, Arms.Crossbow),
        ["无当军营"] = Put(Nature.Peaks, 34, -36, 0.66f) + Camp(Azurite, Arms.Archery),
        ["藤甲兵营"] = Camp(Olive, Arms.Shield(Rattan)),
        ["蛮兵营"] = Camp(Ochre, TroopPainter.Elephant),
    };

    /// <summary>
    /// The tent sits up and to the left, with the emblem over its lower right corner. An emblem
    /// reaching 100 from its centre ends at 38 + 62 = 100 across and 36 + 62 = 98 down, so a larger
    /// scale would push it out of the square.
    /// </summary>
    static Motif Camp(Color trim, Motif emblem) => Put(Tent(trim), -14, -10, 0.9f) + Put(emblem, 38, 36, 0.62f);

    /// <summary>
    /// The trappings give the head its bridle; the coat is what tells these camps apart.
    /// </summary>
    static Motif Head(Coat coat) => new Horse(coat, Gait.Standing) { Trappings = Red }.Bust;

    static void Pasture(Pen pen)
    {
        // Ground first, then rails, then posts over the rails. The horse is added by the caller,
        // with its hooves at y = 66, inside the oval that spans 28 to 88.
        pen.Solid(Green.Pale(0.2f), Oval(0, 58, 96, 30));
        pen.Rod(4, Timber, "-90 14, 90 14", "-90 30, 90 30");
        foreach (var x in Steps(-82, 82, 5)) pen.Rod(6, Timber, Segment(x, 2, x, 44));
    }
}
