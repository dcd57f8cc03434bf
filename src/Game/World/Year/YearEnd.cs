namespace Fenggu.Game;

/// <summary>
/// The order of the year end. A room joins it by marking a static method: `[Step&lt;YearEnd&gt;(YearEnd.Missions)]`.
/// </summary>
public abstract class YearEnd
{
    public const int Save = 100;
    public const int LeaveHall = 150;
    public const int Grades = 200;
    public const int Missions = 300;
    public const int Cities = 400;
    public const int Tribute = 500;
    public const int CouncilHall = 600;
    public const int LegacyEvents = 700;
    public const int Memos = 800;
    public const int Exemptions = 900;
    public const int PlayerSiege = 1000;
    public const int OtherSieges = 1100;
    public const int Deaths = 1200;
    public const int Factions = 1300;
    public const int Reports = 1400;
    public const int GeneralsReview = 1500;
    public const int PlayerReview = 1600;
    public const int RewardMeeting = 1700;
    public const int NextYear = 1800;

    [Step<YearEnd>(Save)]
    static void SaveBeforeYearEnd()
    {
        DB.Save();
        DB.HoldSaves();
    }

    [Step<YearEnd>(Tribute)]
    static void CollectTribute()
    {
        if (ZhuJue.I.IsRuler()) ZhiQuanManager.SeasonFinish();
    }

    /// <summary>Writes the row itself: the calendar's own setter would take the new spring for a season that lags behind.</summary>
    [Step<YearEnd>(NextYear)]
    static void StepIntoNextYear(Action next)
    {
        var option = Option.I;
        var unspent = GameDay.DaysInYear - option.f_day;
        if (option.f_diaodong_cd > 0 && unspent > 0) option.f_diaodong_cd -= unspent;
        option.f_nian++;
        option.f_jijie = JiJie.春;
        option.f_day = Math.Max(0, -unspent);
        MainUI.UpdateDay(option);
        ZhuJuePage.NextSeasonFinish();
        GameResult.NextSeason(option.f_nian, JiJie.春, next, GameEventII.Foresee());
    }
}
