namespace Fenggu.Desktop;

/// <summary>Records a frame and draws it on several cores: into the window's own pixels where Skia knows their format, else into a copy.</summary>
sealed unsafe class CpuPresenter : IPresenter
{
    static readonly int Cores = Math.Clamp(Environment.ProcessorCount / 2, 1, 4);

    static readonly SDL_PixelFormat Format = SKImageInfo.PlatformColorType == SKColorType.Bgra8888
        ? SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888
        : SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888;

    readonly SKPictureRecorder recorder = new();
    SDL_Surface* copy;
    bool hasDrawn;

    public CpuPresenter()
    {
        // X11 takes pixels as they are; SDL would otherwise pass them through the OpenGL that we are doing without.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        Window = GameDisplay.NewWindow(0);
        if (Window == null) throw new CannotStartException($"无法打开游戏窗口。\n{SDL_GetError()}");
    }

    public SDL_Window* Window { get; }

    public bool WaitsForDisplay => false;

    public SKCanvas Begin(Viewport viewport) => recorder.BeginRecording(SKRect.Create(viewport.Width, viewport.Height));

    public void Finish()
    {
        using var frame = recorder.EndRecording();
        var own = SDL_GetWindowSurface(Window);
        // Under Wayland SDL needs OpenGL or Vulkan even for this, and without them the window would never show.
        if (own == null && !hasDrawn) throw new CannotStartException($"无法在游戏窗口中绘图，请检查显卡驱动。\n{SDL_GetError()}");
        if (own == null) return;
        hasDrawn = true;
        var target = own->format == Format ? own : CopyOfSize(own->w, own->h);
        Bands.Draw(new(target->w, target->h), target->pixels, target->pitch, Cores, canvas => canvas.DrawPicture(frame));
        if (target != own) SDL_BlitSurface(target, null, own, null);
    }

    public void Present() => SDL_UpdateWindowSurface(Window);

    public void Dispose()
    {
        recorder.Dispose();
        SDL_DestroySurface(copy);
        SDL_DestroyWindow(Window);
    }

    SDL_Surface* CopyOfSize(int width, int height)
    {
        if (copy != null && (copy->w, copy->h) == (width, height)) return copy;
        SDL_DestroySurface(copy);
        copy = SDL_CreateSurface(width, height, Format);
        return copy;
    }
}
