using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>What must never be so on a screen that has come to rest, its layout aside.</summary>
static partial class Checkup
{
    public static IEnumerable<string> Faults(Hand hand)
    {
        if (hand.Offers.Count == 0) yield return "no way on: nothing can be clicked, and nothing is under way";
        foreach (var text in TextsOf(Stage.Current.Root).Where(text => Garble().IsMatch(text))) yield return $"「{text}」 is garbled";

        if (MainUI.instance is not { } hud || !hand.Offers.Exists(offer => offer.Node.IsWithin(hud))) yield break;
        if (YearTurn.Current.IsTurning) yield return "no way on: the player is free, but the year stands still in its turning";
        if (DB.SavesHeld) yield return "the player is free, but nothing he does is saved";
        if (Outdated(hud, MainUI.UpdateAll) is { } figure) yield return $"the HUD is out of date: {figure}";
        if (GamePage.Current is Page { IsShown: true } page && Outdated(page, page.Refresh) is { } line)
            yield return $"{page} is out of date: {line}";
    }

    static string? Outdated(Node screen, Action refresh)
    {
        var shown = TextsOf(screen);
        refresh();
        Stage.Current.Advance(0);
        var lost = shown.Except(TextsOf(screen)).ToList();
        var gained = TextsOf(screen).Except(shown).ToList();
        return lost.Count + gained.Count == 0 ? null : $"it shows 「{string.Join('|', lost)}」 for 「{string.Join('|', gained)}」";
    }

    static List<string> TextsOf(Node node) => [.. node.ActiveDescendants().OfType<Text>().Select(text => text.PlainText)];

    /// <summary>Marks and placeholders that were not filled in, names of classes and rows, sums gone wrong.</summary>
    [GeneratedRegex(@"</?(color|size)|\[/?em\d|\{[$\d]|NaN|∞|Infinity|System\.|Fenggu\.|M_[A-Z]+_|\d{15}|214748364")]
    private static partial Regex Garble();
}
