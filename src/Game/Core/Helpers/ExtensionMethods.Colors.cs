namespace Fenggu.Game;

// The same colours for the same things on every screen.
public static partial class ExtensionMethods
{
    public static Color LightColor(this Rare rare) => Tints.Light(rare);

    public static Color DarkColor(this Rare rare) => Tints.Dark(rare);

    /// <summary>For letters on paper: ink for the lowest grade, whose grey would say that the thing can't be had.</summary>
    public static Color NameColor(this Rare rare) => rare == Rare.下品 ? Theme.Ink : rare.DarkColor();

    public static Color NameColor(this WuJiang_Rare rank) => ((Rare)rank).NameColor();

    public static Color LightColor(this WuJiang_Rare rank) => Tints.Light(rank);

    public static Color DarkColor(this WuJiang_Rare rank) => ((Rare)rank).DarkColor();

    /// <summary>"#RRGGBB".</summary>
    public static string GetString16(this Color color) => color.Hex;

    public static string DarkRareColorText(this string text, Rare rare) => $"<color={rare.DarkColor().Hex}>{text}</color>";

    public static string LightRareColorText(this string text, Rare rare) => $"<color={rare.LightColor().Hex}>{text}</color>";

    public static Color GetColor(this Difficult difficulty) => Tints.Of(difficulty);

    public static Color GetColor(this MissionDifficult difficulty) => Tints.Of(difficulty);

    public static Color GetColor(this M_G_MaType breed) => ((BaoWuColor)breed.f_color).GetMaColor();

    public static Color GetMaColor(this BaoWuColor color) => Tints.Coat(color);

    public static Color IconColor(this M_G_BaoWu kind) => Tints.Icon(kind);

    public static Color IconColor(this M_S_BaoWu item) => item.f_baowu.IconColor();
}
