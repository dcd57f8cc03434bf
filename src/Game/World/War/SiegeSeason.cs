namespace Fenggu.Game;

/// <summary>Fights the siege of the player's home city in his place and removes it; then the year end goes on with `next`.</summary>
public delegate void PlayerSiegeHook(M_S_Battle siege, Action next);

/// <summary>At the year end the sieges are fought: the player's first, then all others by themselves.</summary>
public static class SiegeSeason
{
    public static void ResolveWithoutPlayer(M_S_Battle siege, Action next)
    {
        GameAutoBattle.JiSuan(siege);
        siege.Delete();
        next();
    }

    [Step<YearEnd>(YearEnd.Exemptions)]
    static void ClearExemptions()
    {
        foreach (var city in M_S_City.All) city.f_ismianzhan = false;
    }

    /// <summary>The year end waits until `SiegeView.Finish` lets it go on. Where nothing is shown, nobody can fight.</summary>
    [Step<YearEnd>(YearEnd.PlayerSiege)]
    static void FightPlayerSiege(Action next)
    {
        if (Sieges.OfPlayer() is not { } siege) next();
        else if (Hooks.Answer<PlayerSiegeHook>() is { } answer) answer(siege, next);
        else if (GameApp.HasStage) CallToArms(siege);
        else ResolveWithoutPlayer(siege, next);
    }

    static void CallToArms(M_S_Battle siege)
    {
        D_ZhanDouKaiShi call = ZhuJue.I.f_shenfen.isNormal() ? new(GameAutoBattle.CreateZhanChang(siege)) : new(siege);
        if (WarReports.IsAway) WarReports.MoveHome();
        GameDialogue.StartConversation(call);
        SiegeView.MoveTo(siege.f_defence_city!);
    }

    [Step<YearEnd>(YearEnd.OtherSieges)]
    static void ResolveOtherSieges()
    {
        foreach (var siege in M_S_Battle.All.ToList())
        {
            if (Sieges.IsOrdinary(siege) && !Sieges.TouchesPlayersHome(siege)) GameAutoBattle.JiSuan(siege);
            siege.Delete();
        }
    }
}
