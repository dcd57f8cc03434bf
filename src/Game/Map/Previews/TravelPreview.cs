namespace Fenggu.Game;

/// <summary>
/// What every preview of a journey shares: it stands beside the map, which shows the route; it tells the days and sets out on
/// confirmation. Fill <see cref="Screen.Body"/> and call one of the `Plan` methods from `init`.
/// </summary>
public abstract class TravelPreview : Window
{
    const float SideRoom = 56, EasternPart = 0.6f;

    readonly Text YiDongTianShu = new("", Theme.Large, Theme.Oxblood) { Wrap = false };
    readonly Text overrun = new("", Theme.Small, Theme.Vermilion) { Wrap = false, Active = false };
    Action<MapPath>? setOut;
    Action? reopen;
    MapPath? _Path;

    protected TravelPreview(float width = 1000) : base(width)
    {
        Background = Color.Clear;
        ClickedAt = ClickBeside;
        AccessibleName = "收起";
        CamaraManager.instance?.LendControls(this);
        Frame.Insert(Frame.Children.IndexOf(Buttons), new Stack { new HBox(12) { YiDongTianShu, overrun }.Anchored(Anchor.Center) });
        Buttons.Add("前往", confirm);
        Watch(TakePath);
    }

    /// <summary>The search for the route, until its result is taken.</summary>
    protected MoveDay? moveDay { get; private set; }

    public virtual void confirm()
    {
        Close();
        if (_Path != null) setOut?.Invoke(_Path);
        else if (moveDay != null) GameWindow.ShowLuXianJiSuanWindow().Init(moveDay);
    }

    public void close() => Close();

    protected void Plan(M_S_City city, MapPath? path)
    {
        setOut = route => CamaraManager.GoToCity(city.f_name, route);
        reopen = () => CamaraManager.ShowCity(city.f_name, null);
        Plan(city.f_city.f_pos, path, new MoveDay(city, isClear: true));
    }

    /// <returns>The search for the route.</returns>
    protected MoveDay Plan(M_S_MapPoint point, MapPath? path)
    {
        setOut = route => CamaraManager.GoToPoint(point, route);
        reopen = () => CamaraManager.ShowPoint(point, null);
        var job = new MoveDay(point, isClear: true);
        Plan(point.f_pos, path, job);
        return job;
    }

    /// <summary>For previews that reckon by the route where they are handed one.</summary>
    protected void ShowDaysOf(MapPath? path)
    {
        if (path != null) ShowDays(CamaraManager.GetMoveDay(path.weight));
    }

    /// <summary>Pages lie beneath windows, so the preview makes way for one; the step back from that page opens it again.</summary>
    protected void Visit(Action openPage)
    {
        GamePage.Reset();
        GamePage.histories.Add(new(GetType().Name, null, _ => Return()));
        openPage();
        if (GamePage.isShowing()) Close();
        else GamePage.Reset();
    }

    /// <summary>Sends a link through <see cref="Visit"/>. Call it after each `Show` of the link.</summary>
    protected void Lead(NameLink link)
    {
        if (link.Clicked is { } openPage) link.Clicked = () => Visit(openPage);
    }

    protected override void OnDestroy()
    {
        CamaraManager.instance?.ShowRoute(null);
        CamaraManager.instance?.HidePointer();
    }

    void Plan(Vector2 target, MapPath? path, MoveDay job)
    {
        _Path = path;
        moveDay = job;
        ShowDays(CamaraManager.GetMoveDay(target));
        StandBeside(target);
        TakePath();
    }

    /// <summary>A click beside the window puts it away, and one on a city goes on to that city.</summary>
    void ClickBeside(Vector2 point)
    {
        var city = CamaraManager.instance?.CityAt(ToCanvas(point));
        Close();
        city?.onClick();
    }

    void ShowDays(int days)
    {
        var left = GameDay.LeftInYear;
        YiDongTianShu.Value = $"【 路程 {days} 天 】";
        overrun.Active = days >= left;
        overrun.Value = left > 0 ? "此行将过岁末" : "来年方可启程";
    }

    /// <summary>The map cannot move beyond its edge, so the window takes the side away from the target.</summary>
    void StandBeside(Vector2 target)
    {
        var isLeft = target.X > EasternPart * WorldLayout.Width;
        var covered = Frame.Width.GetValueOrDefault() + SideRoom;
        Frame.Anchored(isLeft ? Anchor.Left : Anchor.Right, isLeft ? SideRoom : -SideRoom, MainUI.BarHeight / 2);
        CamaraManager.instance?.LookBeside(target, isLeft ? (covered, 0, 0, 0) : (0, 0, covered, 0));
    }

    void TakePath()
    {
        if (moveDay is not { isFinish: true } job) return;
        _Path = _Path ?? job.mapPath;
        moveDay = null;
        CamaraManager.instance?.ShowRoute(_Path);
    }

    void Return()
    {
        GamePage.Reset();
        GamePage.CloseAll();
        reopen?.Invoke();
    }
}
