namespace Fenggu.Game;

// Brackets, numerals, compass words and the marks of rarity in conversations.
public static partial class ExtensionMethods
{
    const string Numerals = "零一二三四五六七八九十";
    const string Compass = "东北西南";

    public static MyString GetMyString(this string text) => new(text);

    public static string BanKuoHao(this string text) => $"「{text}」";

    /// <param name="color">Six hexadecimal digits, without "#".</param>
    public static string BanKuoHao(this string text, string color) => $"「<color=#{color}>{text}</color>」";

    /// <summary>The numeral of 0 to 10; "十" for all above.</summary>
    public static string GetChnNumber(this int number) => Numerals[Math.Min(number, 10)].ToString();

    /// <summary>The numeral of 0 to 20; digits above.</summary>
    public static string ChnNumber(this int number) => number switch
    {
        <= 10 => number.GetChnNumber(),
        < 20 => "十" + (number - 10).GetChnNumber(),
        20 => "二十",
        _ => number.ToString(),
    };

    /// <summary>Empty texts at the front leave no separator behind.</summary>
    public static string Join(this IEnumerable<string> texts, string separator) =>
        string.Join(separator, texts.SkipWhile(text => text == ""));

    /// <summary>方位: in which of the four directions the target lies from the city; y grows northwards.</summary>
    public static string GetFangWei(this Vector2 target, Vector2 city)
    {
        var angle = target.angle_360(city);
        if (angle < 0) angle += 360;
        var quarter = Math.Min(Mathf.FloorToInt(angle / 90), 3);
        var inSecondHalf = Mathf.RoundToInt(angle) % 90 > 45;
        return Compass[(inSecondHalf ? quarter + 1 : quarter) % 4].ToString();
    }

    /// <summary>The direction of the first point as seen from the second, in degrees above -180 and up to 180.</summary>
    public static float angle_360(this Vector2 from, Vector2 to) =>
        (float)double.RadiansToDegrees(Math.Atan2(from.Y - to.Y, from.X - to.X));

    public static string GetDialogueText(this string text, Rare rare)
    {
        var mark = rare is >= Rare.下品 and < Rare.逸品 ? 7 + (int)rare : 11;
        return $"[em{mark}]{text}[/em{mark}]";
    }

    public static string GetDialogueText(this M_G_BaoWu kind) => kind.f_showname.GetDialogueText(kind.f_rare);

    public static string GetDialogueText(this M_S_BaoWu item) => item.f_showname.GetDialogueText(item.f_baowu!.f_rare);

    public static string GetDialogueText(this M_S_ShengChanTuZhi blueprint) => blueprint.f_showname.GetDialogueText(blueprint.f_rare);

    /// <summary>The word for the player's standing in a city, and its colour on a dark ground.</summary>
    public static (string Text, Color Color) GuanXiText(this M_S_City city) => city.f_guanxi switch
    {
        >= 100 => ("尊崇", Color.Bytes(255, 196, 19)),
        >= 67 => ("爱戴", Color.Bytes(105, 240, 101)),
        >= 34 => ("友好", Color.Bytes(146, 227, 255)),
        _ => ("陌生", Color.Bytes(200, 200, 200)),
    };

    public static void SetCityGuanXiText(this M_S_City city, Text label) => (label.Value, label.Color) = city.GuanXiText();
}
