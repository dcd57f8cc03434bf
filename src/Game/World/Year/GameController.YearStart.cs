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
    public static void SeasonStart() => YearTurn.Current.StartYear();

    /// <summary>The world is refreshed once a year: a second call does nothing.</summary>
    public static void SeasonStart2()
    {
        if (YearTurn.Current.IsBefore<YearStart>(YearStart.Refresh)) YearTurn.Current.Enter<YearStart>(YearStart.Refresh);
    }

    public static void SeasonStartEnd() => YearTurn.Current.Resume<YearStart>(YearStart.Appointment);

    public static void SeasonStartEnd2() => YearTurn.Current.Resume<YearStart>(YearStart.Family);

    /// <summary>Within a year it saves, and does no harm.</summary>
    public static void SeasonStartEnd3()
    {
        if (IsYearTurning) YearTurn.Current.Resume<YearStart>(YearStart.Save);
        else YearTurn.Current.Enter<YearStart>(YearStart.Save);
    }

    [Step<YearStart>(YearStart.Refresh)]
    static void RefreshOnceAYear(Action next)
    {
        var isDue = yunsuanyear != Option.I.f_nian;
        yunsuanyear = Option.I.f_nian;
        if (isDue) next();
        else YearTurn.Current.Enter<YearStart>(YearStart.Refreshed);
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
        YearTurn.Current.HandBack();
        var player = ZhuJue.I;
        DS.setEvent(DS_Event.nianling, player.f_old);
        if (player.IsRuler()) DS.setEvent(DS_Event.guanjie_junzhu);
        else DS.setEvent(DS_Event.guanjie, DS.GetGuanJieNumber((int)player.f_guanjie));
        if (player.f_shenfen == ShenFen.太守) DS.setEvent(DS_Event.guanjie_taishou);
        DB.Save();
    }

    [Step<YearStart>(YearStart.Lesson)]
    static void OfferMissionLesson() => TutorMethod.StartTutor(TutorType.势力任务);
}
