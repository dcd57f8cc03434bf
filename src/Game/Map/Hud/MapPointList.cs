namespace Fenggu.Game;

/// <summary>The map's list of missions, events and bandit camps, which folds away under its button.</summary>
public sealed class MapPointList : VBox
{
    const float RowHeight = 84, MostRows = 6, FoldSeconds = 0.2f, Rim = 14;
    static readonly Vector2 OpenButton = new(420, 80), FoldedButton = new(300, 100);

    readonly GameButton toggle;
    readonly Picture MapPointButtonArrow = new(Art.Arrow, 32, 32) { Tint = Theme.Gold, Anchor = Anchor.Right, Position = new(14, 0) };
    readonly ScrollViewContentVertical<MapMissionOption> MapPointScrollView = new(RowHeight) { EmptyText = "眼下无事" };
    readonly Stack MissionNode;
    List<M_S_MapPoint> _MapPoints = [];

    public MapPointList() : base(gap: 8)
    {
        Align = Align.Start;
        toggle = Add(new GameButton("任务列表", ShowHideMission) { Children = { MapPointButtonArrow } });
        MissionNode = Add(new Stack { MapPointScrollView }.Sized(720).Padded(Rim));
        MissionNode.Background = new Surface(Theme.Paper, 8, Theme.Faded, 3);
        MissionNode.BlocksPointer = true;
    }

    public void ShowHideMission()
    {
        Option.I.f_map_showmission = !Option.I.f_map_showmission;
        Show(FoldSeconds);
    }

    /// <summary>Unfolds or folds, as the save has it.</summary>
    public void Show(float seconds)
    {
        var isOpen = Option.I.f_map_showmission;
        MissionNode.Active = isOpen;
        if (isOpen) InitMission();
        foreach (var part in new Node[] { MapPointButtonArrow, toggle, MissionNode }) part.StopTweens();
        Tween[] changes =
        [
            MapPointButtonArrow.RotateTo(isOpen ? 180 : 90, seconds), toggle.ResizeTo(isOpen ? OpenButton : FoldedButton, seconds),
            MissionNode.FadeTo(isOpen ? 1 : 0, seconds),
        ];
        if (seconds == 0) Array.ForEach(changes, change => change.Complete());
    }

    public void InitMission()
    {
        var listed = M_S_MapPoint.All.Where(point => point.f_type != MapPointType.战场 && !point.f_ishide && point.HasPlace());
        _MapPoints = listed.OrderBy(point => point.f_type).ToList();
        MapPointScrollView.Height = Math.Clamp(_MapPoints.Count, 1, MostRows) * RowHeight;
        MapPointScrollView.init(_MapPoints.Count, initMissionOption);
    }

    void initMissionOption(int index, MapMissionOption row) => row.init(_MapPoints[index]);
}
