namespace Fenggu.Game;

/// <summary>A mission, a duty or the government hall, offered inside a facility.</summary>
public sealed class CityPointButton : Button
{
    public static readonly Color MissionColor = Color.Bytes(244, 194, 54);
    public static readonly Color ZhiQuanColor = Color.Bytes(178, 195, 229);
    public static readonly Color ZhengTingColor = Color.Bytes(255, 232, 1);

    readonly Picture back = new(Art.Chip, 104, 104) { Fit = Fit.Stretch, Padding = 8 };
    readonly Picture icon = new();
    readonly Text nameLabel = new("", 52, Theme.Cream) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 8, LineSpacing = 1.2f };
    readonly Text CD_Text = new("", Theme.Small, Theme.Cream) { Wrap = false, LineSpacing = 1.2f };
    M_S_CityPoint? _CityPoint;

    public CityPointButton()
    {
        Skin = Skins.Dark;
        MinWidth = 400;
        Padding = (24, 22, 36, 22);
        Clicked = OnClick;
        back.Add(icon);
        Add(new HBox(28) { back, new VBox { nameLabel, CD_Text } });
    }

    public void init(M_S_CityPoint point)
    {
        _CityPoint = point;
        AccessibleName = point.f_showname;
        nameLabel.Value = point.f_showname;
        back.Tint = point.f_color;
        icon.Path = PictureFolder.MapPoints.PathOf(point.f_icon);
        CheckCD(point);
        Watch(FollowPoint);
        GameTutor.RegisterListener(point.f_showname + "按钮", this);
    }

    public void OnClick()
    {
        var point = _CityPoint!;
        var key = point.f_showname;
        if (point.f_type == CityPointType.任务) PrepareMission(point);
        else if (point.f_type == CityPointType.职权) ZhiQuanManager.Prepare(point);
        else ZhengTingManager.Enter();
        GameTutor.Next(key);
    }

    void FollowPoint()
    {
        if (_CityPoint is { IsDeleted: false } point) CheckCD(point);
        else Destroy();
    }

    static void PrepareMission(M_S_CityPoint point)
    {
        if (M_S_MissionII.FindEntity(mission => mission.f_city_point == point) is { } found)
            GameWindow.ShowMissionPrepareWindow().init(found);
    }

    void CheckCD(M_S_CityPoint point)
    {
        var days = point.DaysLeft();
        Enabled = days == 0;
        CD_Text.Active = days > 0;
        icon.Grey = days > 0;
        if (days > 0) CD_Text.Value = $"准备时间:{days}天";
    }
}
