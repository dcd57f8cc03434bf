namespace Fenggu.Game;

/// <summary>The marker of a map point. While its point is chosen it rises from its shadow.</summary>
public sealed class MapPointButton : Button
{
    const float Side = 112, TokenSide = 84, Lift = 26, LiftSeconds = 0.2f;

    readonly Picture shadow = new(null, 90, 36) { Anchor = Anchor.Bottom, Position = new(0, 16) };
    readonly Picture icon = new(null, Side, Side) { Focus = Anchor.Bottom, Pivot = Anchor.Bottom };
    readonly Chip namelabel = new() { Anchor = Anchor.Bottom, Origin = Anchor.Top, Position = new(0, 12) };
    M_S_MapPoint? _MapPoint;

    public MapPointButton()
    {
        Clicked = onClick;
        Width = Side;
        Height = Side;
        HoverChanged = isOver => icon.Scale = isOver ? 1.12f : 1;
        // In a plain node the label may be wider than the marker.
        Add(shadow, icon, new Node { namelabel });
    }

    public bool IsLifted { get; private set; }

    public void init(M_S_MapPoint mapPoint)
    {
        _MapPoint = mapPoint;
        AccessibleName = mapPoint.f_showname;
        icon.Path = MapIcons.MarkerOf(mapPoint);
        shadow.Path = MapIcons.ShadowOf(mapPoint);
        // Many of these lie round the home city, so they get a small, quiet token in place of a pin.
        var side = mapPoint.f_type == MapPointType.随机事件 ? TokenSide : Side;
        (Width, Height) = (side, side);
        (icon.Width, icon.Height) = (side, side);
        shadow.Scale = side / Side;
        namelabel.Show(mapPoint.f_showname, Theme.Oxblood);
        namelabel.Active = mapPoint.f_type == MapPointType.战场;
        this.At(MapSheet.PlaceOf(mapPoint.f_pos), Anchor.Bottom);
    }

    public void onClick()
    {
        if (_MapPoint is { IsDeleted: false } point) CamaraManager.GoToPoint(point);
    }

    internal void Refresh()
    {
        if (_MapPoint is not { IsDeleted: false } point) Destroy();
        else if (point.f_type is not (MapPointType.随机事件 or MapPointType.战场) && CamaraManager.isCurrentPointer(point) != IsLifted)
        {
            IsLifted = !IsLifted;
            icon.StopTweens();
            icon.MoveTo(new(0, IsLifted ? -Lift : 0), LiftSeconds).Eased(Ease.OutBack);
        }
    }
}
