namespace Fenggu.Game;

/// <summary>Base of the nine lessons: a life has one object of each, and they ask the same few things before they start.</summary>
public abstract class Lesson(TutorType type) : TutorCommon(type), IOnePerLife
{
    protected const string Office = "官署";

    protected static bool IsAtHome => Option.I.f_city == ZhuJue.I.f_suoshu;

    /// <summary>Neither a page nor the mansion nor the hall lies over the city or the map.</summary>
    protected static bool IsViewFree =>
        !GamePage.isShowing() && FuDiManager.instance is not { Children.Count: > 0 } && ZhengTingManager.Page == null;

    /// <summary>A lesson with work in it takes a month, and must not send him to his sickbed.</summary>
    protected static bool CanWork => !ZhuJue.f_isshengbing && ZhuJue.StaminaAfter(GameDay.DaysInMonth) >= ZhuJue.IllBelow
        && !Readiness.IsOutOfDays(staysPut: true);
}
