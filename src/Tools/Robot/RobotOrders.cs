namespace Fenggu.Tools;

/// <summary>Where the robot's first life begins, and which errands it runs: all of them where none is named.</summary>
sealed record RobotOrders(string? Scenario = null, Standing Standing = Standing.Newcomer)
{
    public IReadOnlyList<string> Errands { get; init; } = [];

    /// <summary>It plays one life sensibly, and runs no errands.</summary>
    public bool IsDiligent { get; init; }

    /// <summary>Of a diligent robot: it only lets the years pass.</summary>
    public bool IsIdle { get; init; }

    /// <summary>It runs no errands either, but presses whatever is offered.</summary>
    public bool IsBlind { get; init; }

    /// <summary>It begins with the most that there can be of everything.</summary>
    public bool IsRich { get; init; }

    /// <summary>It is one of many, and its saves go through a <see cref="SparingFolder"/>.</summary>
    public bool SparesDisk { get; init; }

    /// <summary>The file of a save to play on, in place of a new life.</summary>
    public string? SavedLife { get; init; }

    /// <summary>Otherwise the robot makes its own character.</summary>
    public bool NeedsHeadStart => IsDiligent || IsRich || SavedLife != null || Scenario != null || Standing != Standing.Newcomer;

    internal static RobotOrders From(Arguments arguments)
    {
        if (!Enum.TryParse<Standing>(arguments.Text("as") ?? $"{Standing.Newcomer}", ignoreCase: true, out var standing))
            throw new UsageException("--as takes officer, governor, ruler or old");
        return new(arguments.Text("scenario"), standing)
        {
            Errands = arguments.Text("errand")?.Split(',') ?? [],
            IsDiligent = arguments.Has("diligent") || arguments.Has("idle"),
            SavedLife = arguments.Text("from"),
            IsRich = arguments.Has("rich"),
            SparesDisk = arguments.Has("report"),
            IsIdle = arguments.Has("idle"),
            IsBlind = arguments.Has("blind"),
        };
    }
}
