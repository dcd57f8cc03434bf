namespace Fenggu.Engine.Tests;

public sealed class TimeTests : StageTest
{
    readonly Node node;

    public TimeTests() => node = Show(new Node());

    [Fact]
    public void A_timer_is_due_on_the_dot_and_once()
    {
        node.After(0.5f, Tell("due"));
        Player.Advance(0.48f);
        AssertStory("");
        Player.Advance(0.02f);
        AssertStory("due");
        Player.Advance(2);
        AssertStory("due");
    }

    [Fact]
    public void Hiding_cancels_timers_pauses_repeats_and_lets_tweens_finish()
    {
        node.After(1, Tell("timer"));
        node.Every(1, Tell("repeat"));
        node.FadeTo(0, 1).Then(Tell("tween"));
        node.Active = false;
        Player.Advance(5);
        node.Active = true;
        Player.Advance(2);
        AssertStory("tween repeat repeat");
    }

    [Fact]
    public void Nothing_outlives_its_node()
    {
        var child = node.Add(new Node());
        child.After(1, Tell("timer"));
        child.MoveTo(new(9, 9), 1).Then(Tell("tween"));
        node.Destroy();
        child.After(0, Tell("late"));
        Player.Advance(2);
        AssertStory("");
        Assert.True(Stage.IsAsleep);
    }

    [Fact]
    public void A_job_made_in_a_constructor_waits_for_the_stage()
    {
        var loose = new Node().With(n => n.After(1, Tell("due")));
        Player.Advance(5);
        Show(loose);
        Player.Advance(0.9f);
        AssertStory("");
        Player.Settle();
        AssertStory("due");
    }

    [Fact]
    public void A_stopped_tween_stays_where_it_is_and_a_completed_one_arrives()
    {
        var stopped = node.MoveTo(new(100, 0), 1).Eased(Ease.Linear).Then(Tell("stopped"));
        var completed = node.FadeTo(0, 9).Then(Tell("completed"));
        Player.Advance(0.5f);
        stopped.Stop();
        completed.Complete();
        Player.Advance(10);
        Assert.Equal(50, node.Position.X, 0.01);
        Assert.Equal(0, node.Opacity);
        AssertStory("completed");
    }

    [Theory, InlineData(0.1f, 50, 0), InlineData(0.3f, 100, 150), InlineData(0.4f, 100, 300), InlineData(9, 100, 300)]
    public void A_path_gives_each_leg_the_same_time(float seconds, float x, float y)
    {
        node.MoveAlong([new(100, 0), new(100, 300)], 0.4f);
        Player.Advance(seconds);
        Assert.True(Vector2.Distance(new(x, y), node.Position) < 0.01f, $"at {node.Position}");
    }

    [Theory, InlineData(0.5f, 0), InlineData(1.2f, 20), InlineData(2.2f, 80), InlineData(9.1f, 10)]
    public void A_delayed_yoyo_goes_there_and_back(float seconds, float degrees)
    {
        node.RotateTo(100, 1).Eased(Ease.Linear).Delayed(1).Looped(yoyo: true);
        Player.Advance(seconds);
        Assert.Equal(degrees, node.Rotation, 0.01);
    }

    [Fact]
    public void Stopping_a_sequence_stops_its_step_and_starts_no_other()
    {
        node.Sequence(() => node.MoveTo(new(100, 0), 1), () => node.MoveTo(new(100, 100), 1).Eased(Ease.Linear), () => node.FadeTo(0, 1))
            .Then(Tell("end"));
        Player.Advance(1.5f);
        node.StopTweens();
        Player.Advance(5);
        Assert.Equal(100, node.Position.X);
        Assert.InRange(node.Position.Y, 45, 50);
        Assert.Equal(1, node.Opacity);
        AssertStory("");
    }

    [Fact]
    public void Settling_waits_for_all_that_ends_and_for_nothing_else()
    {
        IEnumerable<Wait> Steps()
        {
            yield return 2;
            yield return node.FadeTo(0.5f, 1);
            Story.Add("asking");
            yield return Wait.Until(() => false);
        }

        node.ScaleTo(2, 1).Looped();
        node.Every(1, () => { });
        node.RunRoutine(Steps());
        Player.Settle();
        AssertStory("asking");
        Assert.InRange(Stage.Time, 3, 3.2);
    }

    [Fact]
    public void A_repeat_that_throws_is_logged_once()
    {
        node.EveryFrame(() => throw new InvalidOperationException("坏了"));
        Player.Advance(1);
        TakeError("坏了");
    }
}
