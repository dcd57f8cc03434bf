namespace Fenggu.Game;

/// <summary>
/// What a conversation class offers its script; names are separated by blanks. `./dev check` holds the script against it, and
/// starting the talk holds the class against it.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TalkAttribute(string title) : Attribute
{
    public string Title => title;

    // Fields, because code would be generated for setting a property each time that a talk is opened.
    public string Roles = "";

    /// <summary>Those of the roles who serve the player even when he rules.</summary>
    public string Servants = "";

    /// <summary>Every variable the class sets, at first or in a callback.</summary>
    public string Variables = "";

    /// <summary>The callbacks. One that only some of the talks register ends in "?".</summary>
    public string Keys = "";

    /// <summary>Callbacks that hand the game on: every way through the script must call one of them.</summary>
    public string Finish = "";

    public IEnumerable<string> RequiredKeys => Words($"{Keys} {Finish}").Where(key => !key.EndsWith('?'));

    public static string[] Names(string list) => [.. Words(list).Select(word => word.TrimEnd('?'))];

    static string[] Words(string list) => list.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
