using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>The longest route search, and the world map in motion at 1920 × 1080 on the CPU alone.</summary>
sealed class MapBenchmark : IBenchmark
{
    const int Frames = 180;
    const float FrameSeconds = 1 / 60f;
    static readonly Viewport Screen = new(1920, 1080);

    public IEnumerable<Figure> Measure()
    {
        var player = Headless.StartWithStage(seed: 1);
        MapSamples.Open();
        player.Settle();
        yield return new("map_path_slowest", SlowestSearch(), "ms");

        var camera = player.Find<MapCamera>();
        (string Name, Action<int> Move)[] motions =
        [
            ("drag", frame => camera.Center += new Vector2(frame < Frames / 2 ? -14 : 14, 5)),
            ("zoom", frame => camera.SetZoom(float.Lerp(MapCamera.Farthest, MapCamera.Nearest, Math.Abs(frame % 120 - 60) / 60f))),
            ("journey", _ => CamaraManager.GoTiCityImmediate("交趾")),
        ];
        var renderer = new ScreenStudio().Renderer;
        renderer.Pictures.Patient = false;
        yield return new("map_preparation_on_title", Timing.Milliseconds(renderer.Pictures.Catalogue.Prepare().Wait), "ms");
        yield return new("map_first_painting", Screenful(player.Stage, renderer), "ms");
        yield return new("map_first_painting_afterwork", Timing.Milliseconds(() => DrawUntilSharp(player.Stage, renderer)), "ms");
        JiJie[] seasons = [JiJie.冬, JiJie.夏, JiJie.秋];
        yield return new("map_change_of_season", seasons.Average(season => TurnTo(season, player.Stage, renderer)), "ms");
        foreach (var (name, move) in motions)
        {
            var times = FrameTimes(player.Stage, renderer, move);
            yield return new($"map_frame_{name}", times[Frames / 2], "ms");
            yield return new($"map_frame_{name}_95th", times[Frames * 95 / 100], "ms");
        }
        yield return new("map_sharp_after_city", LeaveCityInWinter(player, renderer), "ms");
    }

    /// <summary>Between the outermost cells of the four corners and the two cities farthest apart.</summary>
    static double SlowestSearch()
    {
        Vector2[] corners = [new(1, 1), new(1, -1), new(-1, 1), new(-1, -1)];
        List<Vector2> ends =
        [
            .. corners.Select(corner => M_MapTile.All.Select(tile => tile.f_v2xy).MaxBy(cell => Vector2.Dot(cell, corner))),
            M_G_City.Require("襄平").f_pos, M_G_City.Require("交趾").f_pos,
        ];
        return ends.Max(start => ends.Max(end => Timing.MedianMilliseconds(3, () => BigMapMove.findPath(start, end))));
    }

    /// <summary>The season has turned while the player was in the city.</summary>
    static double LeaveCityInWinter(Driver player, Renderer renderer)
    {
        player.Settle();
        CamaraManager.ConfirmEnterCity(ZhuJue.I.f_suoshu);
        Option.I.f_jijie = JiJie.冬;
        player.Stage.IsRealTime = true;
        player.Settle();
        DrawUntilSharp(player.Stage, renderer);
        Option.I.f_city = "";
        GameController.LoadMap();
        player.Settle();
        return Timing.Milliseconds(() => DrawUntilSharp(player.Stage, renderer));
    }

    static double TurnTo(JiJie season, Stage stage, Renderer renderer)
    {
        DrawUntilSharp(stage, renderer);
        Option.I.f_jijie = season;
        CamaraManager.ChangeSeason();
        return Screenful(stage, renderer);
    }

    /// <summary>Until all that is in view is painted. The fade, the tiles around the view and the overview come after that.</summary>
    static double Screenful(Stage stage, Renderer renderer) => Timing.Milliseconds(() =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        // Tiles are ordered by the second frame that wants them.
        for (var frame = 0; frame < 2 || renderer.Pictures.IsLacking; frame++)
        {
            Thread.Sleep(frame == 0 ? 0 : 10);
            renderer.Draw(stage, surface.Canvas, Screen);
        }
    });

    static void DrawUntilSharp(Stage stage, Renderer renderer)
    {
        do
        {
            renderer.Snapshot(stage, Screen.Width, Screen.Height).Dispose();
            Thread.Sleep(10);
        }
        while (stage.NeedsDraw || renderer.Pictures.IsPainting);
    }

    /// <summary>At the pace of a real screen, so that the painting threads have the time they would have there.</summary>
    static List<double> FrameTimes(Stage stage, Renderer renderer, Action<int> move)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        DrawUntilSharp(stage, renderer);
        List<double> times = [];
        for (var frame = 0; frame < Frames; frame++)
        {
            times.Add(Timing.Milliseconds(() =>
            {
                move(frame);
                stage.Advance(FrameSeconds);
                renderer.Draw(stage, surface.Canvas, Screen);
            }));
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, 1000 * FrameSeconds - times[^1])));
        }
        return [.. times.Order()];
    }
}
