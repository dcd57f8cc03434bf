using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text;

namespace Fenggu.Desktop;

/// <summary>
/// Tells the player, in a window, why the game can't go on. Files of the game may be what is missing, so the system's own comes first.
/// </summary>
static unsafe partial class Notice
{
    const uint ErrorIcon = 0x10;

    /// <summary>Off for scripts that watch the program: they read the console, and nobody would close the window.</summary>
    public static bool HasReader { get; set; }

    public static void Show(string message)
    {
        Console.Error.WriteLine(message);
        if (!HasReader) return;
        if (OperatingSystem.IsWindows()) MessageBox(0, message, GameDisplay.Title, ErrorIcon);
        else if (!BoxesWith(message).Any(TryRun)) TryDraw(message);
    }

    /// <summary>The commands of macOS, GNOME and KDE that show a message until it has been read.</summary>
    static string[][] BoxesWith(string message) =>
    [
        ["osascript", "-e", "on run words", "-e", "display alert (item 1 of words) message (item 2 of words)", "-e", "end run",
            GameDisplay.Title, message],
        ["zenity", "--error", "--no-markup", "--width=480", $"--title={GameDisplay.Title}", $"--text={message}"],
        ["kdialog", "--title", GameDisplay.Title, "--error", message],
    ];

    static bool TryRun(string[] box)
    {
        try
        {
            using var shown = Process.Start(box[0], box[1..]);
            shown.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    /// <summary>A window of the game, since SDL's own box knows only ASCII under X11. That is still good for the want of a font.</summary>
    static void TryDraw(string message)
    {
        try
        {
            if (!Fonts.HasChinese)
            {
                var english = string.Join('\n', message.Split('\n').Where(line => Ascii.IsValid(line)));
                SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Fenggu", english, null);
                return;
            }
            Theme.Install();
            var stage = new Stage();
            stage.Layer(0).Add(new CloseWIndow(GameDisplay.Title, message)).WhenDestroyed(stage.Quit);
            using var display = new GameDisplay(new() { Drawing = Drawing.Cpu });
            if (!GameDisplay.IsVisible) return;
            new FrameLoop(stage, display, new(new PictureLibrary(PictureCatalogue.WithoutFiles)), null).Run();
        }
        catch (Exception)
        {
            // Without a display, or with half of the game missing, the console is all there is.
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string caption, uint type);
}
