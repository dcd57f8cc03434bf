namespace Fenggu.Game;

/// <summary>What an event's class and its authored rows owe each other; `./dev check` holds the rows against it.</summary>
/// <param name="Keywords">The answers that the class acts on, separated by blanks like the other lists.</param>
/// <param name="Rows">The rows at which the class itself goes on.</param>
public sealed record EventTerms(string Keywords, params int[] Rows)
{
    /// <summary>Of an event that runs from its rows alone.</summary>
    public static readonly EventTerms None = new("");

    public string Variables { get; init; } = "";

    public string Roles { get; init; } = "";

    /// <summary>The class passes over every answer but its keywords, so no other may be offered.</summary>
    public bool KeywordsOnly { get; init; }

    /// <summary>The class has a test of its own, which runs only if a condition of the kind 其他 asks for it.</summary>
    public bool Judges { get; init; }
}
