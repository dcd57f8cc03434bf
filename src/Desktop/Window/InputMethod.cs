using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fenggu.Desktop;

/// <summary>
/// When the player's input method ends or is started anew, libX11 frees what SDL goes on using, and the next change of focus would end the
/// game. From then on SDL gets no event that it would pass on there: nothing can be typed until the game is opened again, but it can be
/// played. Newer releases of SDL mind this themselves; with a package that holds one, all of this can go.
/// </summary>
static unsafe partial class InputMethod
{
    const int KeyPress = 2, FocusIn = 9, FocusOut = 10, DestroyNotify = 17, StructureNotifyMask = 1 << 17, EventLongs = 24;
    const int AllCategories = 0x1fbf, CodeSet = 14;

    static readonly nint[] found = new nint[EventLongs];
    static SDL_Window* window;
    static nint display;
    static bool isGone;

    public static bool IsGone
    {
        get
        {
            if (!isGone && display != 0) isGone = XCheckTypedEvent(display, DestroyNotify, found) != 0;
            return isGone;
        }
    }

    /// <summary>
    /// In a locale that isn't installed, or knows no Chinese, libX11 gives SDL no text for what is composed, and its first letter would end
    /// the game. Call it before SDL starts.
    /// </summary>
    public static void EnsureLocale()
    {
        if (!OperatingSystem.IsLinux()) return;
        var locale = newlocale(AllCategories, "", 0);
        if (locale == 0 || Marshal.PtrToStringUTF8(nl_langinfo_l(CodeSet, locale)) != "UTF-8") setenv("LC_ALL", "C.UTF-8", 1);
    }

    /// <summary>Watches the input method's own window, on a connection of its own: SDL's hides the end of it.</summary>
    public static void Watch(SDL_Window* typedIn)
    {
        if (SDL_GetCurrentVideoDriver() != "x11") return;
        if (Environment.GetEnvironmentVariable("XMODIFIERS")?.Split("@im=") is not [_, var name]) return;
        window = typedIn;
        display = XOpenDisplay(null);
        if (display == 0) return;
        var server = XGetSelectionOwner(display, XInternAtom(display, "@server=" + name, 0));
        if (server == 0) return;
        XSelectInput(display, server, StructureNotifyMask);
        XFlush(display);
        SDL_SetX11EventHook(&MayPass, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool MayPass(nint data, nint happened) => *(int*)happened switch
    {
        FocusIn or FocusOut => !IsGone,
        KeyPress => !SDL_TextInputActive(window) || !IsGone,
        _ => true,
    };

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint newlocale(int categories, string name, nint based);

    [LibraryImport("libc")]
    private static partial nint nl_langinfo_l(int item, nint locale);

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int setenv(string name, string value, int replaces);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nuint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XGetSelectionOwner(nint display, nuint selection);

    [LibraryImport("libX11.so.6")]
    private static partial int XSelectInput(nint display, nuint window, nint mask);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XCheckTypedEvent(nint display, int type, nint[] found);
}
