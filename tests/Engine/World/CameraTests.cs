namespace Fenggu.Engine.Tests;

public sealed class CameraTests : StageTest
{
    readonly Camera camera;

    public CameraTests() =>
        camera = Show(new Camera { Limits = new(0, 0, 8000, 6000), Center = new(4000, 3000), PansByDrag = true, ZoomsByWheel = true });

    [Fact]
    public void The_world_sticks_to_the_pointer_and_stops_at_its_edge()
    {
        camera.Zoom = 2;
        Player.Drag(new(1000, 700), new(1400, 700));
        Assert.Equal(new(3800, 3000), camera.Center);
        camera.Center = new(-500, 9000);
        Assert.Equal(new(0, 5280, 1280, 720), camera.View);
    }

    [Fact]
    public void Zooming_keeps_the_city_under_the_pointer()
    {
        var city = camera.Add(new Button("洛阳", Tell("洛阳")).At(4600, 3200, Anchor.Center));
        var before = city.Bounds.Center;
        Player.Wheel(city, 3);
        Assert.True(camera.Zoom > 1.3f && Vector2.Distance(before, city.Bounds.Center) < 0.1f);
        Player.ClickAt(before);
        AssertStory("洛阳");
    }

    [Fact]
    public void A_burst_of_particles_clears_itself_away()
    {
        var sparks = camera.Add(new Particles { DestroyWhenDone = true });
        sparks.Burst(30);
        Player.Advance(0.4f);
        Assert.Equal(30, sparks.Count);
        Player.Advance(0.7f);
        Assert.True(sparks.IsDestroyed && Stage.IsAsleep);
    }
}
