namespace Fenggu.Engine.Tests;

public sealed class CameraTests : StageTest
{
    readonly Camera camera;

    public CameraTests() => camera = Show(new Camera { Limits = new(0, 0, 8000, 6000), Center = new(4000, 3000) });

    [Fact]
    public void The_view_stops_at_the_edge_of_the_world()
    {
        camera.Zoom = 2;
        camera.Center = new(-500, 9000);
        Assert.Equal(new(0, 5280, 1280, 720), camera.View);
    }

    [Fact]
    public void A_city_is_clicked_where_the_zoom_shows_it()
    {
        camera.Add(new Button("洛阳", Tell("洛阳")).At(4600, 3200, Anchor.Center));
        camera.Zoom = 2;
        Player.ClickAt(Stage.Canvas.Center + new Vector2(1200, 400));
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
