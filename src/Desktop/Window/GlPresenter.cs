using System.Runtime.InteropServices;

namespace Fenggu.Desktop;

/// <summary>Draws on the graphics card, through OpenGL 3.3.</summary>
sealed unsafe class GlPresenter : IPresenter
{
    const int StencilBits = 8;
    const uint GlRenderer = 0x1F01, GlRgba8 = 0x8058;
    static readonly string[] Emulators = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render"];

    readonly SDL_GLContextState* context;
    GRContext? skia;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    GlPresenter()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        Window = GameDisplay.NewWindow(SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (Window != null) context = SDL_GL_CreateContext(Window);
    }

    public SDL_Window* Window { get; }

    public bool WaitsForDisplay { get; private set; }

    static bool IsEmulated
    {
        get
        {
            var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
            var name = getString == null ? null : Marshal.PtrToStringUTF8(getString(GlRenderer));
            return name == null || Emulators.Any(name.Contains);
        }
    }

    /// <param name="acceptEmulation">OpenGL without a graphics card is slower than drawing in memory.</param>
    public static GlPresenter? TryOpen(bool acceptEmulation)
    {
        var presenter = new GlPresenter();
        if (presenter.context != null && (acceptEmulation || !IsEmulated) && presenter.StartSkia()) return presenter;
        presenter.Dispose();
        if (OperatingSystem.IsWindows()) ForgetFirstWindow();
        return null;
    }

    public SKCanvas Begin(Viewport viewport)
    {
        if (target != null && (target.Width, target.Height) == (viewport.Width, viewport.Height)) return surface!.Canvas;
        FreeSurface();
        target = new(viewport.Width, viewport.Height, 0, StencilBits, new GRGlFramebufferInfo(0, GlRgba8));
        surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        return surface.Canvas;
    }

    public void Finish() => skia!.Flush();

    public void Present() => SDL_GL_SwapWindow(Window);

    public void Dispose()
    {
        FreeSurface();
        skia?.Dispose();
        if (context != null) SDL_GL_DestroyContext(context);
        if (Window != null) SDL_DestroyWindow(Window);
    }

    // SDL switches the input method on and off in the first window only. In the next one it would stay on, and take keys that are the game's.
    static void ForgetFirstWindow()
    {
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    bool StartSkia()
    {
        // SDL answers names that begin with "egl" with a stub that crashes.
        var functions = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        skia = functions == null ? null : GRContext.CreateGl(functions);
        skia?.SetResourceCacheLimit(PictureLibrary.DefaultBudget);
        WaitsForDisplay = SDL_GL_SetSwapInterval(1);
        return skia != null;
    }

    void FreeSurface()
    {
        surface?.Dispose();
        target?.Dispose();
    }
}
