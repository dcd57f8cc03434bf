namespace Fenggu.Game;

/// <summary>
/// A piece of history with one fight in it. Any answer but its keyword refuses, and refusing counts as losing; a victory selects
/// the event's special results.
/// </summary>
public abstract class FightEvent(string name, string keyword, int winRow, int lossRow) : EventIICommon(name)
{
    public int WinRow => winRow;

    public int LossRow => lossRow;

    public override EventTerms Terms => new(keyword, [.. new[] { winRow, lossRow }.Distinct().Where(row => row != Ends)]);

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == keyword) Fight();
        else GoOn(lossRow);
    }

    protected abstract void Fight();

    protected void Conclude(bool isWon)
    {
        _Event.f_special_finish |= isWon;
        GoOn(isWon ? winRow : lossRow);
    }
}

/// <summary>The player meets one man. Both begin fresh, and it costs the player no stamina.</summary>
public abstract class ContestEvent(string name, string keyword, string opponent, int winRow, int lossRow)
    : FightEvent(name, keyword, winRow, lossRow)
{
    public string Opponent => opponent;

    public void battleBack(FightOutcome outcome) => Conclude(outcome.IsWon);

    /// <summary>Rests both sides, and hands the scene the opponent and the way back.</summary>
    protected void Meet(Action<M_S_WuJiang, Action<FightOutcome>> scene)
    {
        var origintili = ZhuJue.I.f_tili;
        var rival = M_S_WuJiang.Require(opponent);
        rival.f_tili = 100;
        ZhuJue.I.f_tili = 100;
        scene(rival, outcome =>
        {
            ZhuJue.f_tili = origintili;
            battleBack(outcome);
        });
    }
}

/// <summary>单挑 at a turning point of history.</summary>
public abstract class DuelEvent(string name, string opponent, int winRow, int lossRow) : ContestEvent(name, "是", opponent, winRow, lossRow)
{
    public void enterDanTiao() => Meet((rival, back) => SideTrip.Duel(ZhuJue.I, rival, isQieCuo: false, back));

    protected override void Fight() => enterDanTiao();
}

/// <summary>舌战 with a man who is about to make his mistake.</summary>
public abstract class DebateEvent(string name, string opponent, int winRow, int lossRow)
    : ContestEvent(name, "说服" + opponent, opponent, winRow, lossRow)
{
    public void enterSheZhan() => Meet((rival, back) => SideTrip.Debate(ZhuJue.I, rival, back));

    protected override void Fight() => enterSheZhan();
}
