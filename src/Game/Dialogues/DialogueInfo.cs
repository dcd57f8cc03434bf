using System.Reflection;

namespace Fenggu.Game;

/// <summary>Describes a conversation: which script, who plays its roles, what it may read and what it may call.</summary>
public class DialogueInfo
{
    public DialogueInfo() => DialogueName = Offer?.Title ?? "";

    /// <summary>
    /// The title: the script is `content/talks/TITLE.yarn`. A class with a <see cref="TalkAttribute"/> takes it from there.
    /// </summary>
    public string DialogueName { get; set; }

    /// <summary>Role → row name of the person who plays it. A name that nobody has shows no portrait.</summary>
    public Dictionary<string, string> WuJiangs { get; } = [];

    /// <summary>Name → text, whole number or truth value.</summary>
    public Dictionary<string, object> variables { get; } = [];

    public Dictionary<string, Action> actions { get; } = [];

    /// <summary>A setting of its own, which hides the scene beneath; most talks have none.</summary>
    public Scenery? Scenery { get; protected set; }

    /// <summary>For samples and tests: a script to play in place of the titled file.</summary>
    internal TalkScript? Script { get; init; }

    /// <summary>A card that stands between the speakers, made anew with every line; most talks have none.</summary>
    public virtual Node? Aside() => null;

    /// <summary>Where it leaves a choice, that wants some thought: a key that reads on takes none a beat longer.</summary>
    public virtual bool IsWeighty => false;

    TalkAttribute? Offer => GetType().GetCustomAttribute<TalkAttribute>();

    /// <summary>The callbacks that the class promises its script and hasn't registered.</summary>
    internal IEnumerable<string> MissingKeys => Offer?.RequiredKeys.Except(actions.Keys) ?? [];
}
