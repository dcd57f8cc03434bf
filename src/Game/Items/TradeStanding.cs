namespace Fenggu.Game;

/// <summary>How a city's traders treat the player: the four bands of his relation with the city (关系).</summary>
/// <param name="SellFactor">The share of an item's base price that he gets for it.</param>
/// <param name="BuyFactor">What he pays, as a multiple of the base price or the craftsman's fee.</param>
/// <param name="TopGrade">The best goods that he is shown.</param>
/// <param name="Medicines">How many goods a physician stocks, both ends included.</param>
/// <param name="Wares">How many famous goods a merchant stocks, both ends included.</param>
public sealed record TradeStanding(float SellFactor, float BuyFactor, Rare TopGrade, (int Min, int Max) Medicines, (int Min, int Max) Wares)
{
    /// <summary>The relation from which a city calls the player 友好, 爱戴 and 尊崇.</summary>
    public const int KnownFrom = 34, TrustedFrom = 67, HonouredFrom = 100;

    static readonly TradeStanding Stranger = new(0.2f, 1.6f, Rare.凡品, (1, 3), (2, 3));
    static readonly TradeStanding Known = new(0.25f, 1.4f, Rare.上品, (2, 3), (3, 4));
    static readonly TradeStanding Trusted = new(0.3f, 1.2f, Rare.珍品, (3, 4), (4, 5));
    static readonly TradeStanding Honoured = new(0.35f, 1f, Rare.逸品, (3, 5), (5, 7));

    /// <summary>From the worst to the best.</summary>
    public static IReadOnlyList<TradeStanding> All { get; } = [Stranger, Known, Trusted, Honoured];

    public static TradeStanding In(M_S_City city) => city.f_guanxi switch
    {
        >= HonouredFrom => Honoured,
        >= TrustedFrom => Trusted,
        >= KnownFrom => Known,
        _ => Stranger,
    };
}
