namespace Fenggu.Game;

/// <summary>A travel-time job: searches the route to a city or a map point off the frame. Its holder polls it.</summary>
public sealed partial class MoveDay
{
    const float DotSeconds = 0.5f;
    static readonly string[] temp = [".", "..", "..."];

    // Taken when the job is made, so that the worker reads no table that play changes.
    readonly Vector2 start = Option.I.f_worldpos, target;
    readonly Pace pace = Pace.OfPlayer;
    readonly Func<Vector2, Vector2, MapPath> search;
    readonly Action<MapPath> setOut;
    volatile bool finished;
    int i = -1;
    double time = double.NegativeInfinity;

    public MoveDay(M_S_MapPoint mapPoint, bool isClear = false)
        : this(mapPoint.f_pos, path => CamaraManager.GoToPoint(mapPoint, path), isClear) { }

    public MoveDay(M_S_CityPoint cityPoint, bool isClear = false) : this(M_S_City.Require(cityPoint.f_city), isClear) { }

    public MoveDay(M_S_City city, bool isClear = false)
        : this(city.f_city.f_pos, path => CamaraManager.GoToCity(city.f_name, path), isClear) { }

    internal MoveDay(Vector2 target, Action<MapPath> setOut, bool isClear, Func<Vector2, Vector2, MapPath>? search = null)
    {
        this.target = target;
        this.setOut = setOut;
        this.search = search ?? BigMapMove.findPath;
        AddThread(this, isClear);
    }

    public bool isFinish => finished;

    /// <summary>The days of the route's weight; a journey itself is charged by the straight distance.</summary>
    public int day { get; private set; }

    /// <summary>None for one who is there already, or when the search failed.</summary>
    public MapPath? mapPath { get; private set; }

    /// <summary>Sets out along the route, if there is one.</summary>
    public void Go()
    {
        if (mapPath != null) setOut(mapPath);
    }

    public string GetText() => isFinish ? DayWords.Of(day) : Dots();

    public string GetText2() => isFinish ? $"{day}" : Dots();

    string Dots()
    {
        if (Stage.Current.Time - time > DotSeconds)
        {
            time = Stage.Current.Time;
            i = (i + 1) % temp.Length;
        }
        return temp[i];
    }

    void Work()
    {
        if (start != target) Guard.Run(() => mapPath = search(start, target));
        day = pace.DaysFor(mapPath?.weight ?? 0);
        finished = true;
    }
}
