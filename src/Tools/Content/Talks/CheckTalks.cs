using System.Reflection;

namespace Fenggu.Tools;

/// <summary>Every conversation has a class and every class its conversation, and each branch uses only what the class offers.</summary>
sealed class CheckTalks : IContentCheck
{
    public void Check(ContentBuild build)
    {
        var offers = typeof(DialogueInfo).Assembly.GetTypes().SelectMany(type => type.GetCustomAttributes<TalkAttribute>(inherit: false))
            .ToLookup(offer => offer.Title);
        var folder = Path.Combine(build.Root, TalkScript.Folder);
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.yarn") : [];
        var titles = files.Select(file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal).ToList();

        foreach (var missing in offers.Select(group => group.Key).Except(titles))
            build.Unknown(new Place(TalkScript.Folder), "conversation", missing, titles);
        foreach (var title in titles) CheckScript(build, $"{TalkScript.Folder}/{title}.yarn", [.. offers[title]]);
    }

    static void CheckScript(ContentBuild build, string file, List<TalkAttribute> offers)
    {
        if (offers.Count == 0) build.Error(file, "no class starts this conversation: mark one with [Talk]");
        var script = TalkParser.Parse(file, build.Text(file));
        foreach (var problem in offers.SelectMany(offer => TalkWalker.Check(script, offer)))
        {
            if (problem.Word == null) build.Error(new Place(file, problem.Line), problem.Message);
            else build.Unknown(new Place(file, problem.Line), problem.Message, problem.Word, problem.Known!);
        }
    }
}
