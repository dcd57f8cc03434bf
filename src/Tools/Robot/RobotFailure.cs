namespace Fenggu.Tools;

/// <summary>What the robot found wrong, and what it takes to see it again.</summary>
sealed record RobotFailure(int Seed, string Reason, IReadOnlyList<string> LastActs, string Picture)
{
    /// <summary>The first of them, which tells of the others; null for none.</summary>
    public static RobotFailure? Of(IReadOnlyList<RobotFailure> faults) => faults is not [var first, ..] ? null
        : first with { Reason = first.Reason + string.Concat(faults.Skip(1).Select(more => $"\nAlso: {more.Reason} ({more.Picture})")) };

    public override string ToString() =>
        $"The robot failed with seed {Seed}. Its last acts:\n  {string.Join("\n  ", LastActs)}\nPicture: {Picture}\nFault: {Reason}";
}

/// <summary>Ends the robot's play; the message says what is wrong with the game.</summary>
sealed class FaultFound(string reason) : Exception(reason);
