namespace Fenggu.Tools;

/// <summary>Remembers which buttons were met and how often each was tried, and prefers the untried.</summary>
sealed class Curiosity(Dice dice)
{
    readonly Dictionary<(string Screen, string Button), int> tries = [];

    public string Summary => $"{tries.Values.Count(count => count > 0)} of {tries.Count} buttons tried";

    /// <summary>The window or page that a node belongs to, or else the part of the scene.</summary>
    public static string ScreenOf(Node node)
    {
        var own = Lineage(node).Where(above => above.GetType().Assembly != typeof(Node).Assembly).ToList();
        var home = own.Find(above => above is Screen) ?? own.LastOrDefault(above => above != Stage.Current.Scene) ?? node;
        return home.GetType().Name;
    }

    public void Meet(IEnumerable<Clickable> offers)
    {
        foreach (var offer in offers) tries.TryAdd(KindOf(offer), 0);
    }

    public void Try(Clickable offer) => tries[KindOf(offer)] = tries.GetValueOrDefault(KindOf(offer)) + 1;

    /// <summary>First a kind, then one of it: forty rows of a list weigh as much as one button.</summary>
    public Clickable Choose(IEnumerable<Clickable> offers)
    {
        var kinds = offers.GroupBy(KindOf).Select(kind => (Offers: kind.ToList(), Appeal: Appeal(kind.Key))).ToList();
        var left = dice.Range(0, kinds.Sum(kind => kind.Appeal));
        var chosen = kinds.FirstOrDefault(kind =>
        {
            left -= kind.Appeal;
            return left <= 0;
        }, kinds[^1]);
        return dice.Pick(chosen.Offers);
    }

    /// <summary>A line a screen; buttons that were seen but never clicked stand in brackets.</summary>
    public IEnumerable<string> Report() =>
        from entry in tries
        group entry.Value > 0 ? $"{entry.Key.Button}×{entry.Value}" : $"({entry.Key.Button})" by entry.Key.Screen into screen
        orderby screen.Key
        select $"{screen.Key}: {string.Join(' ', screen)}";

    float Appeal((string, string) kind) => tries.GetValueOrDefault(kind) is > 0 and var count ? 1 / MathF.Sqrt(count) : 5;

    /// <summary>Buttons go by their caption without its figures; rows, cards and links, which show data, by their class.</summary>
    static (string Screen, string Button) KindOf(Clickable offer)
    {
        var type = offer.Node.GetType();
        var isCaptioned = offer.Node is GameButton or IconButton or Toggle
            || type == typeof(Button) && offer.Node.Ancestor<CharacterGlance>() == null;
        var caption = string.Concat(offer.Caption.Where(char.IsLetter).Take(8));
        return (ScreenOf(offer.Node), isCaptioned && caption != "" ? caption : type.Name);
    }

    static IEnumerable<Node> Lineage(Node? node)
    {
        for (; node != null; node = node.Parent) yield return node;
    }
}
