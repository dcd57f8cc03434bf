namespace Fenggu.Game;

/// <summary>The hall as the player sees it from his seat. It goes when he leaves the city.</summary>
sealed class HallView : Stack
{
    readonly Stack pageNode = new();
    bool wasCovered;

    public HallView()
    {
        Modal = true;
        Background = Theme.Ebony;
        Add(new Picture(Backdrops.GovernmentHall) { Fit = Fit.Cover, Focus = Anchor.Top, Clip = true }, pageNode);
        Watch(FollowWindows);
    }

    public static HallView? instance { get; private set; }

    public Screen? Page => pageNode.Children is [Screen page] ? page : null;

    public T Show<T>(T page) where T : Screen
    {
        Clear();
        return pageNode.Add(page);
    }

    public void Clear() => pageNode.DestroyChildren();

    protected override void OnWake() => instance = this;

    protected override void OnHidden()
    {
        if (instance == this) instance = null;
        Stage.Current.Post(Destroy);
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    /// <summary>Windows lie over the hall without hiding it, so its page looks again whenever the last of them has closed.</summary>
    void FollowWindows()
    {
        if (wasCovered && !GameWindow.isShowing()) Page?.Refresh();
        wasCovered = GameWindow.isShowing();
    }
}

/// <summary>A paper that is laid before the player in the hall; its way back leads to the main page.</summary>
public abstract class HallPage : Page
{
    protected HallPage()
    {
        Background = Theme.Veil.WithAlpha(0.35f);
        Padding = (90, 44);
    }

    public override void Back() => ZhengTingManager.ShowZhengTingMianPage();
}
