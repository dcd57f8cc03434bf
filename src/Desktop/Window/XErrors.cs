using System.Runtime.InteropServices;

namespace Fenggu.Desktop;

/// <summary>
/// The first request that an X server refuses ends a program that doesn't say what else to do. One refuses an OpenGL context when its
/// driver is broken or the screen is another computer's, and then the game is to be drawn on the CPU.
/// </summary>
static unsafe partial class XErrors
{
    public static void Survive()
    {
        if (SDL_GetCurrentVideoDriver() == "x11") XSetErrorHandler(&GoOn);
    }

    [UnmanagedCallersOnly]
    static int GoOn(nint display, nint error) => 0;

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);
}
