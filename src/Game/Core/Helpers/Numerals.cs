namespace Fenggu.Game;

/// <summary>Small numbers in Chinese.</summary>
public static class Numerals
{
    const string Digits = "零一二三四五六七八九十";

    /// <summary>The numeral of 0 to 10; "十" for all above.</summary>
    public static string UpToTen(int number) => Digits[Math.Min(number, 10)].ToString();

    /// <summary>The numeral of 0 to 20; digits above.</summary>
    public static string UpToTwenty(int number) => number switch
    {
        <= 10 => UpToTen(number),
        < 20 => "十" + UpToTen(number - 10),
        20 => "二十",
        _ => number.ToString(),
    };
}
