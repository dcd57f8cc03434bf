namespace Fenggu.Game;

/// <summary>Fights the siege of the player's home city and removes it; then the year end goes on with `next`.</summary>
public delegate void PlayerSiegeHook(M_S_Battle siege, Action next);

public sealed partial class GameController
{
    /// <summary>Records a siege with both sides as they stand now. The attackers lose morale on the march.</summary>
    public static void CreateMSBattle(M_S_City attacker, M_S_City defender)
    {
        if (Sieges.Between(attacker, defender) != null) return;
        var siege = M_S_Battle.NewEntity();
        siege.f_name = ID.create();
        siege.f_attack_city = attacker;
        siege.f_attack_shiqi = Sieges.MoraleOnArrival(attacker, defender);
        siege.f_attack_wujiang = attacker.GetWuJiangs();
        siege.f_attack_shibing = attacker.Soldiers();
        siege.f_defence_city = defender;
        siege.f_defen_shiqi = defender.f_shiqi;
        siege.f_defen_wujiang = defender.GetWuJiangs();
        siege.f_defen_shibing = defender.Soldiers();
        siege.f_defen_naijiu = defender.f_naijiu;
    }

    [Step<YearEnd>(YearEnd.Exemptions)]
    static void ClearExemptions()
    {
        foreach (var city in M_S_City.All) city.f_ismianzhan = false;
    }

    [Step<YearEnd>(YearEnd.PlayerSiege)]
    static void FightPlayerSiege(Action next)
    {
        if (Sieges.OfPlayer() is { } siege) Hooks.Top<PlayerSiegeHook>()!(siege, next);
        else next();
    }

    [Hook<PlayerSiegeHook>]
    public static void ResolveWithoutPlayer(M_S_Battle siege, Action next)
    {
        GameAutoBattle.JiSuan(siege);
        siege.Delete();
        next();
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
