namespace Fenggu.Game;

/// <summary>
/// The pages that a name in a scroll, talk or chooser leads to. They lie above it, and Esc takes them away one by one. While it is open
/// every page and window opens here, outside the history. Something waits beneath, so they must offer nothing that changes the life.
/// </summary>
public sealed class Lookup : Stack
{
    Lookup() => Modal = true;

    public static Lookup? Current { get => field is { IsDestroyed: false } ? field : null; private set; }

    public static bool IsOpen => Current != null;

    /// <summary>Makes links of the names in all texts below a node.</summary>
    public static void LinkNames(Node node)
    {
        foreach (var text in node.ActiveDescendants().Prepend(node).OfType<Text>()) text.Links = LinkTo;
    }

    /// <summary>Null for a guard or shopkeeper, who has no page.</summary>
    public static Action? LinkTo(M_S_WuJiang person) => HasPage(person) ? Link(() => GamePage.ShowCharacter(person)) : null;

    public T Show<T>(T screen) where T : Node
    {
        var covered = Children.Where(below => below.Active && (screen is Page || below is not Page)).ToList();
        covered.ForEach(below => below.Active = false);
        screen.WhenDestroyed(() =>
        {
            covered.ForEach(below => below.Active = true);
            CloseIfEmpty();
        });
        return Add(screen);
    }

    static Action? LinkTo(string name)
    {
        var namesakes = M_S_WuJiang.FindEntities(person => HasPage(person) && person.FullName() == name);
        if (namesakes.OrderByDescending(person => person.isDengChang()).FirstOrDefault() is { } named) return LinkTo(named);
        var faction = M_S_ShiLi.FindEntity(row => row.ShowName() == name);
        var city = M_S_City.FindEntity(row => row.ShowName() == name);
        // 吴 is both: while the state stands, it is the one that is spoken of more.
        if (city != null && faction is not { f_isfinished: false }) return Link(() => GamePage.ShowCity(city));
        return faction == null ? null : Link(() => GamePage.ShowShiLiInfo(faction));
    }

    static bool HasPage(M_S_WuJiang person) => person.f_npctype.IsWuJiang() || person.IsPlayer();

    static Action? Link(Action openPage) => GamePage.instance == null ? null : () => Open(openPage);

    static void Open(Action openPage)
    {
        if (GamePage.instance is not { } navigator || GameResult.instance is not { } results) return;
        Current ??= results.Cover(new Lookup());
        var lookup = Current;
        navigator.WhenDestroyed(lookup.Destroy);
        Guard.Run(openPage);
        lookup.CloseIfEmpty();
    }

    void CloseIfEmpty()
    {
        if (Children.Count == 0) Destroy();
    }
}
