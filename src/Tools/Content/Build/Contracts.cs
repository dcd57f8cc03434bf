namespace Fenggu.Tools;

/// <summary>The order of the content build. The table files are loaded before all of these; steps of one stage run by class name.</summary>
enum BuildStage { Roster, Map, Slots, Features, Goods, Persons, Scenarios, Finish }

/// <summary>Makes rows from sheets or from other rows. It rolls with a seed of its own, so other steps don't change its result.</summary>
interface IContentStep
{
    BuildStage Stage { get; }

    void Run(ContentBuild build);
}

/// <summary>One small check of the built content. It reports all it finds and changes nothing.</summary>
interface IContentCheck
{
    void Check(ContentBuild build);
}

/// <summary>A table for authors, printed by `./dev check --report NAME`.</summary>
interface IContentReport
{
    string Name { get; }

    void Print(ContentBuild build, TextWriter output);
}

/// <summary>A place in the content folder. Line 0 stands for the whole file.</summary>
readonly record struct Place(string File, int Line = 0)
{
    public override string ToString() => Line > 0 ? $"{File}:{Line}" : File;
}

sealed record ContentError(Place Place, string Text)
{
    public override string ToString() => $"{Place} {Text}";
}
