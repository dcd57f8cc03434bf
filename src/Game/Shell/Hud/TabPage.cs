namespace Fenggu.Game;

/// <summary>The page of a HUD tab. From the root of the tab the way back leads out to the hall, the city or the map.</summary>
public abstract class TabPage : Page
{
    protected override SE? BackSound => IsRoot ? null : SE.Page;

    static bool IsRoot => GamePage.histories.Count <= 1;

    public override void Back()
    {
        if (IsRoot) MainUI.LeaveTab();
        else base.Back();
    }
}
