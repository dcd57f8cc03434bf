namespace Fenggu.Game;

// The year start. Its steps lie with their subjects, in the order of YearStart.
public sealed partial class GameController
{
    /// <summary>运算年: the year for which the world was last refreshed.</summary>
    public static int yunsuanyear
    {
        get => Year.Refreshed;
        set => Year.Refreshed = value;
    }

    public static void ResetController() => yunsuanyear = -1;

    /// <summary>Starts the year: after the year end, and once at the beginning of a life.</summary>
    public static void SeasonStart()
    {
        Year.IsTurning = true;
        DB.HoldSaves();
        ResumeYearStart(YearStart.Player);
    }

    public static void SeasonStart2() => ResumeYearStart(YearStart.Refresh);

    public static void SeasonStartEnd() => ResumeYearStart(YearStart.Appointment);

    public static void SeasonStartEnd2() => ResumeYearStart(YearStart.Family);

    public static void SeasonStartEnd3() => ResumeYearStart(YearStart.Save);

    static void ResumeYearStart(int from) => Chain<YearStart>.Run(from: from);

    [Step<YearStart>(YearStart.Refresh)]
    static void RefreshOnceAYear(Action next)
    {
        if (yunsuanyear == Option.I.f_nian) return;
        yunsuanyear = Option.I.f_nian;
        next();
    }

    [Step<YearStart>(YearStart.Fate)]
    static void DrawYearsFate() => MingShu.Random();

    [Step<YearStart>(YearStart.Refreshed)]
    static void AllowSavesAgain()
    {
        DB.ReleaseSaves();
        MainUI.UpdateAll();
    }

    [Step<YearStart>(YearStart.Save)]
    static void HandYearToPlayer()
    {
        Year.IsTurning = false;
        var player = ZhuJue.I;
        DS.setEvent(DS_Event.nianling, player.f_old);
        if (player.IsRuler()) DS.setEvent(DS_Event.guanjie_junzhu);
        else DS.setEvent(DS_Event.guanjie, DS.GetGuanJieNumber((int)player.f_guanjie));
        if (player.f_shenfen == ShenFen.太守) DS.setEvent(DS_Event.guanjie_taishou);
        DB.Save();
    }

    [Step<YearStart>(YearStart.Lesson)]
    static void OfferMissionLesson() => Tutorial.Offer(TutorType.势力任务);
}
