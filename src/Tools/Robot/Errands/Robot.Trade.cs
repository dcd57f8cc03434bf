namespace Fenggu.Tools;

// Errands to the counters, the grain market and the faction's storehouse. What the robot can't afford, it only looks at.
sealed partial class Robot
{
    [Errand]
    void BuyWares() => CallOn("商人", Through<BuyWindow>(StrikeDeal), () => TownChoice("购买"));

    [Errand]
    void BuyMedicine() => CallOn("医师", Through<BuyWindow>(StrikeDeal), () => TownChoice("买药"));

    [Errand]
    void SellWares() => CallOn("商人", Through<SellWindow>(StrikeDeal), () => TownChoice("出售"));

    [Errand]
    void ForgeInTown() => CallOn("工匠", Through<DuanZaoIIWindow>(StrikeDeal), () => TownChoice("锻造武器"));

    [Errand]
    void TradeGrain()
    {
        if (dice.Range(0, 2) == 0) CallOn("米商", Through<MaiRuLiangShiWindow>(TakeSome), () => TownChoice("买入粮食"));
        else CallOn("米商", Through<MaiChuLiangShiWindow>(TakeSome), () => TownChoice("卖出粮食"));
    }

    [Errand]
    void DrawOnStorehouse() => CallOn("主记", Through<DuiHuanWuZiWindow>(() =>
    {
        if (Any<DuiHuanOption>() is not { } offer) return;
        Hand.Click(offer);
        Study();
        TakeSome();
    }), () => TownChoice("兑换物资"));

    void StrikeDeal()
    {
        if (Any<ShangPinOption>(row => row.IsAffordable) is not { } ware) return;
        Hand.Click(ware);
        Hand.Press(Key.Enter);
        Study();
        if (GameWindow.Top is CounterWindow) throw new FaultFound($"no way on: 「{ware.Caption}」 is within reach and can't be had");
    }

    void TakeSome()
    {
        for (var steps = dice.Range(1, 6); steps > 0; steps--) Hand.Press(Key.Right);
        Hand.Press(Key.Enter);
    }
}
