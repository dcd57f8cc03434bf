using System.Diagnostics;

namespace Fenggu.Desktop;

/// <summary>
/// For scripts that watch the real program: a line `frame` for each frame drawn, and, when they change, `shows` with the texts
/// (those of fields in brackets) and `offers` with what can be clicked as `x y caption`, separated by tabs. `answered` gives the
/// milliseconds from a click or key to the frame after it.
/// </summary>
sealed class FrameTrace
{
    string shown = "", offered = "";
    long? askedAt;

    public void Notice(SDL_Event happened)
    {
        if (happened.Type is SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP or SDL_EventType.SDL_EVENT_KEY_DOWN)
            askedAt = Stopwatch.GetTimestamp();
    }

    public void Report(Stage stage, GameDisplay display)
    {
        Console.WriteLine("frame");
        if (askedAt is { } then) Console.WriteLine($"answered {Stopwatch.GetElapsedTime(then).TotalMilliseconds:0.0}");
        askedAt = null;
        var player = new Driver(stage);
        Say(ref shown, "shows", player.Texts().Concat(player.All<TextField>().Select(field => $"[{field.Value}]")));
        var offers = player.Clickables().Select(thing => (At: display.ToWindow(thing.Point), thing.Caption));
        Say(ref offered, "offers", offers.Select(offer => $"{offer.At.X:0} {offer.At.Y:0} {offer.Caption}"));
    }

    static void Say(ref string before, string what, IEnumerable<string> items)
    {
        var line = string.Join('\t', items.Prepend(what)).ReplaceLineEndings(" ");
        if (line == before) return;
        before = line;
        Console.WriteLine(line);
    }
}
