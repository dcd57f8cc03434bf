namespace Fenggu.Tools;

/// <summary>One life without a screen, in which the world is left to itself year by year.</summary>
sealed class WorldRun : IDisposable
{
    readonly RestingPlayer player = new();

    /// <param name="prepare">Changes the world before its first year starts.</param>
    /// <param name="answer">Answers in the first year's event; see <see cref="RestingPlayer.SitThroughEvent"/>.</param>
    public WorldRun(string? scenario, int seed, Action? prepare = null, Func<int, int>? answer = null)
    {
        Headless.Start((ulong)seed);
        QuickLife.Start(scenario, (ulong)seed, eventful: true);
        DB.SavingOff = true;
        Log.Written += NoteError;
        prepare?.Invoke();
        GameController.SeasonStart();
        RestingPlayer.SitThroughEvent(answer);
    }

    public List<YearFigures> Years { get; } = [];

    /// <summary>Everything that was wrong, each with the year in which it was first seen.</summary>
    public OrderedDictionary<string, int> Faults { get; } = [];

    /// <summary>Lets the days run out and turns the year.</summary>
    public static void PassYear()
    {
        Option.DayPass(GameDay.DaysInYear - Option.f_day, time: 1);
        GameController.SeaonFinish();
        RestingPlayer.SitThroughEvent();
    }

    public YearFigures PlayYear()
    {
        var year = Option.I.f_nian;
        var sieges = M_S_Battle.CountEntities;
        PassYear();
        foreach (var fault in WorldFaults.Find().Concat(WorldFaults.OfGrades())) Faults.TryAdd(fault, year);
        Years.Add(YearFigures.Count(year, sieges));
        return Years[^1];
    }

    public void Dispose()
    {
        Log.Written -= NoteError;
        player.Dispose();
    }

    /// <summary>A step of the year that fails is only logged and passed over.</summary>
    void NoteError(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Faults.TryAdd(text.Split('\n')[0], Option.I.f_nian);
    }
}
