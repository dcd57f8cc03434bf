namespace Fenggu.Game;

// The year end. Its steps lie with their subjects, in the order of YearEnd; here are its entry, the points at which it can be
// taken up again, and its first and last step.
public sealed partial class GameController
{
    public static bool IsYearTurning => YearTurn.Current.IsTurning;

    static YearState Year => Session.State<YearState>();

    /// <summary>Ends the year, and then starts the next.</summary>
    public static void SeaonFinish() => YearTurn.Current.EndYear();

    public static void MissionJieSuan() => ResumeYearEnd(YearEnd.Missions);

    public static void SeasonFinish2() => ResumeYearEnd(YearEnd.Tribute);

    public static void BattleJieSuan() => ResumeYearEnd(YearEnd.OtherSieges);

    public static void SeasonJieSuan() => ResumeYearEnd(YearEnd.Reports);

    public static void GongJiJieSuan() => ResumeYearEnd(YearEnd.GeneralsReview);

    public static void LunGongXingShang() => ResumeYearEnd(YearEnd.RewardMeeting);

    public static void ToNextSeason() => ResumeYearEnd(YearEnd.NextYear);

    static void ResumeYearEnd(int from) => YearTurn.Current.Resume<YearEnd>(from);

    [Step<YearEnd>(YearEnd.Save)]
    static void SaveBeforeYearEnd()
    {
        DB.Save();
        DB.HoldSaves();
    }

    [Step<YearEnd>(YearEnd.Tribute)]
    static void CollectTribute()
    {
        if (ZhuJue.I.IsRuler()) ZhiQuanManager.SeasonFinish();
    }

    /// <summary>Writes the row itself: the calendar's own setter would take the new spring for a season that lags behind.</summary>
    [Step<YearEnd>(YearEnd.NextYear)]
    static void StepIntoNextYear(Action next)
    {
        var option = Option.I;
        var unspent = GameDay.DaysInYear - option.f_day;
        if (option.f_diaodong_cd > 0 && unspent > 0) option.f_diaodong_cd -= unspent;
        option.f_nian++;
        option.f_jijie = JiJie.春;
        option.f_day = Math.Max(0, -unspent);
        MainUI.UpdateDay(option);
        GameResult.NextSeason(option.f_nian, JiJie.春, next);
    }

    sealed class YearState
    {
        public int Refreshed = -1;
        public BattleFocusInfo? BattleFocus;
    }
}
