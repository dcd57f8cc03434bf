namespace Fenggu.Game;

/// <summary>What there is against what something takes, in the same order on every screen.</summary>
public static class Means
{
    /// <summary>Says which of the two figures is which.</summary>
    public const string Order = "现有/所需";

    /// <summary>What there is comes first, and is red where it falls short.</summary>
    public static string Against(this int owned, int needed) =>
        owned < needed ? $"{owned.Colored(Ink.Bad)}/{needed}" : $"{owned}/{needed}";

    /// <summary>For the head of a section, or the end of a row.</summary>
    public static Text Legend() => new(Order, Theme.Small, Theme.Faded) { Wrap = false };
}
