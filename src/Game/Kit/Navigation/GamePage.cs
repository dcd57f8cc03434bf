namespace Fenggu.Game;

/// <summary>
/// Shows one page at a time and keeps the way back. The history outlives the side scenes: a new navigator opens its last entry.
/// The `Show…` openers come from `screens.txt`.
/// </summary>
public sealed partial class GamePage : Stack
{
    /// <summary>An opened page: the name of its opener, its argument, and how to open it again.</summary>
    public sealed record PageHistory(string n, object? p, Action<GamePage> Go)
    {
        public string getName() => n;
    }

    static readonly PerLife<Action> backAction = new();

    readonly Stack content = new();

    public GamePage() => Add(content);

    public static GamePage? instance { get; private set; }

    public static List<PageHistory> histories => Session.State<List<PageHistory>>();

    /// <summary>The page that is open, shown or not.</summary>
    public static Node? Current => instance?.content.Children is [.., var page] ? page : null;

    public static bool isShowing() => Current != null;

    /// <summary>Takes the place of the next step back, once. Set it after opening the page, since opening one clears it.</summary>
    public static void SetBackAction(Action? backaction) => backAction.Value = backaction;

    public static void Reset() => histories.Clear();

    public static void ShowHide(bool isShow) => instance?.content.Active = isShow;

    public static void CloseAll()
    {
        instance?.content.DestroyChildren();
        backAction.Value = null;
        ShowHide(false);
    }

    public static void Back()
    {
        if (histories.Count > 0) histories.RemoveAt(histories.Count - 1);
        if (backAction.Value is { } action)
        {
            instance?.clearContent();
            Guard.Run(action);
            backAction.Value = null;
        }
        else if (histories is [.., var previous] && instance != null) previous.Go(instance);
        else CloseAll();
    }

    /// <summary>Opens a page and notes it in the history.</summary>
    public static void Open(PageHistory entry)
    {
        if (instance == null) return;
        entry.Go(instance);
        if (!Lookup.IsOpen) histories.Add(entry);
    }

    public T showPage<T>(T page) where T : Node
    {
        if (Lookup.Current is { } lookup) return lookup.Show(page);
        // A page that was hidden for the back action will never be shown again once that action is dropped.
        if (backAction.Value != null)
            foreach (var waiting in content.Children.SkipLast(1).ToArray()) waiting.Destroy();
        backAction.Value = null;
        clearContent();
        content.Active = true;
        return content.Add(page);
    }

    public void clearContent()
    {
        foreach (var page in content.Children.Where(page => page.Active).ToArray()) page.Destroy();
    }

    protected override void OnWake()
    {
        instance ??= this;
        if (instance != this) return;
        if (histories is [.., var last]) last.Go(this);
        else if (ZhuJue.Exists) ShowZhuJue();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
