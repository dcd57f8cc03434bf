namespace Fenggu.Game;

/// <summary>The walk along a route. It lies over the whole screen, so that a click anywhere, or Space, hurries it.</summary>
public sealed class Journey : Stack
{
    const float StepSeconds = 0.1f, HurryFactor = 6;

    readonly Vector2[] line;
    readonly int firstDay = Option.f_day;
    readonly JiJie firstSeason = Option.I.f_jijie;
    readonly Text hint = new("点击或按空格键 快马加鞭", Theme.Small, Theme.Cream) { Background = Art.DarkPanel, Padding = (48, 18), Wrap = false };

    /// <param name="line">Where the traveller stands, then one place on the sheet for each point of the route.</param>
    public Journey(Vector2[] line)
    {
        this.line = line;
        AccessibleName = "快马加鞭";
        Clicked = Hurry;
        BindKey(Key.Space, Hurry);
        Add(hint.Anchored(Anchor.Bottom, y: -40));
    }

    public Action? Moved { get; set; }

    public Action? Arrived { get; set; }

    /// <summary>How long the whole walk takes unhurried.</summary>
    public float Seconds => AllSteps * StepSeconds;

    /// <summary>The steps that lie behind, the last perhaps in part.</summary>
    public float Steps { get; private set; }

    public Vector2 Reached => MapSheet.Along(line, Steps);

    /// <summary>The season of the day the walk has come to; the calendar is at its end already.</summary>
    public JiJie Season => (JiJie)Math.Clamp(Day / GameDay.DaysInSeason, (int)firstSeason, (int)Option.I.f_jijie);

    int AllSteps => line.Length - 1;

    int Day => Mathf.RoundToInt(float.Lerp(firstDay, Option.f_day, Steps / AllSteps));

    public void Begin() => WalkRest(Seconds);

    void Hurry()
    {
        if (!hint.Active) return;
        hint.Active = false;
        var seconds = (AllSteps - Steps) * StepSeconds / HurryFactor;
        MainUI.ShowDaysRunning(Day, ZhuJue.f_tili, seconds, null);
        StopTweens();
        WalkRest(seconds);
    }

    void WalkRest(float seconds) => Animate(Steps, AllSteps, seconds, StepTo).Eased(Ease.Linear).Then(() =>
    {
        Destroy();
        Arrived?.Invoke();
    });

    void StepTo(float steps)
    {
        Steps = steps;
        Moved?.Invoke();
    }
}
