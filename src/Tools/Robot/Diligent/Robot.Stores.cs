namespace Fenggu.Tools;

// How the diligent robot keeps its cities paid and fed: out of each other's stores, and else at the grain dealer's.
sealed partial class Robot
{
    const int Broke = 10000;

    /// <summary>What the granary will hold after a year of war; below 0 the garrison starves.</summary>
    static int GrainLeft(M_S_City city) => city.f_liangcao + city.LiangCaoIn() - city.LiangCaoOut() * 5 / 4;

    void ProvideStores()
    {
        if (!Governs) return;
        var home = Domain.Home;
        if (home.f_zijin < FundsForAYear && Domain.Cities().Elsewhere().MaxBy(city => city.f_zijin) is { f_zijin: > Broke } richest)
            Ship("资金", richest, home, share: 0.75f);
        foreach (var hungry in Domain.Governed().Where(city => GrainLeft(city) < 0))
            if (Domain.Cities().MaxBy(Surplus) is { } granary && Surplus(granary) > 0)
                Ship("粮草", granary, hungry, (float)Math.Min(Surplus(granary), -2 * GrainLeft(hungry)) / granary.f_liangcao);
        if (home.f_zijin < Broke && home.f_liangcao > 0)
            Deal<MaiChuLiangShiWindow>("卖出粮食", new(home, home, IsPurchase: false), Math.Max(Surplus(home), home.f_liangcao / 2));
        else if (GrainLeft(home) < 0 && home.f_zijin > FundsForAYear)
            Deal<MaiRuLiangShiWindow>("买入粮食", new(home, home, IsPurchase: true), Math.Min(-GrainLeft(home), home.f_zijin - Broke));
    }

    static int Surplus(M_S_City city) => Math.Min(city.f_liangcao, GrainLeft(city));

    void Ship(string goods, M_S_City from, M_S_City to, float share)
    {
        if (!OpenOrder("物资") || !TryClick(() => Row(from))) return;
        Slide(1 - share, goods);
        TryClick(() => Row(to));
        Study();
        foreach (var fill in Hand.Offers.FindAll(offer => offer.Caption == "全部调入")) Hand.Click(fill);
        TryClick(Yes);
    }

    void Deal<TWindow>(string choice, GrainDeal deal, int grain)
    {
        if (deal.Most == 0 || !MakeFor(deal.Market)) return;
        CallOn("米商", Through<TWindow>(() =>
        {
            Slide((float)grain / deal.Most);
            Hand.Press(Key.Enter);
        }), () => TownChoice(choice));
    }
}
