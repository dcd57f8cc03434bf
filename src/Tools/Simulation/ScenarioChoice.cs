namespace Fenggu.Tools;

/// <summary>The `--scenario` of a command.</summary>
static class ScenarioChoice
{
    /// <summary>The one that is named; all of them when none is.</summary>
    public static List<string> Scenarios(this Arguments arguments)
    {
        var known = M_JB_JuBen.All.Select(scenario => scenario.f_name).ToList();
        if (arguments.Text("scenario") is not { } named) return known;
        return known.Contains(named) ? [named] : throw new UsageException($"the scenarios are {string.Join(", ", known)}");
    }
}
