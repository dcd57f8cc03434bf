using Fenggu.Tables;

namespace Fenggu.Desktop;

/// <summary>From the start of the program to its end.</summary>
static class Launcher
{
    public static int Run(Settings settings)
    {
        using var folder = settings.Sample != null ? null
            : FolderLock.Take(settings.DataFolder) ?? throw new CannotStartException("游戏已在运行，请回到已经打开的窗口。");
        if (folder != null && !SafeFile.CanWriteIn(settings.DataFolder))
            Notice.Show($"这个文件夹写不进存档，进度将无法保留。请检查磁盘空间与写入权限：\n{settings.DataFolder}");
        var result = Play(settings);
        if (settings.Guest != null || GameApp.Stop()) return result;
        Notice.Show("最后的存档未能写入，请检查磁盘空间与写入权限。");
        return 1;
    }

    static int Play(Settings settings)
    {
        var opening = new Opening(settings);
        using var window = new GameDisplay(settings);
        opening.PaintFor(window.Viewport);
        using var speaker = Speaker.Open();
        var renderer = opening.Finish(window, speaker);

        if (settings.Guest != null) Stage.Current.Root.After(GuestWindow.TitleSeconds, Stage.Current.Quit);
        new FrameLoop(Stage.Current, window, renderer, settings.Trace ? new FrameTrace() : null) { End = GameApp.End }.Run();
        return settings.Guest is var (assembly, words) ? new GuestWindow(window, renderer).Host(assembly, words) : 0;
    }
}
