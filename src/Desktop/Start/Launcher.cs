namespace Fenggu.Desktop;

/// <summary>From the start of the program to its end.</summary>
static unsafe class Launcher
{
    public static int Run(Settings settings)
    {
        using var folder = settings.Sample != null ? null
            : FolderLock.Take(settings.DataFolder) ?? throw new CannotStartException("游戏已在运行，请回到已经打开的窗口。");
        var opening = new Opening(settings);
        using var window = new GameDisplay(settings);
        opening.PaintFor(window.Viewport);
        using var speaker = Speaker.Open();
        var renderer = opening.Finish(window, speaker);

        if (settings.Guest != null) Stage.Current.Root.After(GuestWindow.TitleSeconds, Stage.Current.Quit);
        new FrameLoop(Stage.Current, window, renderer, settings.Trace ? new FrameTrace() : null).Run();
        if (settings.Guest is var (assembly, words)) return new GuestWindow(window, renderer).Host(assembly, words);

        if (GameApp.Stop()) return 0;
        Tell("最后的存档未能写入，请检查磁盘空间与写入权限。");
        return 1;
    }

    /// <summary>On the console, and in a message box where a window is open to the player.</summary>
    public static void Tell(string message)
    {
        Console.Error.WriteLine(message);
        if (!Console.IsErrorRedirected || OperatingSystem.IsWindows() || OperatingSystem.IsMacOS())
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, GameDisplay.Title, message, null);
    }
}
