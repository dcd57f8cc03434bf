namespace Fenggu.Game;

/// <summary>What passes between the player and the registrar (主簿): a mission is taken, reported or given up.</summary>
public static class MissionOffice
{
    const int GoldPerStar = 50, LeastGold = 50;

    public static M_S_WuJiang? Registrar =>
        M_S_WuJiang.FindEntity(person => person is { f_npctype: NPCType.NPC, f_zhiye: "主簿" } && person.f_suozai == ZhuJue.I.f_suoshu);

    public static List<M_S_MissionII> Offers => M_S_MissionII.FindEntities(row => !row.f_isaccept && !row.f_isfinish);

    public static int Gold(M_S_MissionII mission) => mission.f_stars * GoldPerStar + LeastGold;

    /// <summary>Spends an edict token (政令) on a mission.</summary>
    public static bool Take(M_S_MissionII mission)
    {
        if (Option.I.f_zhengling < 1 || GameMissionII.Taken != null) return false;
        Option.I.f_zhengling--;
        SetTaken(mission, true);
        // Held, so that what the registrar lends joins this line.
        GameResult.Begin(hold: true);
        GameResult.Append($"领取了任务「{mission.f_showname}」", ResultType.NORMAL);
        return true;
    }

    /// <summary>Pays money and a book for the taken mission, if it is done.</summary>
    public static void Report()
    {
        if (GameMissionII.Taken is not { } mission || !mission.IsDone()) return;
        ZhuJue.f_gold += Gold(mission);
        SE.OK1.Play();
        GameResult.Say($"获得资金{Gold(mission)}", ResultType.GOOD);
        if (ZhiQuanManager.GetMissionRewardLesson(mission.f_mission.f_guanjie) is { } book)
        {
            book.f_qty++;
            GameResult.Append($"获得了书籍「{book.f_lessonname}」", ResultType.GOOD);
        }
        GameMissionII.MissionFinish(mission);
        DB.Save();
    }

    /// <summary>The mission returns to the board; its token stays spent.</summary>
    public static void GiveUp()
    {
        if (GameMissionII.Taken is not { } mission) return;
        SetTaken(mission, false);
        // Goods that lay ready had marked it as finished, which would keep it off the board.
        mission.f_isfinish = false;
        GameResult.Say($"放弃了任务「{mission.f_showname}」", ResultType.NORMAL);
        foreach (var loss in ForgingLoan.TakeBack(mission)) GameResult.Append(loss, ResultType.BAD);
        DB.Save();
    }

    static void SetTaken(M_S_MissionII mission, bool isTaken)
    {
        mission.f_isaccept = isTaken;
        mission.f_map_point?.f_ishide = !isTaken;
        mission.f_city_point?.f_ishide = !isTaken;
    }
}
