namespace Fenggu.Game;

/// <summary>
/// The order of the year start. A room joins it by marking a static method: `[Step&lt;YearStart&gt;(YearStart.Duties)]`.
/// Its numbers lie beyond the year end's, so that a step with the other chain's place is noticed.
/// </summary>
public abstract class YearStart
{
    public const int Player = 10100;
    public const int Events = 10200;

    /// <summary>What follows runs once a year, however often the chain is resumed.</summary>
    public const int Refresh = 10300;

    public const int Cities = 10400;
    public const int Generals = 10500;
    public const int Townspeople = 10600;
    public const int Goods = 10700;
    public const int Facilities = 10800;
    public const int Work = 10900;
    public const int Children = 11200;
    public const int CouncilHall = 11300;
    public const int Duties = 11400;
    public const int Halls = 11500;
    public const int Fate = 11600;
    public const int CharacterPage = 11700;

    public const int Refreshed = 11800;

    public const int Death = 11900;
    public const int Appointment = 12000;
    public const int Family = 12100;
    public const int Save = 12200;
    public const int Lesson = 12300;
    public const int StorePrompt = 12400;

    /// <summary>The world is refreshed once a year: a second call does nothing.</summary>
    public static void GoOnToRefresh()
    {
        if (YearTurn.Current.WaitsFor<YearStart>(Events)) YearTurn.Current.Done<YearStart>(Events);
    }

    /// <summary>Within a year it saves, and does no harm.</summary>
    public static void GoOnToSave()
    {
        if (YearTurn.Current.IsTurning) YearTurn.Current.Done<YearStart>(Family);
        else YearTurn.Current.Enter<YearStart>(Save);
    }

    [Step<YearStart>(Refresh)]
    static void RefreshOnceAYear(Action next)
    {
        var isDue = YearTurn.Current.RefreshedYear != Option.I.f_nian;
        YearTurn.Current.RefreshedYear = Option.I.f_nian;
        if (isDue) next();
        else YearTurn.Current.Enter<YearStart>(Refreshed);
    }

    [Step<YearStart>(Fate)]
    static void DrawYearsFate() => MingShu.Random();

    [Step<YearStart>(Refreshed)]
    static void ShowNewYear() => MainUI.UpdateAll();

    [Step<YearStart>(Save)]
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

    [Step<YearStart>(Lesson)]
    static void OfferMissionLesson() => TutorMethod.StartTutor(TutorType.势力任务);
}
