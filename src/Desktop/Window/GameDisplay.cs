namespace Fenggu.Desktop;

/// <summary>The system's window and the way frames get into it.</summary>
sealed unsafe class GameDisplay : IDisposable
{
    public const string Title = "建安风骨";

    readonly IPresenter presenter;

    public GameDisplay(Settings settings)
    {
        SDL_SetAppMetadata(Title, (string?)null, "fenggu");
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // With XInput2 a very short click comes twice under window managers that replay it. X11 makes a pointer of a finger anyway.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        InputMethod.EnsureLocale();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) || (!IsVisible && SDL_GetHint(SDL_HINT_VIDEO_DRIVER) == null))
            throw new CannotStartException($"找不到可用的显示器，游戏需要在图形桌面中运行。\nNo display found. {SDL_GetError()}");
        XErrors.Survive();
        presenter = Choose(settings.Drawing);
        InputMethod.Watch(Handle);
        SDL_SetWindowMinimumSize(Handle, 640, 360);
        if (settings.FullScreen) ToggleFullScreen();
        SDL_ShowWindow(Handle);
    }

    public SDL_Window* Handle => presenter.Window;

    public bool WaitsForDisplay => presenter.WaitsForDisplay;

    public bool IsMinimized => SDL_GetWindowFlags(Handle).HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);

    public Viewport Viewport
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(Handle, &width, &height);
            return new(Math.Max(1, width), Math.Max(1, height));
        }
    }

    /// <summary>Without a display SDL quietly takes a driver that shows nothing. A script may also ask for one.</summary>
    public static bool IsVisible => SDL_GetCurrentVideoDriver() is not ("offscreen" or "dummy" or "evdev");

    // Loading OpenGL only to find that it is emulated would take longer than all the rest of the start.
    static bool MayHaveGraphicsCard =>
        !OperatingSystem.IsLinux() || Path.Exists("/dev/dri") || Path.Exists("/dev/nvidiactl") || Path.Exists("/dev/dxg");

    /// <summary>Points of the window, as the system counts them, are not pixels on a dense display.</summary>
    public Vector2 ToCanvas(float x, float y) => Viewport.ToCanvas(new Vector2(x, y) * SDL_GetWindowPixelDensity(Handle));

    public Vector2 ToWindow(Vector2 point) => Viewport.ToPixels(point) / SDL_GetWindowPixelDensity(Handle);

    public void ToggleFullScreen() =>
        SDL_SetWindowFullscreen(Handle, !SDL_GetWindowFlags(Handle).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));

    public void Show(Stage stage, Renderer renderer)
    {
        DrawUnseen(stage, renderer);
        presenter.Present();
    }

    public void DrawUnseen(Stage stage, Renderer renderer)
    {
        var viewport = Viewport;
        renderer.Draw(stage, presenter.Begin(viewport), viewport);
        presenter.Finish();
    }

    /// <summary>Not before the title shows, which would wait for the seal's characters.</summary>
    public void SetIcon()
    {
        using var seal = ProgramIcon.Paint(128);
        var surface = SDL_CreateSurfaceFrom(seal.Width, seal.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, seal.GetPixels(), seal.RowBytes);
        SDL_SetWindowIcon(Handle, surface);
        SDL_DestroySurface(surface);
    }

    public void Dispose()
    {
        if (InputMethod.IsGone) return; // What SDL would close is freed already.
        presenter.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>A hidden window of 16 to 9 that leaves some of the desktop free.</summary>
    public static SDL_Window* NewWindow(SDL_WindowFlags flags)
    {
        SDL_Rect desktop;
        var width = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &desktop)
            ? (int)(Math.Min(desktop.w, desktop.h * 16 / 9) * 0.85f)
            : 1280;
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        return SDL_CreateWindow(Title, width / 16 * 16, width / 16 * 9, flags);
    }

    static IPresenter Choose(Drawing drawing) => drawing switch
    {
        Drawing.Gl => GlPresenter.TryOpen(acceptEmulation: true) ?? throw new CannotStartException("无法使用 OpenGL 3.3，请改用 --renderer cpu。"),
        Drawing.Auto when MayHaveGraphicsCard && GlPresenter.TryOpen(acceptEmulation: false) is { } onCard => onCard,
        _ => new CpuPresenter(),
    };
}

/// <summary>Owns the window and brings what Skia draws into it.</summary>
unsafe interface IPresenter : IDisposable
{
    SDL_Window* Window { get; }

    /// <summary>Presenting keeps pace with the display by itself.</summary>
    bool WaitsForDisplay { get; }

    SKCanvas Begin(Viewport viewport);

    /// <summary>Turns what was drawn into pixels.</summary>
    void Finish();

    void Present();
}
