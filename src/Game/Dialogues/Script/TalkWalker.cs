using System.Text.RegularExpressions;

namespace Fenggu.Game;

/// <summary>Walks every branch of a script and holds it against what its class offers.</summary>
public sealed partial class TalkWalker
{
    /// <summary>As many as there are digits to pick them with.</summary>
    public const int MostChoices = 9;

    /// <summary>The variables that hold what strangers call the player.</summary>
    static readonly string[] Titles = ["chenghu", "zhujuechenghu"];

    readonly IReadOnlyList<TalkStep> steps;
    readonly string[] roles, servants, keys, finishKeys, variables;

    TalkWalker(TalkScript script, TalkAttribute offer)
    {
        steps = script.Steps;
        roles = TalkAttribute.Names(offer.Roles);
        servants = TalkAttribute.Names(offer.Servants);
        finishKeys = TalkAttribute.Names(offer.Finish);
        keys = [.. TalkAttribute.Names(offer.Keys), .. finishKeys];
        var setByScript = steps.OfType<TalkStep.Set>().Select(set => set.Variable);
        variables = [.. TalkAttribute.Names(offer.Variables), .. setByScript, TalkVariables.Known];
    }

    public static List<TalkProblem> Check(TalkScript script, TalkAttribute offer)
    {
        if (script.Problems.Count > 0) return [.. script.Problems];
        var walker = new TalkWalker(script, offer);
        return [.. script.Steps.SelectMany(walker.CheckStep).Concat(walker.CheckPaths()).OrderBy(problem => problem.Line)];
    }

    /// <summary>The steps left for a player of whom the conditions know so much; one that asks for more counts as open.</summary>
    public static IEnumerable<TalkStep> LeftFor(TalkScript script, IReadOnlyDictionary<string, object> player)
    {
        if (script.Problems.Count > 0) return [];
        var walker = new TalkWalker(script, new(""));
        var known = new TalkVariables();
        foreach (var (name, value) in player) known[name] = value;
        IEnumerable<int> Ways(int at) => script.Steps[at] is TalkStep.JumpUnless branch && branch.Condition.Reads.All(player.ContainsKey)
            ? [branch.Condition.Holds(known) ? at + 1 : branch.Target.Index]
            : walker.Successors(at);
        return Reach(0, Ways).Order().Select(at => script.Steps[at]);
    }

    IEnumerable<TalkProblem> CheckStep(TalkStep step) => step switch
    {
        TalkStep.Say say => [.. Unknown(say.Line, "role", [say.Role ?? ""], roles), .. CheckText(say.Line, say.Text), .. CheckTitle(say)],
        TalkStep.Menu { Options.Count: > MostChoices } => [new(step.Line, $"a menu has at most {MostChoices} choices")],
        TalkStep.Menu menu => menu.Options.SelectMany(option => CheckText(option.Line, option.Text, option.Condition)),
        TalkStep.JumpUnless branch => Unknown(step.Line, "variable", branch.Condition.Reads, variables),
        TalkStep.Set set => Unknown(step.Line, "variable", set.Value.Reads, variables),
        TalkStep.Call call => Unknown(step.Line, "key", [call.Key], keys),
        TalkStep.Portrait portrait => Unknown(step.Line, "role", [portrait.Role], roles),
        _ => [],
    };

    IEnumerable<TalkProblem> CheckText(int line, TalkText text, TalkExpression? condition = null)
    {
        var unpaired = Emphasis().Matches(text.Source).GroupBy(mark => mark.Groups[2].Value)
            .Where(marks => marks.Sum(mark => mark.Groups[1].Length == 0 ? 1 : -1) != 0)
            .Select(marks => new TalkProblem(line, $"[{marks.Key}] has no partner"));
        return Unknown(line, "variable", text.Reads.Concat(condition?.Reads ?? []), variables).Concat(unpaired);
    }

    IEnumerable<TalkProblem> CheckTitle(TalkStep.Say say) =>
        from title in say.Text.Reads.Intersect(Titles)
        where servants.Contains(say.Role)
        select new TalkProblem(say.Line, $"a ruler's own people don't call him {{${title}}}: leave it out");

    static IEnumerable<TalkProblem> Unknown(int line, string kind, IEnumerable<string> names, string[] known) =>
        names.Distinct().Where(name => name != "" && !known.Contains(name)).Select(name => new TalkProblem(line, kind, name, known));

    IEnumerable<TalkProblem> CheckPaths()
    {
        var reached = Reach(0, Successors);
        foreach (var at in Enumerable.Range(0, steps.Count).Except(reached).Where(at => steps[at] is TalkStep.Say or TalkStep.Call))
            yield return new(steps[at].Line, "no way leads to this line");

        var trapped = reached.Where(at => !Reach(at, Successors).Any(later => steps[later] is TalkStep.Stop || Finishes(later))).ToList();
        if (trapped.Count > 0) yield return new(steps[trapped.Min()].Line, "from here the talk never ends");

        if (finishKeys.Length == 0) yield break;
        foreach (var at in Reach(0, at => Finishes(at) ? [] : Successors(at)).Where(at => steps[at] is TalkStep.Stop).Order())
            yield return new(steps[at].Line, $"the talk can end here without calling {string.Join(" or ", finishKeys)}");
    }

    bool Finishes(int at) => steps[at] is TalkStep.Call call && finishKeys.Contains(call.Key);

    IEnumerable<int> Successors(int at) => steps[at] switch
    {
        TalkStep.Stop => [],
        TalkStep.Jump jump => [jump.Target.Index],
        TalkStep.JumpUnless branch => [at + 1, branch.Target.Index],
        TalkStep.Menu menu when menu.Options.All(option => option.Condition != null) => [.. Targets(menu), menu.After.Index],
        TalkStep.Menu menu => Targets(menu),
        _ => [at + 1],
    };

    static IEnumerable<int> Targets(TalkStep.Menu menu) => menu.Options.Select(option => option.Target.Index);

    static HashSet<int> Reach(int start, Func<int, IEnumerable<int>> successors)
    {
        HashSet<int> reached = [start];
        for (var open = new Stack<int>(reached); open.TryPop(out var at);)
            foreach (var next in successors(at).Where(reached.Add))
                open.Push(next);
        return reached;
    }

    [GeneratedRegex(@"\[(/?)(em\d+)\]")]
    private static partial Regex Emphasis();
}
