namespace Fenggu.Engine.Tests;

public sealed class LifeTests : StageTest
{
    sealed class Witness(List<string> story, string name = "") : Node
    {
        public int FixedSteps { get; private set; }
        public Action? Woken { get; set; }

        protected override void OnWake()
        {
            story.Add(name + "wake");
            Woken?.Invoke();
        }

        protected override void OnStart() => story.Add(name + "start");
        protected override void OnShown() => story.Add(name + "shown");
        protected override void OnHidden() => story.Add(name + "hidden");
        protected override void OnDestroy() => story.Add(name + "destroy");
        protected internal override void OnFrame(float seconds) => story.Add(name + "frame");
        protected internal override void OnFixedStep() => FixedSteps++;
    }

    [Fact]
    public void A_node_wakes_when_added_and_starts_after_its_opener_has_set_it_up()
    {
        var node = Show(new Witness(Story));
        Story.Add("set-up");
        Stage.Advance(0.01f);
        node.Parent!.Active = false;
        Stage.Advance(0.01f);
        node.Parent.Active = true;
        Stage.Advance(0.01f);
        node.Destroy();
        node.Destroy();
        Stage.Advance(0.01f);
        AssertStory("wake shown set-up start frame hidden shown frame hidden destroy");
    }

    [Fact]
    public void An_inactive_node_wakes_only_when_it_is_first_shown()
    {
        var node = Show(new Witness(Story) { Active = false });
        Player.Advance(1);
        AssertStory("");
        node.Active = true;
        AssertStory("wake shown");
    }

    [Fact]
    public void A_node_that_destroys_itself_while_waking_never_starts()
    {
        var node = new Witness(Story) { Children = { new Witness(Story, "child-") } };
        node.Woken = node.Destroy;
        Show(node);
        Player.Advance(1);
        AssertStory("wake hidden child-destroy destroy");
    }

    [Theory, InlineData(50), InlineData(60), InlineData(7), InlineData(144)]
    public void Fixed_steps_do_not_depend_on_the_frame_rate(int rate)
    {
        var node = Show(new Witness([]));
        for (var frame = 0; frame < 10 * rate; frame++) Stage.Advance(1f / rate);
        Assert.Equal(500, node.FixedSteps);
    }

    [Fact]
    public void Moving_a_node_keeps_it_alive_and_destroying_is_immediate()
    {
        var first = Show(new Node());
        var second = Show(new Node());
        var node = first.Add(new Witness(Story));
        node.WhenDestroyed(Tell("unsubscribed"));
        second.Add(node);
        Assert.Equal((0, 1), (first.Children.Count, second.Children.Count));
        second.DestroyChildren();
        Assert.Empty(second.Children);
        AssertStory("wake shown hidden destroy unsubscribed");
        Assert.Throws<InvalidOperationException>(() => first.Add(node));
    }

    [Fact]
    public void The_old_scene_ends_before_the_new_one_is_built_and_layers_outlive_both()
    {
        var results = Stage.Layer(20).Add(new Text("结果"));
        Stage.Load(() => new Text("甲")).WhenDestroyed(Tell("ended"));
        Stage.Load(() => new Text("乙").With(_ => Story.Add("built")));
        AssertStory("ended built");
        Assert.Equal(["乙", "结果"], Player.Texts());
        Assert.True(results.IsShown);
    }

    [Fact]
    public void A_held_scene_waits_ready_until_it_is_let_in()
    {
        Stage.Load(() => new Text("甲"));
        var load = Stage.LoadInSteps([0.3f, 0.6f], () => new Text("乙"), hold: true);
        Stage.Advance(0.02f);
        Assert.Equal(0.3f, load.Progress);
        Player.Settle();
        Assert.True(load.IsReady && Stage.IsLoading && Player.Sees("甲"));
        load.Hold = false;
        Player.Settle();
        Assert.True(load.IsDone);
        Assert.Equal(["乙"], Player.Texts());
    }

    [Fact]
    public void A_scene_loaded_at_once_drops_the_one_on_its_way()
    {
        Stage.LoadInSteps([0.5f], () => new Text("迟到"));
        Stage.Load(() => new Text("甲"));
        Player.Settle();
        Assert.Equal(["甲"], Player.Texts());
    }

    [Fact]
    public void Posts_from_many_threads_all_arrive_and_a_faulty_one_stops_nothing()
    {
        var arrived = 0;
        Stage.Post(() => throw new InvalidOperationException("坏了"));
        Parallel.For(0, 1000, _ => Stage.Post(() => arrived++));
        Assert.Equal(0, arrived);
        Stage.Advance(0);
        Assert.Equal(1000, arrived);
        TakeError("坏了");
    }
}
