using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>
/// Times each click and key of the robot's year up to the end of the frame that answers it, at 1920 × 1080 on the CPU.
/// It wants a fresh process: the first opening of a screen is the slowest.
/// </summary>
sealed class ClicksCommand : IDevCommand
{
    const float Frame = 1 / 60f, TitleSeconds = 2, LookingSeconds = 0.2f;
    static readonly Viewport Screen = new(1920, 1080);

    public string Name => "clicks";

    public string Usage => "[--seed S]  times the robot's clicks: ms worked, ms passed, what; `bench Click` does so in the build of ./play";

    public int Run(Arguments arguments)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        var renderer = new Renderer(new PictureLibrary());
        void Draw() => renderer.Draw(Stage.Current, surface.Canvas, Screen);

        LingerOnTitle(Draw);
        using var robot = new Robot(arguments.Number("seed", 2), new Album(Path.GetTempPath()));
        robot.Hand.Perform = (what, act) =>
        {
            if (what.Split(' ')[0] is "click" or "press")
            {
                LookAt(renderer.Pictures, Draw);
                Time($"{robot.Hand.Screen}: {what}", act + Draw);
            }
            else act();
        };
        var failure = robot.Play(years: 1);
        if (failure != null) Console.Error.WriteLine(failure);
        return failure == null ? 0 : 1;
    }

    static void Time(string what, Action answer)
    {
        var before = ThreadClock.Milliseconds;
        var passed = Timing.Milliseconds(answer);
        var worked = ThreadClock.Milliseconds - before;
        Console.WriteLine($"{worked:0.0}\t{passed:0.0}\t{what}");
    }

    // A player sees a screen before he clicks on it.
    static void LookAt(PictureLibrary pictures, Action draw)
    {
        draw();
        draw();
        for (var time = 0f; time < LookingSeconds && pictures.IsPainting; time += Frame)
        {
            Thread.Sleep(TimeSpan.FromSeconds(Frame));
            draw();
        }
    }

    static void LingerOnTitle(Action draw)
    {
        Headless.StartWithStage(seed: 1);
        GameScenes.LoadScene(Scenes.TestStart);
        Rehearsal.Begin(Stage.Current);
        var warming = WarmUp.InBackground(typeof(Stage), typeof(Row), typeof(GameApp), typeof(Renderer));
        for (var time = 0f; time < TitleSeconds; time += Frame)
        {
            Stage.Current.Advance(Frame);
            if (Stage.Current.NeedsDraw) draw();
            Thread.Sleep(TimeSpan.FromSeconds(Frame));
        }
        warming.Wait();
    }
}
