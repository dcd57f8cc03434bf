namespace Fenggu.Game;

/// <summary>
/// The order of the year start. A subsystem joins it by marking a static method: `[Step&lt;YearStart&gt;(YearStart.Commissions)]`.
/// </summary>
public abstract class YearStart
{
    public const int Player = 100;
    public const int Events = 200;

    /// <summary>What follows runs once a year, however often the chain is resumed.</summary>
    public const int Refresh = 300;

    public const int Cities = 400;
    public const int Generals = 500;
    public const int Townspeople = 600;
    public const int Goods = 700;
    public const int Facilities = 800;
    public const int Directions = 900;

    /// <summary>A governor or ruler gets none.</summary>
    public const int Missions = 1000;

    public const int Commissions = 1100;
    public const int Children = 1200;
    public const int CouncilHall = 1300;
    public const int Duties = 1400;
    public const int Halls = 1500;
    public const int Fate = 1600;
    public const int CharacterPage = 1700;

    /// <summary>From here on the slot may be saved again.</summary>
    public const int Refreshed = 1800;

    public const int Death = 1900;
    public const int Appointment = 2000;
    public const int Family = 2100;
    public const int Save = 2200;
    public const int Lesson = 2300;
    public const int StorePrompt = 2400;
}
