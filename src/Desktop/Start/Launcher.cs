using System.Reflection;

namespace Fenggu.Desktop;

/// <summary>From the start of the program to its end.</summary>
static unsafe class Launcher
{
    const string NoFont = "找不到中文字体，游戏无法显示文字。\n请安装「霞鹜文楷」，或把任一中文字体文件放到游戏程序旁边。\n"
        + "No Chinese font found. On Debian or Ubuntu: sudo apt-get install fonts-lxgw-wenkai";

    public static int Run(Settings settings)
    {
        using var folder = settings.Sample != null ? null
            : FolderLock.Take(settings.DataFolder) ?? throw new CannotStartException("游戏已在运行，请回到已经打开的窗口。");
        var content = Task.Run(ContentPack.Load);
        var fonts = Task.Run(() => Fonts.HasChinese && Fonts.Brush != null);
        var pictures = Task.Run(() => new PictureLibrary());
        using var window = new GameDisplay(settings);
        using var speaker = Speaker.Open();
        Audio.Device = speaker;
        if (!fonts.Result) throw new CannotStartException(NoFont);
        Await(content, pictures);

        var renderer = new Renderer(pictures.Result);
        if (settings.Sample == null) GameApp.Start(Stage.Current, settings.DataFolder, settings.Seed);
        else OpenSample(settings);
        // Not at once: the first frame needs the runtime's loader itself.
        Stage.Current.Root.After(0.2f, () => WarmUp.InBackground(typeof(Stage), typeof(Tables.Row), typeof(GameApp), typeof(Renderer)));
        new FrameLoop(Stage.Current, window, renderer, settings.Trace ? new FrameTrace() : null).Run();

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

    static void Await(params Task[] loading)
    {
        try
        {
            Task.WaitAll(loading);
        }
        catch (AggregateException failed)
        {
            throw new CannotStartException($"游戏内容缺失或已损坏，无法启动。\n{failed.InnerException!.Message}");
        }
    }

    static void OpenSample(Settings settings)
    {
        Assembly[] more = settings.SamplesIn == null ? [] : [Assembly.LoadFrom(settings.SamplesIn)];
        var sample = Sample.In([typeof(GameApp).Assembly, .. more]).Find(found => found.Name == settings.Sample)
            ?? throw new CannotStartException($"没有名为 {settings.Sample} 的画面");
        Headless.StartWithStage(settings.Seed ?? 1);
        sample.Open();
    }
}
