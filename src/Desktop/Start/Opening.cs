namespace Fenggu.Desktop;

/// <summary>The work up to the first frame. The system wants window and sound opened on the first thread; all else goes on beside it.</summary>
sealed class Opening
{
    const int Errands = 4;
    const string NoFont = "找不到中文字体，游戏无法显示文字。\n请安装「霞鹜文楷」，或把任一中文字体文件放到游戏程序旁边。\n"
        + "No Chinese font found. On Debian or Ubuntu: sudo apt-get install fonts-lxgw-wenkai";

    readonly Settings settings;
    readonly TaskCompletionSource<Viewport> viewport = new(TaskCreationOptions.RunContinuationsAsynchronously);
    readonly Backdrop? backdrop;
    readonly Task<PictureLibrary> pictures;
    readonly Task title;
    readonly Task<bool> fonts;

    public Opening(Settings settings)
    {
        this.settings = settings;
        NativeHeap.KeepSmall();
        ThreadPool.SetMinThreads(Environment.ProcessorCount + Errands, 1);
        Text.Typesetter = Fonts.Typesetter;
        backdrop = IsGame ? new(TitleMenu.Backdrop, viewport.Task) : null;
        pictures = Task.Run(() => new PictureLibrary());
        fonts = Task.Run(() => Fonts.HasChinese && Fonts.Brush != null);
        title = Task.Run(IsGame ? () => GameApp.Start(Stage.Current, settings.DataFolder, settings.Seed) : ContentPack.Load);
    }

    bool IsGame => settings.Sample == null;

    public void PaintFor(Viewport window) => viewport.SetResult(window);

    /// <summary>Shows the title, and waits for all that a click needs.</summary>
    public Renderer Finish(GameDisplay window, Speaker? speaker)
    {
        if (!fonts.Result) throw new CannotStartException(NoFont);
        Task.WaitAll(title, pictures);
        Audio.Device = speaker;
        var renderer = new Renderer(pictures.Result);
        if (backdrop != null) ShowTitle(window, renderer, backdrop);
        else if (settings.Sample is var (assembly, name)) Guests.Find<ISampleOpener>(assembly).Open(name, settings.Seed ?? 1);
        window.SetIcon();
        GetReady(renderer.Pictures, window.Viewport);
        return renderer;
    }

    // Letters and buttons are drawn once unseen, which takes longest, while the landscape is still being painted.
    static void ShowTitle(GameDisplay window, Renderer renderer, Backdrop backdrop)
    {
        renderer.Pictures.Expect(backdrop);
        window.DrawUnseen(Stage.Current, renderer);
        // No sooner: the collections that its rows bring on would hold up every thread that works for the title.
        var content = Task.Run(ContentPack.Load);
        renderer.Pictures.AwaitBackdrop();
        window.Show(Stage.Current, renderer);
        content.Wait();
    }

    /// <summary>What the first clicks would wait for is done in the background, while the player looks at the title.</summary>
    static void GetReady(PictureLibrary pictures, Viewport viewport)
    {
        var ready = Task.WhenAll(
            WarmUp.InBackground(
                typeof(Stage), typeof(Maps.Geography), typeof(Pictures.Art), typeof(Tables.Row), typeof(GameApp), typeof(Renderer)),
            Task.Run(() => Guard.Run(Audio.PrepareEffects)),
            Task.Run(() => Guard.Run(GameApp.GetReady)),
            pictures.Stock(viewport),
            pictures.Catalogue.TryBrushes());
        // All this leaves a third of the heap empty, which the collector would keep.
        ready.ContinueWith(_ => GC.Collect(2, GCCollectionMode.Aggressive), TaskScheduler.Default);
        PrepareBehindTheTitle(pictures.Catalogue);
    }

    /// <summary>The map weighs 50 MB and takes a second. He who opens a page of the title is still some clicks away from it.</summary>
    static void PrepareBehindTheTitle(PictureCatalogue pictures)
    {
        Job? watch = null;
        watch = Stage.Current.Root.Watch(() =>
        {
            if (TestStart.instance?.ShowsMenu == true) return;
            watch!.Stop();
            pictures.Prepare();
        });
    }
}
