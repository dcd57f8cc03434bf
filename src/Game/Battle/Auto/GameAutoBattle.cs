namespace Fenggu.Game;

/// <summary>How an army strikes in an automatic battle.</summary>
public enum AttackType { 近战, 弓箭, 待命 }

/// <summary>Resolves the sieges that the player does not fight: at most 16 rounds, in which every army strikes a random enemy.</summary>
public static partial class GameAutoBattle
{
    const int MostRounds = 16;

    /// <summary>计算: fights the siege out and writes its outcome into the world.</summary>
    public static void JiSuan(M_S_Battle battle)
    {
        var from = battle.f_attack_city!;
        var city = battle.f_defence_city!;
        var ground = new BattleGround(GroundOf(battle));
        var attackers = Attackers(battle, ground);
        var defenders = Defenders(battle, ground);
        var rounds = 0;
        var prosperityLost = 0f;
        var peopleLost = 0;
        bool IsRepelled() => rounds >= MostRounds || !attackers.Exists(army => army.IsAlive);
        do
        {
            rounds++;
            FightRound([.. attackers, .. defenders]);
            prosperityLost += Conquest.RollProsperityLoss();
            peopleLost += Conquest.RollPeopleLoss();
        } while (!IsRepelled() && defenders[0].naijiu > 0);

        var held = IsRepelled();
        from.f_shiqi = SettleSide(attackers, battle.f_attack_shiqi, capped: true);
        if (!held) Conquest.Capture(city, from);
        city.f_shiqi = SettleSide(defenders, battle.f_defen_shiqi, capped: held);
        var prosperity = Mathf.CeilToInt(prosperityLost * ZhengCe.FanRongDownPercent(city.f_name));
        Conquest.Ravage(city, GetShengYuNaiJiu(city, defenders), prosperity, peopleLost);
        if (held) ReportRepulse(from, city);
    }

    /// <summary>A conquest is reported to everybody, a repulse only to a governor or ruler who has one of the two cities.</summary>
    static void ReportRepulse(M_S_City from, M_S_City city)
    {
        if (!ZhuJue.I.IsGovernorOrRuler() || !Domain.Cities().Exists(own => own == from || own == city)) return;
        var owner = city.HasOwner() ? $"[em2]{city.f_shili.ShiLiShowName()}[/em2]治下的" : "";
        WarReports.Add($"[em2]{from.f_shili.ShiLiShowName()}[/em2]自{from.ShowName()}出兵，攻打{owner}[em2]{city.ShowName()}[/em2]，未能攻下。");
    }

    /// <summary>剩余耐久: the durability a city keeps, by what is left of its main and its secondary wall.</summary>
    public static int GetShengYuNaiJiu(M_S_City city, List<Army> defenders) =>
        Conquest.WallsLeft(city, defenders.Take(2).Sum(army => army.naijiu), defenders.Take(2).Sum(army => army.maxnaijiu));

    /// <summary>A city is attacked over the ground of the last road of the march.</summary>
    static BattleGroundType GroundOf(M_S_Battle battle) =>
        battle.f_attack_city!.RouteTo(battle.f_defence_city!)?.f_path.LastOrDefault()?.f_battleground ?? BattleGroundType.平原;

    static List<Army> Attackers(M_S_Battle battle, BattleGround ground) =>
        CreateArmies(battle.f_attack_wujiang, battle.f_attack_shibing, battle.f_attack_shiqi, battle.f_attack_city!, ground, true, 0);

    static List<Army> Defenders(M_S_Battle battle, BattleGround ground) => CreateArmies(
        battle.f_defen_wujiang, battle.f_defen_shibing, battle.f_defen_shiqi, battle.f_defence_city!, ground, false, battle.f_defen_naijiu);

    static void FightRound(List<Army> armies)
    {
        var order = armies.FindAll(army => army.IsAlive).RandomSequence();
        foreach (var army in order.Where(army => army.bingli > 0))
            if (RandomA.Pick(order.FindAll(other => other.IsAlive && other.isattacker != army.isattacker)) is { } target)
                MakeAttack(army, target);
    }

    /// <returns>The morale of the side's city.</returns>
    static int SettleSide(List<Army> armies, int moraleAtStart, bool capped)
    {
        foreach (var army in armies) army.BattleFinish();
        return Conquest.Morale(armies.ConvertAll(army => (army.bingli, Mathf.RoundToInt((army.shiqi + moraleAtStart) * 0.5f))), capped);
    }
}
