namespace Fenggu.Game;

/// <summary>A conversation as read from `content/talks/TITLE.yarn`: a flat list of steps that starts at its first node.</summary>
public sealed record TalkScript(string File, IReadOnlyList<TalkStep> Steps, IReadOnlyList<TalkProblem> Problems)
{
    public const string Folder = "talks";

    static readonly Dictionary<string, TalkScript> Loaded = [];

    public static TalkScript? Find(string title)
    {
        var file = $"{Folder}/{title}.yarn";
        if (!Loaded.ContainsKey(title) && !System.IO.File.Exists(Assets.PathOf(file))) return null;
        return Loaded.GetOrAdd(title, _ => TalkParser.Parse(file, Assets.Text(file)));
    }
}

/// <summary>Something wrong in a script. With a word and the known ones, the reader can be told the nearest spelling.</summary>
public sealed record TalkProblem(int Line, string Message, string? Word = null, IEnumerable<string>? Known = null);
