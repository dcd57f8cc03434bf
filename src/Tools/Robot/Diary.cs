namespace Fenggu.Tools;

/// <summary>Counts the lives and years that were played, and checks the world whenever a year begins.</summary>
sealed class Diary
{
    readonly Dictionary<string, PlayedLife> lives = [];
    bool isRetired;

    public IReadOnlyCollection<PlayedLife> Lives => lives.Values;

    public int Years => Lives.Sum(life => life.Years);

    /// <summary>The life that has seen a new year and has not ended: the robot keeps coming back to it.</summary>
    public PlayedLife? Dear => isRetired ? null
        : Lives.FirstOrDefault(life => !life.HasEnded && (life.Years > 0 || life.IsAdopted));

    /// <summary>How often each errand was set out on.</summary>
    public SortedDictionary<string, int> Errands { get; } = new(StringComparer.Ordinal);

    /// <summary>How often the house was handed down on purpose.</summary>
    public int Successions { get; set; }

    public void Note(Errand errand) => Note(errand.Name);

    public void Note(string errand) => Errands[errand] = Errands.GetValueOrDefault(errand) + 1;

    /// <summary>Makes the life in the tables the dear one from its first day.</summary>
    public void Adopt() => lives[Option.I.f_name] = new PlayedLife { IsAdopted = true };

    public void Retire() => isRetired = true;

    public void Observe()
    {
        if (TestStart.instance != null) NoteEndings();
        if (GameController.instance == null || !Option.I.f_gamestarted) return;
        var option = Option.I;
        var life = lives.GetOrAdd(option.f_name, _ => new PlayedLife());
        life.HasEnded = ZhuJue.I.f_isdead;
        if (YearTurn.Current.IsTurning && !life.HasEnded || option.f_nian <= life.LastYear) return;
        life.LastYear = option.f_nian;
        if (!life.HasEnded && WorldFaults.Find().FirstOrDefault() is { } fault) throw new FaultFound($"in {option.f_nian}: {fault}");
    }

    /// <summary>A life that was banished or given up in a talk leaves nothing but its settlement.</summary>
    void NoteEndings()
    {
        if (Option.Exists && new Driver().All<GameOverPage>().Any()) lives.GetValueOrDefault(Option.I.f_name)?.HasEnded = true;
    }
}

/// <summary>One life of the robot; it is made while that life is in the tables.</summary>
sealed class PlayedLife
{
    readonly int firstYear = Option.I.f_nian;
    readonly string who = $"{ZhuJue.I.FullName()} ({StartGameInfo.Info.jueSe?.f_showname}, {ZhuJue.ShiLi?.ShowName()})";

    public int Slot { get; } = Option.I.f_slotid;

    public int LastYear { get; set; } = Option.I.f_nian;

    public bool IsAdopted { get; init; }

    public bool HasEnded { get; set; }

    public int Years => LastYear - firstYear;

    public override string ToString() => $"life of {who}: {firstYear} to {LastYear}{(HasEnded ? ", ended" : "")}";
}
