namespace Fenggu.Game;

// What the rules call. Without a HUD on the stage it does nothing, but for remembering the tab and the mask.
public sealed partial class MainUI : Stack
{
    /// <summary>The selected tab: 0 主角, 1 势力, 2 地图, 3 府邸, 4 情报.</summary>
    public static int ToggleIndex { get => State.Tab; set => State.Tab = value; }

    public const float BarHeight = 120;

    public static bool IsMasked => State.Masked;

    static HudState State => Session.State<HudState>();

    public static void UpdateDay(M_S_Option? option) { }

    public static void UpdateMian(M_S_WuJiang? zhuJue) { }

    public static void UpdateGongJi(M_S_WuJiang? zhuJue) { }

    public static void UpdateTiLi(M_S_WuJiang? zhuJue) { }

    public static void UpdateAll() { }

    public static void ShowDaysRunning(int fromDay, int fromTiLi, float seconds, Action? then) => then?.Invoke();

    public static void SetMask(bool active) => State.Masked = active;

    public static void SetActive(bool active) { }

    public static void SetToggle(int i) { }

    sealed class HudState
    {
        public int Tab;
        public bool Masked;
    }
}
