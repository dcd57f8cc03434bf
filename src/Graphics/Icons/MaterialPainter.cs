using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The materials; the resources also as icons.</summary>
sealed class MaterialPainter : IconPainter
{
    public static readonly Motif Wood = Goods.Logs(Timber, Straw.Pale(0.3f)), IronOre = Goods.Ore(Iron, Ochre.Mix(Red, 0.3f)),
        Rations = Goods.Sack(Hemp.Pale(0.25f), Straw), Brocade = Goods.Bolt(Red, isFigured: true);

    public MaterialPainter()
    {
        Add(PictureFolder.Items, new()
        {
            ["木材"] = Wood,
            ["松木"] = Put(Nature.PineSprig, -16, -30, 0.84f) + Put(Goods.Logs(Leather, Apricot), 0, 12, 0.92f),
            ["柘木"] = Goods.Logs(Olive, Gamboge),
            ["檀木"] = Goods.Planks(Crimson, Wine.Deep(0.4f)),
            ["楠木"] = Goods.Planks(Timber, Brass.Pale(0.4f)),
            ["沉香木"] = Goods.Agarwood,
            ["毛竹"] = Goods.Bamboo,
            ["铁矿"] = IronOre,
            ["铜矿"] = Goods.Ore(Bronze, Patina),
            ["石炭"] = Goods.Ore(Soot.Pale(0.06f), Iron),
            ["绿松石"] = Goods.Ore(Color.Rgb(0x55C2BC), Leather),
            ["陨铁"] = Put(Nature.Flame, 14, -14, 1, 45) + Put(Goods.Lump(DarkIron, Apricot), -20, 22, 0.78f),
            ["丹砂"] = Goods.Cinnabar,
            ["精铁"] = Goods.Ingots(Iron),
            ["镔铁"] = Goods.Ingots(Azurite.Mix(Iron, 0.5f), isPatterned: true),
            ["白银"] = Goods.Ingots(Steel.Pale(0.5f)),
            ["黄金"] = Goods.GoldHoard,
            ["蓝田玉"] = Goods.Pebble(Jade, Green),
            ["昆山玉"] = Goods.Pebble(Paper, Apricot),
            ["珍珠"] = Goods.Oyster,
            ["粮食"] = Rations,
            ["谷物"] = Nature.Sheaf,
            ["海盐"] = Goods.Salt,
            ["兽皮"] = Goods.Pelt,
            ["生漆"] = Goods.LacquerPot,
            ["角筋"] = Goods.Horn,
            ["丝绸"] = Goods.Bolt(Water.Pale(0.5f), isFigured: false),
            ["蜀锦"] = Brocade,
            ["文房四宝"] = Put(Books.Scroll(Blue), -6, -26, 0.84f) + Put(Books.Inkstone, -26, 54, 0.7f)
                + Put(Books.WritingBrush, 50, 6, 0.72f, 24),
        });
        Add(PictureFolder.Icons, new()
        {
            ["资金"] = Treasures.Money, ["木材"] = Wood, ["铁矿"] = IronOre, ["粮食"] = Rations, ["成就点"] = Treasures.Disc,
        });
    }
}
