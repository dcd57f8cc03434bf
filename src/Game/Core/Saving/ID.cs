namespace Fenggu.Game;

/// <summary>Unique names for rows and files made in play: the time, followed by a rolling counter of four digits.</summary>
public static class ID
{
    static int quence;
    static long stamp;
    static long lasttime = WallClock.FileTime;

    public static string create()
    {
        // The stamp never goes back and moves on when the counter wraps, so names differ even if the clock stands still.
        quence++;
        if (quence > 999)
        {
            quence = 0;
            stamp++;
        }
        stamp = Math.Max(stamp, WallClock.FileTime);
        return $"{stamp}{quence + 9000}";
    }

    /// <summary>The ticks since the previous call; a stopwatch for diagnosis.</summary>
    public static string check()
    {
        var before = lasttime;
        lasttime = WallClock.FileTime;
        return (lasttime - before).ToString();
    }

    /// <summary>Starts as at the start of the program, so that two runs under one fixed clock give the same names.</summary>
    public static void Reset()
    {
        quence = 0;
        stamp = 0;
    }
}
