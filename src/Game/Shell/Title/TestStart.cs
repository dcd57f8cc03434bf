namespace Fenggu.Game;

/// <summary>The title scene, where the program starts and every life begins and ends.</summary>
public sealed partial class TestStart : Stack
{
    static readonly PerLife<StartActionType> startAction = new();

    readonly TitleMenu menu;

    public TestStart()
    {
        menu = new TitleMenu(this);
        Add(menu, WindowNode, new GameWindow(), LoadingLayer);
    }

    /// <summary>Null outside the title scene.</summary>
    public static TestStart? instance { get; private set; }

    /// <summary>What the title scene does when it next starts. It does so once.</summary>
    public static StartActionType StartAction { get => startAction.Value; set => startAction.Value = value; }

    /// <summary>Holds the title's pages and windows.</summary>
    public Stack WindowNode { get; } = new();

    public GameLoading LoadingLayer { get; } = new();

    /// <summary>The menu shows, and neither a page nor a window over it.</summary>
    public bool ShowsMenu => WindowNode.Children.Count == 0;

    /// <summary>Leaves the life for the title. Its tables stay for the settlement, but nothing of it runs or is saved again.</summary>
    public static void Return(StartActionType action)
    {
        GameDialogue.StopConversation();
        GameResult.Dismiss();
        Session.Renew();
        DB.HoldSaves();
        StartAction = action;
        GameScenes.LoadScene(Scenes.TestStart);
    }

    /// <summary>Shows a page or window in place of those that are open.</summary>
    public static T ShowPage<T>(T page) where T : Node
    {
        CloseWindows();
        return ShowWindow(page);
    }

    /// <summary>Shows a window over what is open.</summary>
    public static T ShowWindow<T>(T window) where T : Node
    {
        instance?.WindowNode.Add(window);
        return window;
    }

    public static void ShowHistory()
    {
        SE.Page.Play();
        ShowPage(new HistoryLifePage());
    }

    public void ShowTianFu()
    {
        SE.Page.Play();
        menu.tianFuAlert.Active = false;
        ShowPage(new TianFuPage());
    }

    public static void ShowResetWindow() => ShowPage(new ResetSaveWindow());

    public static void ShowShiLingWidnow() => ShowPage(Notice());

    internal static Window Notice() => new CloseWIndow("公告", Assets.Text("shell/notice.txt").Trim());

    public void ShowGameOverPage() => ShowWindow(new GameOverPage()).Init(CheckTianFu);

    /// <summary>Marks the talent button when the banked points would buy something.</summary>
    public void CheckTianFu()
    {
        Talents.Restore();
        menu.tianFuAlert.Active = Talents.AnyCanBeRaised;
    }

    protected override void OnWake() => instance = this;

    protected override void OnStart()
    {
        Version.UpdateVersion();
        BGM.Start.Play();
        var action = StartAction;
        StartAction = StartActionType.开始游戏;
        if (action is StartActionType.返回界面 or StartActionType.切换存档) DB.Clear();
        if (action == StartActionType.切换存档) StartGame();
        if (action == StartActionType.结束人生) ShowGameOverPage();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    static void CloseWindows() => instance?.WindowNode.removeAllChildren(deleteAll: false);
}
