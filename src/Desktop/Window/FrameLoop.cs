using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fenggu.Desktop;

/// <summary>Input, time and drawing in turn. It draws only what changed and sleeps while nothing can.</summary>
sealed unsafe class FrameLoop(Stage stage, GameDisplay display, Renderer renderer, FrameTrace? trace)
{
    const double FrameSeconds = 1 / 60.0, ShortestFrame = 1 / 250.0, LongestStep = 0.1;

    static FrameLoop? running;

    readonly WindowInput input = new(stage, display);
    readonly Stopwatch clock = Stopwatch.StartNew();
    double lastFrame, nextFrame;
    bool isEnding;

    /// <summary>What is done, within a frame, when the system ends the program.</summary>
    public Action End { get; init; } = stage.Quit;

    bool MustDraw => stage.NeedsDraw && !display.IsMinimized;

    public void Run()
    {
        stage.IsRealTime = true;
        stage.RequestDraw();
        stage.Posted += WakeUp;
        running = this;
        SDL_AddEventWatch(&Watch, 0);
        renderer.Pictures.Painted += () => stage.Post(stage.RequestDraw);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndInOrder);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndInOrder);
        while (!stage.QuitRequested)
        {
            Frame();
            if (stage.IsAsleep && !MustDraw && !stage.QuitRequested) Sleep();
            TakeEventsUntilNextFrame();
        }
        SDL_RemoveEventWatch(&Watch, 0);
        stage.Posted -= WakeUp;
    }

    double Now => clock.Elapsed.TotalSeconds;

    void Frame()
    {
        var now = Now;
        stage.Advance((float)Math.Min(now - lastFrame, LongestStep));
        input.FollowStage();
        var draws = MustDraw;
        if (draws) display.Show(stage, renderer);
        if (draws) trace?.Report(stage, display);
        lastFrame = now;
        nextFrame = draws && display.WaitsForDisplay ? now + ShortestFrame : Math.Max(nextFrame + FrameSeconds, now + ShortestFrame);
    }

    // The time slept is not game time: a tween that the waking click starts must not skip it.
    void Sleep()
    {
        SDL_WaitEvent(null);
        lastFrame = Now;
    }

    void TakeEventsUntilNextFrame()
    {
        SDL_Event happened;
        while (SDL_WaitEventTimeout(&happened, (int)Math.Max(0, (nextFrame - Now) * 1000)))
        {
            trace?.Notice(happened);
            if (IsDesktopGone(happened)) stage.Post(End);
            else input.Take(happened);
        }
    }

    // Under Wayland SDL quits by itself when the desktop is gone. Nobody can be asked then, as he is who closes the window.
    static bool IsDesktopGone(SDL_Event happened) =>
        happened.Type == SDL_EventType.SDL_EVENT_QUIT && SDL_GetCurrentVideoDriver() == "wayland";

    // Saves on their way must reach the disk. A second signal ends a game that hangs.
    void EndInOrder(PosixSignalContext signal)
    {
        signal.Cancel = !isEnding;
        isEnding = true;
        stage.Post(End);
    }

    static void WakeUp()
    {
        var nudge = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
        // SDL_PushEvent would wait while `Watch` draws a frame, and that frame may be waiting for the thread that calls.
        SDL_PeepEvents(&nudge, 1, SDL_EventAction.SDL_ADDEVENT, 0, 0);
    }

    // As long as the player drags the window or its border, Windows and macOS don't return from the wait for events. SDL then tells only
    // its watchers that it is time to draw.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(nint data, SDL_Event* happened)
    {
        if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 == 1) running?.GoOnWhileDragged();
        return true;
    }

    // No exception may pass through SDL, which calls this. What is broken for good throws again in `Run`.
    void GoOnWhileDragged()
    {
        stage.RequestDraw();
        if (Now >= nextFrame) Guard.Run(Frame);
    }
}
