namespace Fenggu.Game;

// The turning of the year: its entries, the points at which it can be taken up again, and its steps that others call.
public sealed partial class GameController
{
    public static bool IsYearTurning => YearTurn.Current.IsTurning;

    /// <summary>运算年: the year for which the world was last refreshed.</summary>
    public static int yunsuanyear { get => YearTurn.Current.RefreshedYear; set => YearTurn.Current.RefreshedYear = value; }

    public static void ResetController() => yunsuanyear = -1;

    /// <summary>Ends the year, and then starts the next.</summary>
    public static void SeaonFinish() => YearTurn.Current.EndYear();

    public static void MissionJieSuan() => YearTurn.Current.Done<YearEnd>(YearEnd.Grades);

    public static void SeasonFinish2() => YearTurn.Current.Done<YearEnd>(YearEnd.Cities);

    public static void BattleJieSuan() => YearTurn.Current.Done<YearEnd>(YearEnd.PlayerSiege);

    public static void SeasonJieSuan() => YearTurn.Current.Done<YearEnd>(YearEnd.Factions);

    public static void GongJiJieSuan() => YearTurn.Current.Done<YearEnd>(YearEnd.Reports);

    public static void LunGongXingShang() => YearTurn.Current.Done<YearEnd>(YearEnd.PlayerReview);

    public static void ToNextSeason() => YearTurn.Current.Done<YearEnd>(YearEnd.RewardMeeting);

    /// <summary>Starts the year: after the year end, and once at the beginning of a life.</summary>
    public static void SeasonStart() => YearTurn.Current.StartYear();

    public static void SeasonStart2() => YearStart.GoOnToRefresh();

    public static void SeasonStartEnd() => YearTurn.Current.Done<YearStart>(YearStart.Death);

    public static void SeasonStartEnd2() => YearTurn.Current.Done<YearStart>(YearStart.Appointment);

    public static void SeasonStartEnd3() => YearStart.GoOnToSave();

    public static void ResetZhuJue() => PlayersYear.RenewPlayer();

    public static int GetXingMingUp(int value, int old, int charvalue) => PlayersYear.VigourAfterYear(value, old, charvalue);

    public static bool CheckZhuJueDie() => PlayersDeath.FaceDeath();

    public static void ResetJiaZu() => GrowingUp.PassYear();

    public static void SetChildCurrent(M_S_ChildAttribute attribute) => GrowingUp.SetChildCurrent(attribute);

    public static void RandomShangPin() => YearsGoods.RenewGoods();

    public static void RandomAllMissions() => YearsWork.Draw();
}
