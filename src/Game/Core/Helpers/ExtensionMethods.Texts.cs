namespace Fenggu.Game;

// Brackets, numerals, compass words and the marks of rarity in conversations.
public static partial class ExtensionMethods
{
    public static MyString GetMyString(this string text) => new(text);

    public static string BanKuoHao(this string text) => $"「{text}」";

    /// <param name="color">Six hexadecimal digits, without "#".</param>
    public static string BanKuoHao(this string text, string color) => $"「<color=#{color}>{text}</color>」";

    public static string GetChnNumber(this int number) => Numerals.UpToTen(number);

    public static string ChnNumber(this int number) => Numerals.UpToTwenty(number);

    /// <summary>Empty texts at the front leave no separator behind.</summary>
    public static string Join(this IEnumerable<string> texts, string separator) =>
        string.Join(separator, texts.SkipWhile(text => text == ""));

    /// <summary>方位: in which of the four directions the target lies from the city; y grows northwards.</summary>
    public static string GetFangWei(this Vector2 target, Vector2 city) => Compass.Quarter(target, city);

    public static float angle_360(this Vector2 from, Vector2 to) => Compass.Angle(from, to);

    public static string GetDialogueText(this string text, Rare rare) => Wording.MarkRarity(text, rare);

    public static string GetDialogueText(this M_G_BaoWu kind) => kind.f_showname.GetDialogueText(kind.f_rare);

    public static string GetDialogueText(this M_S_BaoWu item) => item.f_showname.GetDialogueText(item.f_baowu.f_rare);

    public static string GetDialogueText(this M_S_ShengChanTuZhi blueprint) => blueprint.f_showname.GetDialogueText(blueprint.f_rare);

    public static void SetCityGuanXiText(this M_S_City city, Text label) => (label.Value, label.Color) = city.GuanXiText();
}
