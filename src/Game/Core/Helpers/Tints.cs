namespace Fenggu.Game;

/// <summary>The colours that stand for rarities, ranks, difficulties, coats and dyes.</summary>
public static class Tints
{
    public static Color Light(Rare rare) => rare switch
    {
        Rare.凡品 => Color.Bytes(127, 181, 123),
        Rare.上品 => Color.Bytes(156, 199, 233),
        Rare.珍品 => Color.Bytes(185, 143, 229),
        Rare.逸品 => Color.Bytes(230, 192, 78),
        _ => Color.White,
    };

    public static Color Dark(Rare rare) => rare switch
    {
        Rare.凡品 => Color.Bytes(8, 116, 0),
        Rare.上品 => Color.Bytes(0, 92, 164),
        Rare.珍品 => Color.Bytes(91, 1, 186),
        Rare.逸品 => Color.Bytes(135, 104, 10),
        _ => Color.Bytes(128, 128, 128),
    };

    public static Color Light(WuJiang_Rare rank) =>
        rank is >= WuJiang_Rare.丙 and <= WuJiang_Rare.绝 ? Light((Rare)rank) : Color.Bytes(200, 200, 200);

    /// <summary>Black or white, whichever can be read on this ground.</summary>
    public static Color Lettering(this Color ground) => ground.Luminance > 0.5f ? Color.Black : Color.White;

    public static Color Of(Difficult difficulty) => difficulty switch
    {
        Difficult.困难 => Color.Bytes(82, 4, 0),
        Difficult.简单 => Color.Bytes(1, 82, 0),
        _ => Color.Black,
    };

    public static Color Of(MissionDifficult difficulty) => difficulty switch
    {
        MissionDifficult.力有不逮 => Color.Bytes(203, 46, 42),
        MissionDifficult.勉为其难 => Color.Bytes(162, 15, 242),
        MissionDifficult.力所能及 => Color.Bytes(30, 91, 190),
        _ => Color.Bytes(58, 121, 49),
    };

    /// <summary>The coat of a horse.</summary>
    public static Color Coat(BaoWuColor color) => color switch
    {
        BaoWuColor.黄 => Color.Bytes(234, 192, 143),
        BaoWuColor.白 => Color.Bytes(225, 225, 225),
        BaoWuColor.黑 => Color.Bytes(100, 100, 100),
        BaoWuColor.红 => Color.Bytes(185, 5, 8),
        _ => Color.Bytes(165, 83, 58),
    };

    /// <summary>The tint of an item's icon. Horses are painted in their coats and stay untinted.</summary>
    public static Color Icon(M_G_BaoWu kind) =>
        (kind.f_itemtype == ItemType.骏马 ? Color.White : IconTint(kind.f_color)).WithAlpha(215 / 255f);

    static Color IconTint(BaoWuColor color) => color switch
    {
        BaoWuColor.棕 => Color.Bytes(176, 128, 113),
        BaoWuColor.黄 => Color.Bytes(255, 242, 4),
        BaoWuColor.黑 => Color.Bytes(162, 162, 162),
        BaoWuColor.红 => Color.Bytes(246, 110, 110),
        BaoWuColor.绿 => Color.Bytes(107, 243, 114),
        BaoWuColor.蓝 => Color.Bytes(148, 215, 225),
        BaoWuColor.紫 => Color.Bytes(220, 146, 255),
        _ => Color.White,
    };
}
