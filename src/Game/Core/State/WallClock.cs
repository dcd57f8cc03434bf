namespace Fenggu.Game;

/// <summary>The date outside the game, for mail and past lives. Tests, simulations and the content build fix it.</summary>
public static class WallClock
{
    public static DateTime? Fixed { get; set; }

    public static DateTime Now => Fixed ?? TimeProvider.System.GetLocalNow().DateTime;

    /// <summary>Ticks since 1601 in UTC. A fixed date counts as UTC, so that it gives the same names in every time zone.</summary>
    public static long FileTime => Fixed?.ToFileTimeUtc() ?? TimeProvider.System.GetUtcNow().ToFileTime();
}
