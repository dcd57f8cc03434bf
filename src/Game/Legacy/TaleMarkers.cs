namespace Fenggu.Game;

/// <summary>The map points at which a step of the story or an older event waits for the player.</summary>
static class TaleMarkers
{
    public static M_S_MapPoint Place(MapPointType type, string eventName, string title, Vector2 cell) => M_S_MapPoint.NewEntity(point =>
    {
        point.f_name = ID.create();
        point.f_showname = title;
        point.f_param = [eventName];
        point.f_pos = cell;
        point.f_type = type;
    });
}
