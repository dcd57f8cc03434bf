namespace Fenggu.Game;

/// <summary>角色: the roles from which a life begins: unlocking one, and what it gives the player.</summary>
public static class Roles
{
    /// <summary>Pays for a role with banked points, for good, and tells the player how it went.</summary>
    public static bool Unlock(M_G_ZhuJue role)
    {
        // The stored list is rewritten from the marks, which a clear has wiped since they were last read.
        DB.LoadJueSe();
        if (role.f_isunlock) return true;
        if (!Talents.CanAfford(role.f_cost)) return false;
        role.f_isunlock = true;
        DB.SaveJueSe();
        Talents.Points -= role.f_cost;
        GameResult.Say("角色解锁", ResultType.GOOD);
        return true;
    }

    /// <summary>The least and greatest value of each ability, and the formations known.</summary>
    public static M_G_ZhuJueNengLi Ranges(M_G_ZhuJue role) =>
        M_G_ZhuJueNengLi.FindEntity(ranges => ranges.f_juese == role) ?? throw new InvalidDataException($"{role} has no ability ranges");

    /// <summary>Rolls the five ratings of the chosen role into the choices, talents included.</summary>
    public static void RollRatings(StartGameInfo info)
    {
        Talents.Restore();
        var ranges = Ranges(info.jueSe!);
        int Roll(MissionAttr rating) =>
            InitJuBen2.GetAttributeValue(ranges.Get<List<int>>(rating.RatingColumn())) + Talents.RatingBonus(rating);

        info.junshi = Roll(MissionAttr.军事);
        info.neizheng = Roll(MissionAttr.内政);
        info.moulue = Roll(MissionAttr.谋略);
        info.wencai = Roll(MissionAttr.文才);
        info.wuyi = Roll(MissionAttr.武艺);
    }

    /// <summary>The faction that a scenario proposes.</summary>
    public static M_JB_ShiLi? DefaultFaction(M_JB_JuBen scenario) =>
        M_JB_ShiLi.FindEntity(faction => faction.f_juben == scenario.f_name && faction.f_is_default);
}
