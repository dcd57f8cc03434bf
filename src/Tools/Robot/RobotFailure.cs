namespace Fenggu.Tools;

/// <summary>What the robot found wrong, and what it takes to see it again.</summary>
public sealed record RobotFailure(int Seed, string Reason, IReadOnlyList<string> LastActs, string Picture)
{
    public override string ToString() =>
        $"The robot failed with seed {Seed}. Its last acts:\n  {string.Join("\n  ", LastActs)}\nPicture: {Picture}\nFault: {Reason}";
}

/// <summary>Ends the robot's play; the message says what is wrong with the game.</summary>
sealed class FaultFound(string reason) : Exception(reason);
