namespace Fenggu.Game;

/// <summary>What units cost, learn and lose together.</summary>
public static class Retinue
{
    /// <summary>A unit's weight when an army's dead are shared out: raw troops fall first.</summary>
    public static int Exposure(M_S_BuQu unit) => unit.f_qty * (6 - unit.f_bingzhong.f_lv);

    /// <summary>What private troops cost in a year.</summary>
    public static (int Gold, int Grain) Upkeep(this List<M_S_BuQu> units) => (
        units.Sum(unit => Mathf.RoundToInt(unit.f_bingzhong.f_c_gold * unit.f_qty)),
        units.Sum(unit => Mathf.RoundToInt(unit.f_bingzhong.f_c_liangshi * unit.f_qty)));

    /// <summary>Shares experience among units by their soldiers who can still learn.</summary>
    public static void ShareExperience(List<M_S_BuQu> units, int exp, bool autoUpgrade)
    {
        var learners = units.Sum(Troops.Learners);
        foreach (var unit in units.Where(unit => Troops.Learners(unit) > 0))
        {
            var share = (float)exp * Troops.Learners(unit) / learners;
            Troops.SetExperience(unit, unit.f_city is { } city
                ? Mathf.RoundToInt(share * ZhengCe.JingYanPercent(city.f_name, unit)) + unit.f_exp
                : Troops.WithPlayersCare(unit, Mathf.RoundToInt(share) + unit.f_exp));
        }
        if (!autoUpgrade) return;
        foreach (var unit in Enumerable.Reverse(units).Where(unit => unit.f_upgradenumbers > 0))
        {
            Troops.Upgrade(unit);
            if (unit.f_qty < 1) unit.Delete();
        }
    }
}
