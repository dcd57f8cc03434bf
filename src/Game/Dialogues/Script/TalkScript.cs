namespace Fenggu.Game;

/// <summary>A conversation as read from `content/talks/TITLE.yarn`: a flat list of steps that starts at its first node.</summary>
public sealed record TalkScript(string File, IReadOnlyList<TalkStep> Steps, IReadOnlyList<TalkProblem> Problems)
{
    public const string Folder = "talks";

    static readonly Dictionary<string, TalkScript> Loaded = [];

    

    public static TalkScript? Find(string title)
    {
        if (Loaded.TryGetValue(title, out var known)) return known;
        var file = $"{Folder}/{title}.yarn";
        return System.IO.File.Exists(Assets.PathOf(file)) ? Loaded[title] = TalkParser.Parse(file, Assets.Text(file)) : null;
    }
}

/// <summary>Something wrong in a script. With a word and the known ones, the reader can be told the nearest spelling.</summary>
public sealed record TalkProblem(int Line, string Message, string? Word = null, IEnumerable<string>? Known = null);
