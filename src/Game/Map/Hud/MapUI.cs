namespace Fenggu.Game;

/// <summary>What lies over the world map: its buttons, the zoom, the banner of the home city's battle and the list of map points.</summary>
[Help("行路")]
public sealed class MapUI : Stack
{
    const float BelowMemoTab = 44;
    const float Inset = 28;

    static readonly Surface Plate = new(Theme.Ebony.WithAlpha(0.88f), 46);

    readonly GameButton FanhuibuttonText = GameButton.Primary("返回所属", CamaraManager.MapBackSuoShu);
    readonly GameButton BattleText = new("", ShowBattleInfo, Skins.Red)
    {
        Label = { Face = FontFace.Brush, FontSize = 52, LetterSpacing = 6 },
    };
    readonly MapPointList list = new();
    readonly Text hint = new("", Theme.Small, Theme.Gold) { Background = Plate, Padding = (36, 14), Wrap = false, IgnoresPointer = true };
    readonly Slider MapSlider;

    public MapUI(CamaraManager map)
    {
        MapSlider = new(MapCamera.Farthest, MapCamera.Nearest, changed: map.ChangeScale) { Width = 300, AccessibleName = "缩放" };
        var zoom = new HBox(16)
        {
            ZoomButton("缩小", "－", () => map.ChangeScale(isAdd: false)), MapSlider, ZoomButton("放大", "＋", () => map.ChangeScale(isAdd: true)),
        };
        zoom.Background = Plate;
        zoom.Padding = 10;
        zoom.BlocksPointer = true;
        var buttons = new HBox(20)
        {
            new HelpButton(this), new GameButton("任务委托", CamaraManager.MapRenwuWeituo), new GameButton("主角位置", map.MapZhuJueWeiZhi),
            new GameButton("目的地", CamaraManager.MapMuDiDi), FanhuibuttonText,
        };
        Padding = Inset;
        Add(list.Anchored(Anchor.TopLeft), BattleText.Anchored(Anchor.Top, y: BelowMemoTab));
        Add(new HBox(20) { zoom, hint }.Anchored(Anchor.BottomLeft), buttons.Anchored(Anchor.BottomRight));
        instance = this;
    }

    public static MapUI? instance { get => field is { IsDestroyed: false } ? field : null; private set; }

    /// <summary>For whoever ends a mission, an event or a bandit camp.</summary>
    public static void UpdateMission()
    {
        if (instance != null && Option.I.f_map_showmission) instance.list.InitMission();
    }

    public static void ShowBattleInfo() => GameWindow.ShowZhanDouInfoWindow();

    public void ShowMap()
    {
        UpdateInfo();
        list.Show(seconds: 0);
    }

    public void ShowZoom(float zoom) => MapSlider.SetQuietly(zoom);

    public void ShowHint() => hint.Value =
        Readiness.IsOutOfDays(staysPut: true) ? "今年已尽，请到「主角」结束本年"
        : M_G_City.FindEntity(city => city.f_pos == Option.I.f_worldpos) is { } here ? $"点击{here.f_showname}入城，或点选他城启程"
        : "点选一座城池，即可启程";

    public void UpdateInfo()
    {
        FanhuibuttonText.Caption = "返回" + ZhuJue.I.f_suoshu;
        BattleText.Caption = M_S_Battle.FindEntity(Sieges.TouchesPlayersHome) is { } siege ? Sieges.NameOf(siege) : "";
        BattleText.Active = BattleText.Caption != "";
    }

    static Button ZoomButton(string name, string sign, Action clicked) =>
        new(sign, clicked) { AccessibleName = name, Skin = Skins.Round, Width = 72, Height = 72, Padding = 0, Label = { LineSpacing = 1 } };
}
