namespace Fenggu.Game;

/// <summary>Rewarded offers: the host shows a film, and one seen to its end earns what the feature left in RewardAction.</summary>
public static class Ads
{
    public const string Loaded = "视频加载完成";
    public const string LoadFailed = "视频广告加载失败";
    public const string Rewarded = "给用户发放奖励";

    const int HighestCap = 100;

    // By AdsType.
    static readonly string[] Placements = ["1", "2", "3", "4", "1", "5", "1", "6", "7", "8", "9", "10", "11"];

    static readonly PerLife<Action> reward = new(), fail = new();

    static FocusType _FocusType;
    static AdsPlayType _PlayType;

    enum FocusType { Normal, Out }

    enum AdsPlayType { No, Playing, Fail, Sucess }

    /// <summary>A film is there to be shown.</summary>
    public static bool OK { get; private set; }

    public static string SubPackID { get; private set; } = "";

    public static Action? RewardAction { get => reward.Value; set => reward.Value = value; }

    public static Action? FailAction { get => fail.Value; set => fail.Value = value; }

    /// <summary>Begins anew with a host and asks it for the first film.</summary>
    public static void Connect(Host host)
    {
        Host.Current = host;
        OK = false;
        SubPackID = "";
        _FocusType = FocusType.Normal;
        _PlayType = AdsPlayType.No;
        Host.Call("loadAD");
    }

    public static M_S_Ads? Counter(AdsType type) => M_S_Ads.FindEntity(row => row.f_type == type);

    public static bool IsCanShow(AdsType type) => OK && Counter(type) is { } row && (row.f_max > HighestCap || row.f_value < row.f_max);

    public static void play(AdsType type, Action reward, Action? fail = null)
    {
        RewardAction = reward;
        FailAction = fail;
        play(type);
    }

    public static void play(AdsType type)
    {
        var current = Counter(type);
        foreach (var row in M_S_Ads.All) row.f_iscurrent = row == current;
        AdsText.Show();
        OK = false;
        _PlayType = AdsPlayType.Playing;
        if (!Host.Call("playAD", Placements[(int)type])) GiveUp();
    }

    public static void noPlay()
    {
        TakeCurrent();
        FailAction?.Invoke();
    }

    /// <summary>The host's answer about loading or playing.</summary>
    public static void ReturnInfo(string info)
    {
        if (info == Loaded)
        {
            OK = true;
            // Days that were still counting up during the last film have drawn the HUD without its offers.
            MainUI.UpdateAll();
        }
        else if (info == LoadFailed) GameApp.Overlay?.After(10, () => Host.Call("loadAD"));
        else
        {
            _PlayType = info == Rewarded ? AdsPlayType.Sucess : AdsPlayType.Fail;
            if (_FocusType == FocusType.Normal) AdsBack();
        }
    }

    /// <summary>For trying things out: answers in the host's place, three seconds on.</summary>
    public static void test() => GameApp.Overlay?.After(3, () =>
    {
        ReturnInfo(Rewarded);
        ReturnInfo(Loaded);
    });

    public static void SubPackageId(string id) => SubPackID = id;

    /// <summary>The host covers the game with a film, or gives the screen back. An answer waits until then.</summary>
    public static void OnApplicationFocus(bool focused)
    {
        _FocusType = focused ? FocusType.Normal : FocusType.Out;
        if (!focused || _PlayType == AdsPlayType.No) return;
        if (_PlayType != AdsPlayType.Playing) AdsBack();
        else GameApp.After(3.5f, () =>
        {
            if (_PlayType == AdsPlayType.Playing && _FocusType == FocusType.Normal) GiveUp();
        });
    }

    static void GiveUp()
    {
        _FocusType = FocusType.Normal;
        _PlayType = AdsPlayType.Fail;
        Host.Call("loadAD");
        AdsBack();
    }

    // Not dropped with the life, as its continuations are: the waiting cover has to go in any case.
    static void AdsBack()
    {
        AdsText.Clear();
        if (GameApp.Overlay is { } overlay) overlay.After(0.2f, Finish);
        else Finish();
    }

    static void Finish()
    {
        if (_PlayType == AdsPlayType.No) return;
        var seen = _PlayType == AdsPlayType.Sucess;
        _PlayType = AdsPlayType.No;
        AdsText.Hide();
        if (!seen) GameResult.Say("广告播放失败", ResultType.NORMAL);
        if (TakeCurrent() is not { } row) return;
        if (seen) row.f_value++;
        (seen ? RewardAction : FailAction)?.Invoke();
    }

    static M_S_Ads? TakeCurrent()
    {
        var current = M_S_Ads.FindEntity(row => row.f_iscurrent);
        current?.f_iscurrent = false;
        return current;
    }
}
