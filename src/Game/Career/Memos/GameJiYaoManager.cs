namespace Fenggu.Game;

/// <summary>记要: the list of affairs that wait for the player, and its button under the HUD, which counts them.</summary>
public sealed partial class GameJiYaoManager : Stack
{
    const string FirstReading = "第一次读书", FirstPatrol = "第一次巡城";

    readonly Button button = new(ShowJiYaoWindow) { AccessibleName = "记要", Silent = true, Skin = Skins.Dark, Padding = (30, 0, 22, 0) };
    readonly Text numberText = new("", Theme.Small, Theme.Cream) { Align = Align.Center, Wrap = false, MinWidth = 48, LineSpacing = 1.3f };

    public GameJiYaoManager()
    {
        Height = 68;
        button.Add(new HBox(14) { Lacquer.Caption("记要", 40), numberText });
        Add(button);
    }

    /// <summary>The entries that apply and haven't been dismissed, in the order in which they are shown.</summary>
    public static List<M_S_JiYao> OpenEntries => M_S_JiYao.FindEntities(memo => memo is { f_isshow: true, f_isclose: false });

    static GameJiYaoManager? instance { get => field is { IsDestroyed: false } ? field : null; set; }

    /// <summary>Whether the affair is pending, dismissed or not.</summary>
    public static bool IsPending(string kind) => M_S_JiYao.FirstBy_type(kind) is { f_isshow: true };

    /// <summary>Looks at every affair anew. It runs at each save, so a row that is missing only hides its entry.</summary>
    public static void CheckJiYao()
    {
        if (!Option.Exists || !ZhuJue.Exists) return;
        foreach (var check in Checks) Guard.Run(check);
        instance?.UpdateButton();
        WuGuanShiLiPage.instance?.KeepUp();
    }

    /// <summary>What was dismissed comes back with the new year, unless it is told only once.</summary>
    [Step<YearEnd>(YearEnd.Memos)]
    public static void SeasonFinish()
    {
        foreach (var memo in M_S_JiYao.All.Where(memo => memo.f_chuli_type != JiYaoChuLiType.一次性)) memo.f_isclose = false;
    }

    /// <summary>The player has read a book; next he is told of the patrol.</summary>
    public static void DuShu()
    {
        M_S_JiYao.FirstBy_type(FirstReading)?.f_isclose = true;
        Show(FirstPatrol, true);
    }

    public static void XunCheng() => M_S_JiYao.FirstBy_type(FirstPatrol)?.f_isclose = true;

    public static void ShowJiYaoWindow()
    {
        SE.Page.Play();
        GameWindow.ShowJiYaoWindow();
        GameTutor.Next("记要");
    }

    public void UpdateButton()
    {
        var open = OpenEntries;
        button.Active = open.Count > 0;
        numberText.Value = $"{open.Count}";
        numberText.Background = new Surface(open.Exists(memo => memo.f_isbad) ? Theme.Vermilion : Theme.Jade, 22);
    }

    protected override void OnStart()
    {
        instance = this;
        CheckJiYao();
        GameTutor.RegisterListener("记要", button);
    }

    /// <summary>A dismissed entry keeps its last text.</summary>
    static M_S_JiYao? Undismissed(string kind) => M_S_JiYao.FirstBy_type(kind) is { f_isclose: false } memo ? memo : null;

    /// <summary>Also while the entry is dismissed: the mansion's marks go by it.</summary>
    static void Show(string kind, bool isPending) => M_S_JiYao.FirstBy_type(kind)?.f_isshow = isPending;

    /// <summary>Shows an entry with this text, or hides it where there is none.</summary>
    static void Tell(string kind, string? text)
    {
        Show(kind, text != null);
        if (text != null) Undismissed(kind)?.f_desc = text;
    }
}
