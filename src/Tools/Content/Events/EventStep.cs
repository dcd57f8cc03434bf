namespace Fenggu.Tools;

/// <summary>Compiles every `.event` file into the rows of the four event tables.</summary>
sealed class EventStep : IContentStep
{
    public const string Folder = "events", Scenes = "events/scenes.csv";

    public BuildStage Stage => BuildStage.Finish;

    public void Run(ContentBuild build)
    {
        var files = Directory.GetFiles(Path.Combine(build.Root, Folder), "*.event", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(build.Root, file).Replace('\\', '/'));
        foreach (var file in files.Order(StringComparer.Ordinal)) Compile(build, file, build.Text(file));
    }

    public static void Compile(ContentBuild build, string file, string text)
    {
        var lines = text.Split('\n', StringSplitOptions.TrimEntries)
            .Select((line, at) => new ScriptLine(new Place(file, at + 1), line))
            .Where(line => line.Text is not ("" or ['#', ..]));
        foreach (var episode in ScriptLine.Sections(lines, line => line.Word is "篇" or "遇")) new EpisodeCompiler(build, episode).Compile();
    }

    /// <summary>A fresh object of every event class, by the name of its event.</summary>
    public static Dictionary<string, EventIICommon> Classes { get; } =
        Behaviours.Names<EventIICommon>().Select(name => Behaviours.Create<EventIICommon>(name)!).ToDictionary(made => made._EventName);
}

/// <summary>A line of an event file.</summary>
sealed record ScriptLine(Place Place, string Text)
{
    public string[] Words { get; } = Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public string Word => Words[0];

    public string Rest => Text[Word.Length..].Trim();

    /// <summary>Cuts lines into runs, a new one at each heading.</summary>
    public static List<List<ScriptLine>> Sections(IEnumerable<ScriptLine> lines, Func<ScriptLine, bool> isHeading)
    {
        List<List<ScriptLine>> sections = [];
        foreach (var line in lines)
        {
            if (sections.Count == 0 || isHeading(line)) sections.Add([]);
            sections[^1].Add(line);
        }
        return sections;
    }
}
