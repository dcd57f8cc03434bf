namespace Fenggu.Game;

/// <summary>Ready soldiers of a unit move up into the player's unit of a next type, for money, wood and iron ore.</summary>
public sealed record TroopUpgrade(M_S_BuQu Unit, M_G_BingZhong Target, int Soldiers)
{
    public List<BuildCost> Costs => [.. Prices(Target).Select(price => new BuildCost(price.Name, Mathf.RoundToInt(price.Each * Soldiers)))];

    /// <summary>What one soldier takes to become of this type.</summary>
    public static IEnumerable<(string Name, float Each)> Prices(M_G_BingZhong type) => new (string Name, float Each)[]
    {
        (BuildCost.Money, type.f_up_qian), (CangKu.MuCai, type.f_up_mucai), (CangKu.TieKuang, type.f_up_tiekuang),
    }.Where(price => price.Each > 0);

    public static bool IsOpenTo(M_S_BuQu unit, M_G_BingZhong target) => IsDue(unit) && unit.f_bingzhong.Successors.Contains(target);

    public static bool IsDue(M_S_BuQu unit) => Troops.Ready(unit) > 0 && unit.f_bingzhong.Successors.Count > 0;

    public static int Affordable(M_S_BuQu unit, M_G_BingZhong target) =>
        Prices(target).Select(price => Mathf.FloorToInt(new BuildCost(price.Name, 0).Owned / price.Each)).Append(Troops.Ready(unit))
            .Min();

    public static List<BuildCost> Total(IEnumerable<TroopUpgrade> upgrades) =>
        [.. upgrades.SelectMany(upgrade => upgrade.Costs)
            .GroupBy(cost => cost.Name, (name, costs) => new BuildCost(name, costs.Sum(cost => cost.Needed)))];

    /// <summary>All of them or, where something is short, none; the player is told either way.</summary>
    public static bool Carry(List<TroopUpgrade> upgrades)
    {
        var costs = Total(upgrades);
        GameResult.Begin();
        foreach (var lack in costs.Where(cost => cost.IsShort)) GameResult.Append(lack.ShownName + "不足", ResultType.BAD);
        if (costs.Exists(cost => cost.IsShort)) return false;
        costs.ForEach(cost => cost.Pay());
        upgrades.ForEach(upgrade => upgrade.Move());
        SE.OK1.Play();
        DB.Save();
        return true;
    }

    void Move()
    {
        GameResult.Append($"{Soldiers}名{Unit.f_bingzhong.f_showname}已升级为{Target.f_showname.BanKuoHao()}", ResultType.GOOD);
        ZhuJue.I.Enlist(Target, Soldiers);
        Unit.f_upgradenumbers -= Soldiers;
        TrainingGround.Discharge(Unit, Soldiers);
    }
}
