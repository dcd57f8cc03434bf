using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The kinds of item, pale because they are tinted; horses and books for study in full colour.</summary>
sealed class ItemPainter : IconPainter
{
    public ItemPainter()
    {
        Add(PictureFolder.Items, Tinted(), Finish.Pale);
        Add(PictureFolder.Items, new()
        {
            ["马"] = Steed(Coat.Bay, Blue), ["马_黄"] = Steed(Coat.Dun, Malachite), ["马_黑"] = Steed(Coat.Black, Red),
            ["马_白"] = Steed(Coat.White, Red), ["马_红"] = Steed(Coat.Chestnut, Malachite),
            ["资金"] = Treasures.Money,
            ["古书"] = Books.Ancient,
            ["书_军事"] = Pair(Books.Slips(Straw), Arms.Helmet),
            ["书_内政"] = Pair(Books.Slips(Straw), Treasures.Seal(Jade)),
            ["书_谋略"] = Pair(Books.Scroll(Violet), Treasures.Fan),
            ["书_文才"] = Books.Scroll(Blue) + Put(Books.WritingBrush, 34, 10, 0.72f, 30),
            ["书_武艺"] = Books.Scroll(Red) + Put(Arms.Sword, 16, 10, 0.8f, 45),
        });
    }

    static Motif Steed(Coat coat, Color cloth) => Put(new Horse(coat, Gait.Prancing) { Trappings = cloth }.Paint, 0, 84, 0.88f);

    static Dictionary<string, Motif> Tinted() => new()
    {
        ["剑"] = Aslant(Arms.Sword), ["刀"] = Aslant(Arms.Sabre), ["大刀"] = Aslant(Arms.Glaive), ["矛"] = Aslant(Arms.Spear),
        ["戟"] = Aslant(Arms.Halberd), ["斧"] = Aslant(Arms.Axe), ["锤"] = Aslant(Arms.Mace), ["弓"] = Arms.Archery, ["铠甲"] = Arms.Cuirass,
        ["双剑"] = Crossed(Arms.Sword, Arms.Sword), ["双戟"] = Crossed(Arms.Halberd, Arms.Halberd),
        ["弯刀"] = Put(Arms.Crescent, 4, 10, 0.88f, 56), ["三尖刀"] = Aslant(Arms.Trident),
        ["蛇矛"] = Aslant(Arms.SerpentSpear), ["铁拳"] = Aslant(Arms.IronFist),
        ["竹简"] = Books.Slips(Straw), ["帛书"] = Books.Scroll(Mist),
        ["琴"] = Aslant(Instruments.Zither), ["笛"] = Aslant(Instruments.Flute), ["埙"] = Instruments.Ocarina, ["鼓"] = Instruments.Drum,
        ["双管"] = Aslant(Put(Instruments.Flute, 14, 0) + Put(Instruments.Flute, -14, 0)),
        ["编钟"] = Instruments.Bell, ["箜篌"] = Instruments.Harp,
        ["酒坛"] = Vessels.WineJar, ["酒樽"] = Vessels.Goblet, ["葫芦"] = Vessels.Gourd, ["丹药"] = Vessels.Elixir, ["药草"] = Nature.Herb,
        ["汤药"] = Vessels.Draught, ["药包"] = Vessels.Packet, ["瓷罐"] = Vessels.Pot,
        ["鼎"] = Vessels.Cauldron, ["香炉"] = Vessels.Censer, ["灯"] = Vessels.Lamp,
        ["耳杯"] = Vessels.EarCup, ["碗"] = Vessels.GlassBowl,
        ["玉璧"] = Treasures.Disc, ["印"] = Treasures.Seal(Jade.Pale(0.3f)), ["铜镜"] = Treasures.Mirror, ["珠"] = Treasures.Pearl,
        ["铜雀"] = Treasures.BronzeBird, ["珊瑚"] = Treasures.Coral, ["带钩"] = Aslant(Treasures.BeltHook), ["金兽"] = Treasures.Tally,
    };
}
