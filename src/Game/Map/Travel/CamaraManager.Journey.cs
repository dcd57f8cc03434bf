namespace Fenggu.Game;

// The journey: what it costs, and the walk that shows it.
public sealed partial class CamaraManager
{
    /// <summary>Cells a day without a horse.</summary>
    public const float _CharSpeed = 1.75f;

    public bool IsMoving { get; private set; }

    /// <summary>The days that a journey to a cell is charged: by the straight distance, whichever way the roads run.</summary>
    public static int GetMoveDay(Vector2 position) => GetMoveDay(BigMapMove.GetDistance(Option.I.f_worldpos, position));

    /// <summary>The days for the weight of a route.</summary>
    public static int GetMoveDay(float weight) => Pace.OfPlayer.DaysFor(weight);

    /// <summary>Days and place are booked together and at once, so that no save holds one without the other.</summary>
    public void Move(MapPath path, Vector2 target, Action<bool, MapPath> action)
    {
        if (path.path.Count == 0 || Readiness.IsOutOfDays()) return;
        IsMoving = true;
        var journey = new Journey(MapSheet.LineOf(zhujue.Position, path));
        var days = GetMoveDay(target);
        var lastpos = Vector2.Truncate(path.path[^1]);
        Option.I.f_worldpos = lastpos;
        Option.DayPass(days, journey.Seconds);
        MainUI.SetMask(true);

        ShowRoute(path);
        camera.Accompany(zhujue);
        journey.Moved = () => ShowProgress(journey);
        journey.Arrived = () => Arrive(lastpos, () => action(true, path));
        // Above the mask, which would swallow the click that hurries it.
        (GameController.instance ?? (Node)this).Add(journey).Begin();
    }

    void ShowProgress(Journey journey)
    {
        zhujue.RideTo(journey.Reached);
        route.Passed = journey.Steps;
        ShowSeason(journey.Season);
    }

    void Arrive(Vector2 cell, Action enter)
    {
        Pointer.Active = false;
        ShowRoute(null);
        camera.Halt();
        zhujue.Halt(isAtCity: M_MapTile.At(cell)?.f_tile_type == TileType.大地图_城);
        zhujuepos = cell;
        IsMoving = false;
        ChangeSeason();
        Guard.Run(enter);
        if (!IsMoving) MainUI.SetMask(false);
        DB.Save();
    }
}
