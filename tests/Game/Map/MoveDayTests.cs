namespace Fenggu.Game.Tests;

public sealed class MoveDayTests : MapTest
{
    readonly ManualResetEventSlim gate = new();
    readonly List<MapPath> journeys = [];

    public MoveDayTests() => Player.Stage.IsRealTime = true;

    public override void Dispose()
    {
        gate.Set();
        base.Dispose();
    }

    [Fact]
    public void A_second_job_waits_for_the_first()
    {
        var first = SlowJob();
        var second = Job();
        Thread.Sleep(50);
        Assert.False(second.isFinish);
        gate.Set();
        Await(() => first.isFinish && second.isFinish);
        Assert.Equal($"<color=#790000>{CamaraManager.GetMoveDay(second.mapPath!.weight)}</color>天", second.GetText());
    }

    [Fact]
    public void A_dropped_job_runs_only_when_somebody_waits_for_it()
    {
        var first = SlowJob();
        var dropped = Job();
        var third = Job();
        gate.Set();
        Await(() => first.isFinish && third.isFinish);
        Assert.False(dropped.isFinish);
        GameWindow.ShowLuXianJiSuanWindow().Init(dropped);
        Await(() => journeys.Count == 1);
    }

    [Fact]
    public void A_preview_confirmed_too_early_hands_its_job_to_the_wait_window()
    {
        SlowJob();
        Player.Click("小沛");
        Player.Find<ZsCityWindow>().confirm();
        Assert.IsType<LuXianJiSuanWindow>(GameWindow.Top);
        Await(() => Map.IsMoving);
    }

    [Fact]
    public void The_wait_window_counts_dots_and_then_sets_out()
    {
        GameWindow.ShowLuXianJiSuanWindow().Init(SlowJob());
        foreach (var dots in new[] { ".", "..", "...", "." })
        {
            Player.Advance(0.1f);
            Assert.Contains("计算路线中" + dots, Player.Texts());
            Player.Advance(0.44f);
        }
        gate.Set();
        Await(() => journeys.Count == 1);
        Assert.Null(GameWindow.Top);
    }

    [Fact]
    public void A_search_that_fails_frees_the_player()
    {
        GameWindow.ShowLuXianJiSuanWindow().Init(Job((_, _) => throw new InvalidOperationException("no grid")));
        Await(() => GameWindow.Top == null);
        Assert.Empty(journeys);
        Assert.Contains("no grid", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void One_who_is_there_needs_no_route()
    {
        var job = new MoveDay(Home);
        Await(() => job.isFinish);
        Assert.Equal((0, null), (job.day, job.mapPath));
    }

    MoveDay Job(Func<Vector2, Vector2, MapPath>? search = null) => new(City("长安").f_city.f_pos, journeys.Add, isClear: true, search);

    MoveDay SlowJob() => Job((start, end) =>
    {
        gate.Wait();
        return BigMapMove.findPath(start, end);
    });

    void Await(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Player.Advance(0);
        return condition();
    }, TimeSpan.FromSeconds(30)));
}
