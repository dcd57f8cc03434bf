namespace Fenggu.Desktop;

/// <summary>
/// For scripts that watch the real program: a line `frame` for each frame drawn, and, when they change, `shows` with the texts
/// and `offers` with what can be clicked as `x y caption`, separated by tabs.
/// </summary>
sealed class FrameTrace
{
    string shown = "", offered = "";

    public void Report(Stage stage, GameDisplay display)
    {
        Console.WriteLine("frame");
        var player = new Driver(stage);
        Say(ref shown, "shows", player.Texts());
        var offers = player.Clickables().Select(thing => (At: display.ToWindow(thing.Point), thing.Caption));
        Say(ref offered, "offers", offers.Select(offer => $"{offer.At.X:0} {offer.At.Y:0} {offer.Caption}"));
    }

    static void Say(ref string before, string what, IEnumerable<string> items)
    {
        var line = string.Join('\t', items.Prepend(what)).ReplaceLineEndings(" ");
        if (line != before) Console.WriteLine(before = line);
    }
}
