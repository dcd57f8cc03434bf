namespace Fenggu.Game;

/// <summary>An older event that waits on the map for a player whom it concerns, and pays him contribution for being there.</summary>
public abstract class PlayedEvent(string eventName, string backdrop, string couplet, int contribution)
    : LSEventCommon(eventName, new(backdrop, eventName, couplet, "青史"))
{
    protected static bool ServesLiuBei => ZhuJue.I.f_shili == "刘备";

    /// <summary>The text of the result.</summary>
    protected abstract string Outcome { get; }

    protected virtual int Bonus => 0;

    public sealed override void finish()
    {
        ChangeWorld();
        var record = new MissionResultInfo(Row.f_title)
        {
            Desc = Outcome, JiBenGongXian = contribution, PlusGongXian = Bonus, TotalGongXian = contribution + Bonus,
            isFinish = true, resultType = MissionResultType.其他,
        };
        Merits.Credit(ZhuJue.I, record.TotalGongXian);
        Close(_EventName);
        GameResult.ShowMissionResult(record);
        OpenNext();
        CamaraManager.ShowMap();
        DB.Save();
    }

    protected static string Named(string name) => name.Colored(Ink.Good);

    /// <summary>What comes of it when it is played.</summary>
    protected virtual void ChangeWorld() { }

    protected virtual void OpenNext() { }
}

/// <summary>A played event whose first answer is a debate. Each outcome has its own lines, after which both go on alike.</summary>
public abstract class DebatedEvent(string eventName, string backdrop, string couplet, string opponent)
    : PlayedEvent(eventName, backdrop, couplet, contribution: 30)
{
    const float StaminaShare = 0.2f;

    protected bool IsWon { get; private set; }

    protected override int Bonus => IsWon ? 200 : 0;

    public override void select1() => SideTrip.Debate(ZhuJue.I, M_S_WuJiang.Require(opponent), battleBack);

    public override void select2() => FollowUp(ShiLiDialogueType.结果2);

    public void battleBack(FightOutcome outcome)
    {
        outcome.PayStamina(StaminaShare, StaminaShare);
        IsWon = outcome.IsWon;
        if (IsWon) FollowUp(ShiLiDialogueType.结果1);
        else select2();
    }

    void FollowUp(ShiLiDialogueType outcome)
    {
        var branch = Lines.FindAll(line => line.f_type == outcome);
        var last = branch.LastOrDefault()?.f_index ?? int.MaxValue;
        ReadFrom([.. branch, .. Lines.Where(line => line.f_type == ShiLiDialogueType.内容 && line.f_index > last)]);
        GameDialogue.ContinueConversation();
    }
}
