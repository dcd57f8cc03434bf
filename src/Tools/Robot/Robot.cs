using System.Collections.Concurrent;

namespace Fenggu.Tools;

/// <summary>
/// Plays the game as a curious and sometimes hasty player would, with its saves in a temporary folder. Between its whims it runs
/// errands, and an errand that cannot be done is a dead end. The same seed gives the same play.
/// </summary>
sealed partial class Robot : IDisposable
{
    const int HastePercent = 20, MostJourneys = 30, VeteransPoints = 5000, YearsASitting = 3;
    const int BlindHastePercent = 60, BlindStayingPercent = 85, MostPresses = 400;

    readonly int seed;
    readonly Album album;
    readonly RobotOrders orders;
    readonly List<Errand> errands;
    readonly Dice dice;
    readonly Whims whims;
    readonly DirectoryInfo saves = Directory.CreateTempSubdirectory("fenggu-robot-");
    readonly ConcurrentQueue<string> errors = [];
    readonly OrderedDictionary<string, RobotFailure> flaws = [];
    int starts;

    public Robot(int seed, Album album, RobotOrders? orders = null)
    {
        this.seed = seed;
        this.album = album;
        this.orders = orders ?? new();
        errands = Errand.Named(this.orders.Errands);
        dice = new Dice((ulong)seed);
        Hand = new(dice, Observe) { Frame = this.orders.IsDiligent ? HurriedFrame : Hand.CalmFrame };
        whims = new(Hand, dice) { StayingPercent = this.orders.IsBlind ? BlindStayingPercent : 0 };
        Log.Written += Note;
    }

    public Hand Hand { get; }

    public Diary Diary { get; } = new();

    public SaveWatch Saves { get; } = new();

    /// <summary>Runs after every act and frame; tests plant their faults with it.</summary>
    public Action? Meddler { get; set; }

    /// <summary>In the game scene or one of its side scenes.</summary>
    static bool IsInLife => Stage.Current.Scene is not (null or TestStart);

    /// <returns>Null when all the years were played and nothing was wrong.</returns>
    public RobotFailure? Play(int years)
    {
        try
        {
            StartProgram();
            // Every other robot has played before, and can afford talents and the locked roles.
            if (seed % 2 == 0 && !orders.IsDiligent) Talents.Points += VeteransPoints;
            if (orders.NeedsHeadStart) GiveHeadStart();
            if (orders.IsDiligent) LiveDiligently(years);
            else if (orders.IsBlind) PressAbout(years);
            else PlayAbout(years);
            return RobotFailure.Of(flaws.Values);
        }
        catch (Exception fault)
        {
            return RobotFailure.Of([Failure(fault is FaultFound ? fault.Message : $"{fault}", "failed"), .. flaws.Values]);
        }
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Stage.Reset();
        DataFolder.Use(new MemoryFolder());
        saves.Delete(recursive: true);
    }

    void PlayAbout(int years)
    {
        while (Diary.Years < years) PlayYear();
        Retire();
    }

    void PlayYear()
    {
        var years = Diary.Years;
        SeeYearIn();
        if (IsInLife && ZhuJue.f_old >= Elderly) ProvideHeir();
        for (var outings = dice.Range(5, 11); outings > 0 && Diary.Years == years; outings--)
        {
            if (!IsInLife) Roam(dice.Range(0, 40));
            EnterLife();
            SeeYearIn();
            // An errand expects its windows as they open, not with the ticks that a whim has left in them.
            if (GameWindow.isShowing()) BackOut();
            if (IsInLife) RunSomeErrand();
            Roam(dice.Range(0, 30));
            if (dice.Range(0, 2) == 0) BackOut();
        }
        if (years % 2 == 1) WanderOutTheYear(years);
        if (Diary.Years == years) EndYear();
        if (years % YearsASitting == 0) LeaveAndReturn();
    }

    /// <summary>
    /// Without an aim, mostly before the screen has come to rest. Then there must be a way out, and on into the next year; or the
    /// program is closed in the middle of it all.
    /// </summary>
    void PressAbout(int years)
    {
        while (Diary.Years < years)
        {
            var before = Diary.Years;
            EnterLife();
            for (var presses = dice.Range(0, MostPresses); presses > 0 && Diary.Years == before; presses--) Roam(1);
            if (dice.Range(0, 4) == 0)
            {
                StartProgram();
                continue;
            }
            BackOut();
            if (Diary.Years == before) EndYear();
        }
    }

    /// <summary>Through all the seasons, until no day is left; and then it tries what can still be done.</summary>
    void WanderOutTheYear(int years)
    {
        for (var journeys = 0; journeys < MostJourneys && Diary.Years == years && !IsOutOfTime; journeys++)
        {
            Travel();
            Roam(dice.Range(0, 5));
            if (!IsOutOfTime && ZhuJue.f_tili < 100 && dice.Range(0, 4) == 0) Rest();
        }
        Roam(30);
    }

    void RunSomeErrand()
    {
        var left = dice.Range(0, errands.Sum(errand => errand.Weight));
        var chosen = errands.First(errand =>
        {
            left -= errand.Weight;
            return left < 0;
        });
        Diary.Note(chosen);
        chosen.Run(this);
    }

    void Roam(int acts)
    {
        for (; acts > 0; acts--)
        {
            if (dice.Range(0, 100) < (orders.IsBlind ? BlindHastePercent : HastePercent)) Glance();
            else Study();
            if (!ProtectDearLife()) whims.Follow();
        }
    }

    /// <summary>Looks again at once or nearly, while things still move.</summary>
    void Glance()
    {
        Hand.Wait(dice.Pick([0, 0, 0.05f, 0.2f, 0.6f]));
        Hand.Look();
    }

    /// <summary>Lets the screen come to rest and checks it.</summary>
    void Study()
    {
        Hand.WaitForRest();
        Hand.Look();
        // The diligent robot has many years to play, and checks a screen once in each.
        if (orders.IsDiligent && Hand.Offers.Count > 0 && !checkedThisYear.Add(Hand.Screen)) return;
        foreach (var flaw in Inspection.Flaws(Stage.Current)) NoteFlaw(flaw);
        if (Checkup.Faults(Hand).FirstOrDefault() is { } fault) throw new FaultFound(fault);
        // The checkup has refreshed the page, which may have made its buttons anew.
        Hand.Look();
        album.See(Hand.Screen);
    }

    /// <summary>A flaw of the layout fails the play but doesn't end it, so that one play finds them all: the first of each block.</summary>
    void NoteFlaw(string flaw)
    {
        var block = string.Concat(flaw.Where(char.IsAsciiLetter));
        if (!flaws.ContainsKey(block)) flaws[block] = Failure(flaw, $"flaw-{flaws.Count + 1}");
    }

    RobotFailure Failure(string reason, string picture) => new(seed, reason, Hand.LastActs, album.Keep($"robot-{seed}-{picture}"));

    /// <summary>Also in the middle of a life, as after closing the window: the last save must be one that can be played on.</summary>
    void StartProgram() => Hand.Do("start the program", () =>
    {
        Headless.StartWithStage(dice.Next(), saves.FullName);
        if (orders.SparesDisk) DataFolder.Use(new SparingFolder(saves.FullName));
        // New rows are named after the clock, and must not take the names of an earlier start.
        WallClock.Fixed += TimeSpan.FromDays(starts);
        starts++;
        GameScenes.LoadScene(Scenes.TestStart);
    });

    /// <summary>Puts a life that has come some way into the first slot, and makes it the one to play.</summary>
    void GiveHeadStart()
    {
        if (orders.SavedLife is { } file) Catalogue.Database.LoadImage(File.ReadAllBytes(file));
        else StartAnyFreeLife();
        HeadStart.Give(orders.Standing);
        if (orders.Standing != Standing.Newcomer) GiveFollowers();
        if (orders.IsRich) Plenty.Give(rivals: seed % 3);
        DB.SaveAndWait();
        Diary.Adopt();
        StartProgram();
    }

    void Observe()
    {
        Meddler?.Invoke();
        CutAutoBattleShort();
        if (errors.TryPeek(out var error)) throw new FaultFound($"the game logged: {error}");
        if (orders.IsDiligent) WatchDiligence();
        else ForgiveDemerits();
        Saves.Observe();
        Diary.Observe();
        if (Invariants.Broken() is { } broken) throw new FaultFound(broken);
    }

    void Note(LogLevel level, string text)
    {
        if (level != LogLevel.Info) errors.Enqueue(text);
    }
}
