namespace Fenggu.Game;

/// <summary>
/// Grain traded with the dealer of one city out of the granary and treasury of the player's own. All rounding favours the dealer.
/// </summary>
public sealed record GrainDeal(M_S_City Market, M_S_City Home, bool IsPurchase)
{
    const int Lot = 100;
    const float PurchaseShare = 0.7f;

    /// <summary>米价: grain for 100 gold.</summary>
    public int Rate { get; } = IsPurchase ? Mathf.RoundToInt(Market.f_mijia * PurchaseShare) : (int)Market.f_mijia;

    /// <summary>What the seller has, as far as the buyer can pay for it.</summary>
    public int Most
    {
        get
        {
            var (grain, gold) = IsPurchase ? (Market.f_mishang_liangshi, Home.f_zijin) : (Home.f_liangcao, Market.f_mishang_zijin);
            return (int)Math.Max(0, Math.Min(grain, (long)gold * Rate / Lot));
        }
    }

    /// <summary>What trading so much grain does to the home city's granary and treasury.</summary>
    public (int Grain, int Gold) Change(int grain)
    {
        var worth = grain == 0 ? 0 : (decimal)grain * Lot / Rate;
        return IsPurchase ? (grain, -(int)Math.Ceiling(worth)) : (-grain, (int)Math.Floor(worth));
    }

    public void Strike(int grain)
    {
        var change = Change(grain);
        Home.f_liangcao += change.Grain;
        Home.f_zijin += change.Gold;
        Market.f_mishang_liangshi -= change.Grain;
        Market.f_mishang_zijin -= change.Gold;
    }
}
