namespace Fenggu.Game;

/// <summary>Reads the outcome of the player's siege from the army rows of its battlefield, and clears the field.</summary>
sealed class PlayedSiege(M_S_Battle siege, M_S_MapPoint field, bool won)
{
    readonly List<M_S_Army> rows = M_S_Army.By_zhanchang(field);
    readonly M_S_City attacker = siege.f_attack_city!, defender = siege.f_defence_city!;

    public MissionResultInfo Settle()
    {
        var fell = won == (attacker.f_shili == ZhuJue.I.f_shili);
        attacker.f_shiqi = SettleSide(attacking: true, capped: true);
        if (fell) Conquest.Capture(defender, attacker);
        defender.f_shiqi = SettleSide(attacking: false, capped: !fell);
        Ravage();
        var result = Reward();
        result.Desc += $"\n{Fate(fell)}";
        foreach (var row in rows) row.Delete();
        field.Delete();
        siege.Delete();
        return result;
    }

    /// <summary>The durability a city keeps, by the damage to the first two of its wall rows.</summary>
    public static int WallsLeft(M_S_City city, List<M_S_Army> walls) =>
        Conquest.WallsLeft(city, walls.Take(2).Sum(wall => wall.f_binngli - wall.f_dead), walls.Take(2).Sum(wall => wall.f_binngli));

    int SettleSide(bool attacking, bool capped)
    {
        var armies = rows.FindAll(row => row.f_isattacker == attacking && row.f_armytype != ArmyType.城);
        foreach (var army in armies) army.BattleFinish();
        return Conquest.Morale(armies.ConvertAll(army => (army.f_binngli, army.f_shiqi)), capped);
    }

    void Ravage()
    {
        var walls = rows.Where(row => row.f_armytype == ArmyType.城).OrderBy(wall => wall.f_showname != BattleGrid.MainCityName).ToList();
        var wallsLeft = walls.Count == 0 ? defender.f_naijiu : WallsLeft(defender, walls);
        var rounds = field.f_params_int.FirstOrDefault();
        var prosperity = Mathf.RoundToInt(Conquest.RollProsperityLoss() * rounds * ZhengCe.FanRongDownPercent(defender.f_name));
        Conquest.Ravage(defender, wallsLeft, prosperity, rounds * Conquest.RollPeopleLoss());
    }

    string Fate(bool fell)
    {
        var name = $"[em1]{defender.ShowName()}[/em1]";
        if (fell && defender.IsGovernedByPlayer()) return $"{name}易帜，自今日起归你治理。";
        return (won, fell) switch
        {
            (true, true) => $"{name}易帜，归入{defender.f_shili.ShiLiShowName()}的版图。",
            (true, false) => $"{name}守住了，来敌已退。",
            (false, true) => $"{name}失守，落入{defender.f_shili.ShiLiShowName()}之手。",
            _ => $"{name}未能攻下，大军退回{attacker.ShowName()}。",
        };
    }

    MissionResultInfo Reward()
    {
        var result = new MissionResultInfo(field.f_showname) { isFinish = true, state = MissionState.无, resultType = MissionResultType.其他 };
        var player = ZhuJue.I;
        var army = rows.Find(row => row.f_wujiang1 == player || row.f_wujiang2 == player || row.f_wujiang3 == player);
        result.Desc = won ? "战斗胜利。" : "战斗失败。";
        if (army is null) return result;
        result.JiBenGongXian = Mathf.RoundToInt(army.f_kill / 100f * 0.7f);
        result.PlusGongXian = won ? Mathf.RoundToInt(army.f_kill / 100f * 0.3f) : 0;
        result.TotalGongXian = result.JiBenGongXian + result.PlusGongXian;
        result.Desc = $"战斗{(won ? "胜利" : "失败")}，你在此战消灭了{army.f_kill.Colored(Ink.Subject)}敌军。";
        Contribution.Credit(result.TotalGongXian);
        return result;
    }
}
