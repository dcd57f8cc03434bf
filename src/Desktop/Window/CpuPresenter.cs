namespace Fenggu.Desktop;

/// <summary>Draws in memory and copies the frame to the window.</summary>
sealed unsafe class CpuPresenter : IPresenter
{
    SDL_Surface* pixels;
    SKSurface? surface;

    public CpuPresenter()
    {
        // X11 takes pixels as they are; SDL would otherwise pass them through the OpenGL that we are doing without.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        Window = GameDisplay.NewWindow(0);
        if (Window == null) throw new CannotStartException($"无法打开游戏窗口。\n{SDL_GetError()}");
    }

    public SDL_Window* Window { get; }

    public bool WaitsForDisplay => false;

    public SKCanvas Begin(Viewport viewport)
    {
        if (surface != null && (pixels->w, pixels->h) == (viewport.Width, viewport.Height)) return surface.Canvas;
        FreeSurface();
        var info = new SKImageInfo(viewport.Width, viewport.Height);
        var format = info.ColorType == SKColorType.Bgra8888
            ? SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888
            : SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888;
        pixels = SDL_CreateSurface(info.Width, info.Height, format);
        surface = SKSurface.Create(info, pixels->pixels, pixels->pitch);
        return surface.Canvas;
    }

    public void Present()
    {
        SDL_BlitSurface(pixels, null, SDL_GetWindowSurface(Window), null);
        SDL_UpdateWindowSurface(Window);
    }

    public void Dispose()
    {
        FreeSurface();
        SDL_DestroyWindow(Window);
    }

    void FreeSurface()
    {
        surface?.Dispose();
        SDL_DestroySurface(pixels);
    }
}
