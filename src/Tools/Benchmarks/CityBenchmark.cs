using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>What is left to paint on arriving in a city, and the frames of a round through its facilities, at 1920 × 1080 on the CPU alone.</summary>
sealed class CityBenchmark : IBenchmark
{
    const float FrameSeconds = 1 / 60f;
    const int ZoomFrames = 13, WalkFrames = 37;

    public IEnumerable<Figure> Measure()
    {
        Headless.StartWithStage(seed: 1);
        var player = CitySamples.Arrive();
        var renderer = new Renderer(new PictureLibrary());
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));

        List<double> Frames(int count) => [.. Enumerable.Range(0, count).Select(_ => Frame())];
        double Frame()
        {
            var time = Timing.Milliseconds(() =>
            {
                player.Stage.Advance(FrameSeconds);
                renderer.Draw(player.Stage, surface.Canvas, new Viewport(1920, 1080));
            });
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, 1000 * FrameSeconds - time)));
            return time;
        }
        void FinishPainting()
        {
            do Frames(2);
            while (renderer.Pictures.IsPainting);
        }

        yield return new("city_first_picture", Timing.Milliseconds(FinishPainting), "ms");
        Frames(30);
        List<double> streets = Frames(60), zooming = [], walking = [], sharpening = [];
        foreach (var facility in player.All<SheShiButton>().Select(sign => sign.SheShiName).Where(name => name != "官邸").ToList())
        {
            player.Click(facility);
            zooming.AddRange(Frames(ZoomFrames));
            walking.AddRange(Frames(WalkFrames));
            sharpening.Add(Timing.Milliseconds(FinishPainting));
            player.Press(Key.Escape);
            zooming.AddRange(Frames(ZoomFrames));
            Frames(10);
        }
        foreach (var (name, times) in new[] { ("streets", streets), ("zoom", zooming), ("walk", walking) })
        {
            times.Sort();
            yield return new($"city_{name}_frame", times[times.Count / 2], "ms");
            yield return new($"city_{name}_frame_p95", times[times.Count * 95 / 100], "ms");
        }
        yield return new("city_sharp_after_walk", sharpening.Max(), "ms");

        Option.I.f_city = "";
        GameController.LoadMap();
        player.Stage.IsRealTime = true;
        FinishPainting();
        var home = ZhuJue.City!.f_city;
        CamaraManager.GoTiCityImmediate(M_G_City.All.Where(city => city != home).MinBy(city => city.DistanceTo(home.f_pos))!.f_name);
        do Frames(1);
        while (Option.I.f_city == "");
        // The map, which is painted again meanwhile, isn't waited for.
        player.Stage.IsRealTime = false;
        yield return new("city_wait_after_shortest_journey", Timing.Milliseconds(() =>
        {
            do Frames(2);
            while (renderer.Pictures.IsLacking);
        }), "ms");
    }
}
