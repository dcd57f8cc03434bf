namespace Fenggu.Game;

/// <summary>What a battle leaves in one army's units: losses, experience, the return of lent soldiers, upgrades.</summary>
/// <param name="wasPlayed">Only a battle fought on the grid earns the experience bonuses of policies and of the player's skill.</param>
sealed class UnitSettlement(List<M_S_BuQu> units, bool wasPlayed)
{
    readonly List<M_S_BuQu> returnedTo = [];

    public void Run(int dead, int kills, int morale, bool deleteLent)
    {
        ShareLosses(dead, morale);
        ShareExperience(kills);
        foreach (var unit in Enumerable.Reverse(units))
        {
            if (unit.f_istemp) Return(unit, deleteLent);
            else if (unit.f_wujiang is { } leader && !leader.IsPlayer()) Upgrade(unit);
        }
        foreach (var unit in returnedTo) unit.f_maxqty = unit.f_qty;
        foreach (var unit in returnedTo)
        {
            Troops.SetExperience(unit, unit.f_exp);
            Upgrade(unit);
        }
    }

    void ShareLosses(int dead, int morale)
    {
        var weights = Math.Max(1, units.Sum(unit => unit.DeadBiLi()));
        foreach (var unit in units.Where(unit => unit.f_istemp || unit.f_wujiang != null))
        {
            var lost = Mathf.RoundToInt((float)dead * unit.DeadBiLi() / weights * RandomA.Range(0.4f, 0.6f));
            unit.f_qty = Math.Max(1, unit.f_qty - lost);
            unit.f_upgradenumbers = Math.Min(unit.f_upgradenumbers, unit.f_qty);
            unit.f_wujiang?.f_shiqi = morale;
        }
    }

    void ShareExperience(int kills)
    {
        var learning = units.FindAll(unit => (unit.f_city != null || unit.f_wujiang != null) && Troops.Learners(unit) > 0);
        var learners = learning.Sum(Troops.Learners);
        foreach (var unit in learning)
        {
            var experience = Mathf.RoundToInt((float)kills * Troops.Learners(unit) / learners) + unit.f_exp;
            Troops.SetExperience(unit, wasPlayed ? Troops.WithPlayersCare(unit, experience) : experience);
        }
    }

    void Return(M_S_BuQu lent, bool delete)
    {
        if (lent.f_city is { } city)
        {
            var home = Garrison.UnitOf(city, lent.f_bingzhong);
            home.f_qty += lent.f_qty;
            home.f_exp += wasPlayed ? Mathf.RoundToInt(ZhengCe.ZhanDouJingYanPercent(city.f_name, lent) * lent.f_exp) : lent.f_exp;
            home.f_upgradenumbers = Math.Min(home.f_qty, home.f_upgradenumbers + lent.f_upgradenumbers);
            if (!returnedTo.Contains(home)) returnedTo.Add(home);
        }
        if (delete) lent.Delete();
    }

    void Upgrade(M_S_BuQu unit)
    {
        if (unit.f_upgradenumbers < 1) return;
        Troops.Upgrade(unit);
        if ((wasPlayed ? unit.f_maxqty : unit.f_qty) < 1) unit.Delete();
    }
}
