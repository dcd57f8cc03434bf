namespace Fenggu.Game;

/// <summary>Hook: the player's duel (武艺) or debate (文才) with the gate guard. It answers with the result and the stamina lost.</summary>
public delegate void GateContestHook(MissionAttr art, M_S_WuJiang guard, Action<FightResult, int> then);

/// <summary>Settles the contest at a gate by one roll, until it is fought out.</summary>
static class GateContest
{
    const int EvenChance = 50, ChancePerPoint = 2, LeastChance = 5, MostChance = 95;
    const int WinnersLoss = 40, LosersLoss = 60;

    [Hook<GateContestHook>]
    static void Roll(MissionAttr art, M_S_WuJiang guard, Action<FightResult, int> then)
    {
        var lead = ZhuJue.I.Rating(art) - guard.Rating(art);
        var hasWon = RandomA.Percent(Math.Clamp(EvenChance + ChancePerPoint * lead, LeastChance, MostChance));
        var contest = art == MissionAttr.武艺 ? "单挑" : "舌战";
        if (hasWon) GameResult.Say($"{contest}获胜，门卫让开了道路", ResultType.GOOD);
        else GameResult.Say($"{contest}落败，被挡在了城外", ResultType.BAD);
        then(hasWon ? FightResult.Win : FightResult.Lost, hasWon ? WinnersLoss : LosersLoss);
    }
}
