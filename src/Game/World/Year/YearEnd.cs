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
}
