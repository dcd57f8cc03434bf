namespace Fenggu.Game;

/// <summary>势力任务: offers the year's missions, passes what the player does to their runners, and clears them away.</summary>
public static class GameMissionII
{
    /// <summary>The runner of the mission started last. It holds the quiz, also while a fight of it is played in another scene.</summary>
    static readonly PerLife<IMissionII> _CurrentMission = new();

    /// <summary>The mission the player has accepted; he holds one at a time.</summary>
    public static M_S_MissionII? Taken => M_S_MissionII.FindEntity(row => row.f_isaccept);

    /// <summary>Every template of the player's career and grade makes its rows.</summary>
    public static void RandomMission()
    {
        var player = ZhuJue.I;
        foreach (var template in M_G_MissionII.FindEntities(row => row.f_guanjie <= player.f_guanjie && row.f_zhiye == player.f_wj_zhiye))
            template.MissionObject().Create(template);
    }

    public static MissionInfo GetMissionInfo(M_S_MissionII mission) => mission.MissionObject().Info();

    public static void MissionStart(M_S_MissionII mission)
    {
        var runner = mission.MissionObject();
        _CurrentMission.Value = runner;
        runner.Start();
    }

    /// <returns>The next page; none when the quiz has ended or has left for a fight.</returns>
    public static MissionIIPlus.QA? AnswerQA(MissionIIPlus.Answer answer) => _CurrentMission.Value?.Answer(answer);

    /// <summary>The quiz goes on after one of its fights.</summary>
    public static void BackAction(FightOutcome outcome) => _CurrentMission.Value?.BackAction(outcome);

    /// <summary>One run is over: the mission returns to the board, or goes.</summary>
    public static void MissionFinish(M_S_MissionII mission) => mission.MissionObject().MissionFinish();

    /// <summary>The player serves in another city now, and what is still on the board moves with him.</summary>
    public static void ResetPoint()
    {
        foreach (var mission in M_S_MissionII.FindEntities(row => !row.f_isaccept)) mission.MissionObject().ResetPoint();
    }

    /// <summary>Another plays on with a city and a standing of his own: the year's missions are drawn anew for him.</summary>
    public static void DrawAnew()
    {
        if (M_S_MissionII.CountEntities == 0) return;
        SeasonFinish();
        if (!ZhuJue.I.IsGovernorOrRuler()) RandomMission();
    }

    /// <summary>No mission outlives its year, and what was lent for one goes back.</summary>
    [Step<YearEnd>(YearEnd.Missions)]
    public static void SeasonFinish()
    {
        foreach (var mission in M_S_MissionII.All.Reverse().ToList())
        {
            if (mission.f_isaccept && ForgingLoan.TakeBack(mission) is [_, ..] losses)
            {
                GameResult.Say($"任务「{mission.f_showname}」已作废", ResultType.NORMAL);
                foreach (var loss in losses) GameResult.Append(loss, ResultType.BAD);
            }
            mission.MissionObject().Clear();
        }
    }

    /// <summary>Whether the player has the days and the health to set to work; if not, he is told.</summary>
    public static bool CanSetOut()
    {
        if (!Readiness.IsOutOfDays()) return !Readiness.IsTooIll();
        GameResult.Say("今年已尽，来不及执行任务了。", ResultType.BAD);
        return false;
    }
}
