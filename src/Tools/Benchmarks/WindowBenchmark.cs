using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>From a click to the finished window, and one frame of scrolling the longest list; drawn at 1920 × 1080 on the CPU.</summary>
sealed class WindowBenchmark : IBenchmark
{
    const int Runs = 41;

    public IEnumerable<Figure> Measure()
    {
        var player = Headless.StartWithStage(seed: 1);
        QuickLife.Start();
        SampleScene.Open();
        var everybody = M_S_WuJiang.FindEntities(person => person.f_npctype.IsWuJiang());
        var renderer = new Renderer(new PictureLibrary { Patient = true });
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        void Frame()
        {
            player.Stage.Advance(0);
            renderer.Draw(player.Stage, surface.Canvas, new Viewport(1920, 1080));
        }

        yield return new("click_to_confirm_window", Opening(player, () => GameWindow.ShowPanDuanWindow().init("提醒", "时候尚早"), Frame), "ms");
        yield return new("click_to_person_chooser", Opening(player, () => ChooserSamples.OpenPersons(everybody), Frame), "ms");

        renderer = new Renderer(new PictureLibrary { Patient = true });
        Frame();
        GameWindow.ShowPanDuanWindow().init("提醒", "时候尚早");
        yield return new("window_with_no_piece_painted_yet", Timing.Milliseconds(Frame), "ms");
        GameWindow.Top!.Destroy();

        var list = ChooserSamples.OpenList(everybody);
        yield return new("list_rows", list.GetRowList().Count, "persons");
        yield return new("list_scroll_frame", Timing.MedianMilliseconds(Runs, () =>
        {
            list.ScrollView.Offset += 160;
            Frame();
        }), "ms");
        yield return new("list_sort", Timing.MedianMilliseconds(Runs, list.UpdateScrollView), "ms");
    }

    static double Opening(Driver player, Action open, Action frame)
    {
        var button = player.Stage.Layer(1).Add(new Button(open).Sized(10, 10).At(0, 0));
        var times = Enumerable.Range(0, Runs).Select(_ =>
        {
            var time = Timing.Milliseconds(() =>
            {
                player.ClickAt(Vector2.One);
                frame();
            });
            GameWindow.Top!.Destroy();
            return time;
        }).Order().ToList();
        button.Destroy();
        return times[Runs / 2];
    }
}
