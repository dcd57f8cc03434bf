namespace Fenggu.Game;

/// <summary>辎重: the gold, grain and soldiers that a faction carries from the cities it gives up to its new seat.</summary>
sealed class Baggage
{
    const float Carried = 0.8f, LeftBehind = 0.2f;

    int gold, grain, soldiers;

    /// <summary>The city loses its owner, and keeps this share of its stores and its garrison.</summary>
    public static void Abandon(M_S_City city, float share)
    {
        city.f_shili = "";
        city.f_taishou = "";
        city.f_zijin = Mathf.RoundToInt(city.f_zijin * share);
        city.f_liangcao = Mathf.RoundToInt(city.f_liangcao * share);
        foreach (var unit in city.GetBuQus())
        {
            unit.f_qty = Mathf.RoundToInt(unit.f_qty * share);
            unit.f_maxqty = Mathf.RoundToInt(unit.f_maxqty * share);
        }
    }

    public void Load(M_S_City city)
    {
        gold += Mathf.RoundToInt(city.f_zijin * Carried);
        grain += Mathf.RoundToInt(city.f_liangcao * Carried);
        soldiers += city.GetBuQus().Sum(unit => Mathf.RoundToInt(unit.f_qty * Carried));
        Abandon(city, LeftBehind);
    }

    public void Unload(M_S_City seat)
    {
        seat.f_zijin += gold;
        seat.f_liangcao += grain;
        new Garrison(seat).Recruit(soldiers);
    }
}
