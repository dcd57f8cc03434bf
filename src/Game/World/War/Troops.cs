namespace Fenggu.Game;

/// <summary>How troop units gain experience and move up to better troop types.</summary>
public static class Troops
{
    /// <summary>Adds soldiers together with the room for them.</summary>
    public static void Grow(this M_S_BuQu unit, int soldiers)
    {
        unit.f_qty += soldiers;
        unit.f_maxqty += soldiers;
    }

    /// <summary>New soldiers join the general's unit of their type, which is made where he has none.</summary>
    public static void Enlist(this M_S_WuJiang general, M_G_BingZhong type, int soldiers) =>
        (general.GetBuQus().Find(unit => unit.f_bingzhong == type) ?? M_S_BuQu.Create(general, type, 0)).Grow(soldiers);

    /// <summary>Splits a temporary unit off a city's unit, for one battle.</summary>
    public static M_S_BuQu Lend(M_S_BuQu cityUnit, int soldiers)
    {
        var lent = M_S_BuQu.Create(cityUnit.f_city!, cityUnit.f_bingzhong, soldiers);
        lent.f_istemp = true;
        cityUnit.f_qty -= soldiers;
        return lent;
    }

    /// <summary>After a siege that broke off: whoever is still lent goes back to his city, and its field is cleared.</summary>
    public static void RecallLent()
    {
        foreach (var lent in M_S_BuQu.FindEntities(unit => unit is { f_istemp: true, f_city: not null }))
        {
            Garrison.UnitOf(lent.f_city!, lent.f_bingzhong).f_qty += lent.f_qty;
            lent.Delete();
        }
        foreach (var army in M_S_Army.FindEntities(army => army.f_battle is { f_islishi: false }))
        {
            army.f_zhanchang?.Delete();
            army.Delete();
        }
    }

    /// <summary>The soldiers who have earned an upgrade and are there to take it: some may have deserted since.</summary>
    public static int Ready(M_S_BuQu unit) => Math.Min(unit.f_upgradenumbers, unit.f_qty);

    /// <summary>The soldiers who can still earn an upgrade.</summary>
    public static int Learners(M_S_BuQu unit) => unit.f_bingzhong.f_cost < 1 ? 0 : Math.Max(0, unit.f_qty - unit.f_upgradenumbers);

    /// <summary>Turns the unit's whole experience into soldiers ready to upgrade, and keeps the remainder.</summary>
    public static void SetExperience(M_S_BuQu unit, int experience)
    {
        var cost = unit.f_bingzhong.f_cost;
        if (cost < 1) return;
        unit.f_exp = experience % cost;
        unit.f_upgradenumbers += Math.Min(Learners(unit), experience / cost);
    }

    public static int WithPlayersCare(M_S_BuQu unit, int experience) =>
        unit.f_wujiang?.IsPlayer() == true ? TrainingGround.WithCare(experience) : experience;

    /// <summary>Moves the soldiers who are ready into the owner's unit of a next troop type.</summary>
    public static void Upgrade(M_S_BuQu unit)
    {
        var ready = Ready(unit);
        if (ready < 1 || NextUnit(unit) is not { } next) return;
        next.Grow(ready);
        unit.Grow(-ready);
        unit.f_upgradenumbers = 0;
    }

    static M_S_BuQu? NextUnit(M_S_BuQu unit)
    {
        var successors = unit.f_bingzhong.Successors;
        var owned = unit.f_wujiang?.GetBuQus() ?? unit.f_city?.GetBuQus();
        if (owned is null || successors.Count == 0) return null;
        return owned.Find(other => successors.Contains(other.f_bingzhong)) ?? (unit.f_wujiang is { } leader
            ? M_S_BuQu.Create(leader, RandomA.One(successors), 0)
            : M_S_BuQu.Create(unit.f_city!, RandomA.One(successors), 0));
    }
}
