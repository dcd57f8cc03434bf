namespace Fenggu.Game;

/// <summary>设施: a facility seen from above. The whole building takes the click; its sign shows who and what waits there.</summary>
public sealed class SheShiButton : Button
{
    const int MostFaces = 4, NamesALine = 2;

    readonly M_G_SheShi facility;
    readonly Picture plaque = new(Signs.Plaque, 212, 112) { Anchor = Anchor.Bottom, Position = new(0, -34) };
    readonly HBox faces = new(2) { Anchor = Anchor.Bottom, Origin = Anchor.Top, Position = new(0, -36) };
    readonly Text roll = new("", Theme.Small, Theme.Cream) { Align = Align.Center, Wrap = false, LineSpacing = 1.25f };
    readonly Stack card = new() { Background = Art.DarkPanel, Padding = (28, 16), Active = false, IgnoresPointer = true };
    readonly Picture marker = new(Signs.Medal, 76, 76) { Padding = 10, Active = false };
    List<M_S_WuJiang> present = [];

    public SheShiButton(M_G_SheShi facility)
    {
        AccessibleName = facility.f_sheshiname;
        this.facility = facility;
        Width = 280;
        Height = 270;
        Clicked = onClick;
        HoverChanged = Light;
        plaque.Add(new Text(SheShiName, 46, Theme.Cream)
        {
            Face = FontFace.Brush, Align = Align.Center, VerticalAlign = Align.Center, Wrap = false, Margin = (0, 34, 0, 4),
            LetterSpacing = SheShiName.Length > 2 ? 0 : 10,
        });
        plaque.Add(marker.Anchored(Anchor.TopRight, 40, -10)).Add(CityPointImg);
        card.Add(roll);
        Add(plaque, faces, new Node { card.At(0, 0, Anchor.Bottom) }.Anchored(Anchor.Bottom, 0, -152));
    }

    public string SheShiName => facility.f_sheshiname;

    public Picture CityPointImg { get; } = new(PictureFolder.MapPoints.PathOf("军事1"));

    public void onClick() => CityManager.SheShiClick(facility);

    protected override bool Covers(Vector2 point) => (LocalBounds with { Height = Size.Y + 30 }).Contains(point);

    protected override void OnStart()
    {
        GameTutor.RegisterListener(SheShiName, plaque);
        Watch(ShowPresent);
        Watch(MarkMissions);
    }

    protected override void OnShown() => ShowPresent();

    void MarkMissions()
    {
        var city = Option.I.f_city;
        if (SheShiName == "官署" && ZhuJue.I.f_suoshu == city) MarkReport();
        else marker.Active = CityPoints.In(city, SheShiName).Exists(point => point.f_type == CityPointType.任务);
    }

    /// <summary>At home the office waits for the report of a finished mission.</summary>
    void MarkReport()
    {
        var done = M_S_MissionII.FindEntity(mission => mission.f_isaccept && mission.f_isfinish);
        if (done?.f_mission is { } kind && !marker.Active && ZhuJue.I.f_wj_zhiye == ZhiYe.武官)
            CityPointImg.Path = PictureFolder.MapPoints.PathOf($"军事{(int)kind.f_level + 1}");
        marker.Active = done != null;
    }

    void ShowPresent()
    {
        var now = Gathering.SortSheShiWuJiang(Gathering.In(Option.I.f_city, SheShiName));
        if (now.SequenceEqual(present)) return;
        present = now;
        faces.DestroyChildren();
        var shown = present.Count > MostFaces ? MostFaces - 1 : present.Count;
        faces.Add(present.Take(shown).Select(person => new PortraitFrame(60, path: person.TouXiang())));
        if (shown < present.Count) faces.Add(new Chip($"+{present.Count - shown}", Theme.Ebony) { Padding = (10, 0) });
        var names = present.Take(Gathering.MostShown).Select(SheShiNPC.ColoredName);
        roll.Value = string.Join("\n", names.Chunk(NamesALine).Select(line => string.Join("　", line)));
    }

    void Light(bool isOver)
    {
        plaque.Path = isOver ? Signs.LitPlaque : Signs.Plaque;
        plaque.StopTweens();
        plaque.MoveTo(new(0, isOver ? -42 : -34), 0.1f);
        card.Active = isOver && present.Count > 0;
    }
}
