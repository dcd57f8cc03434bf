namespace Fenggu.Tools;

/// <summary>Where one person stands in a scenario, while that is being worked out. Without a faction he is off stage.</summary>
sealed class Placement(Biography who, string status)
{
    public Biography Who => who;

    public string Status => status;

    public FactionPlan? Faction { get; init; }

    /// <summary>The year he entered its service.</summary>
    public int Since { get; init; }

    /// <summary>For an officer: empty until he is posted.</summary>
    public string City { get; set; } = "";

    public bool IsGovernor { get; set; }

    public bool IsRuler => Faction?.Ruler == who.Name;
}
