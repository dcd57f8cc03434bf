namespace Fenggu.Game;

/// <summary>The marks of rarity in conversations, and the word for a city's regard.</summary>
public static class Wording
{
    public static string MarkRarity(string text, Rare rare)
    {
        var mark = rare is >= Rare.下品 and < Rare.逸品 ? 7 + (int)rare : 11;
        return $"[em{mark}]{text}[/em{mark}]";
    }

    /// <summary>The word for the player's standing in a city, and its colour on a dark ground.</summary>
    public static (string Text, Color Color) GuanXiText(this M_S_City city) => GuanXiText(city.f_guanxi);

    public static (string Text, Color Color) GuanXiText(int standing) => standing switch
    {
        >= TradeStanding.HonouredFrom => ("尊崇", Color.Bytes(255, 196, 19)),
        >= TradeStanding.TrustedFrom => ("爱戴", Color.Bytes(105, 240, 101)),
        >= TradeStanding.KnownFrom => ("友好", Color.Bytes(146, 227, 255)),
        _ => ("陌生", Color.Bytes(200, 200, 200)),
    };
}
