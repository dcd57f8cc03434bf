namespace Fenggu.Tools;

/// <summary>`./dev quiz`: plays quizzes many times as weak, fitting and strong characters, and tells how they end.</summary>
sealed class QuizCommand : IDevCommand
{
    public string Name => "quiz";

    public string Usage => "[MISSION…] [--runs N]  the shares of a quiz's outcomes; for named missions also how often each answer is chosen";

    public int Run(Arguments arguments)
    {
        QuickLife.Start();
        var written = M_G_MissionII.FindEntities(QuizStep.HasQuiz);
        var named = arguments.Plain.Select(name => written.Find(template => template.f_name == name)
            ?? throw new UsageException($"the quizzes are {string.Join(' ', written.Select(template => template.f_name))}")).ToList();
        var runs = Math.Max(1, arguments.Number("runs", 600));
        var trials = (named.Count > 0 ? named : written).ConvertAll(template => new QuizTrial(template));
        foreach (var trial in trials)
        {
            foreach (var calibre in Calibre.All.SelectMany(calibre => Enumerable.Repeat(calibre, runs))) trial.Play(calibre);
            PrintTable($"{trial.Template.f_name} ({trial.Template.f_level})", trial.Runs);
            if (named.Count > 0) PrintChoices(trial);
        }
        if (named.Count == 0)
            foreach (var level in trials.GroupBy(trial => trial.Template.f_level))
                PrintTable($"all of {level.Key}", level.SelectMany(trial => trial.Runs));
        PrintFights(trials);
        return 0;
    }

    static void PrintTable(string heading, IEnumerable<QuizRun> played)
    {
        Console.WriteLine($"{heading}\n           failure  success    great  perfect progress");
        foreach (var runs in played.GroupBy(run => run.Calibre)) PrintShares(runs.Key, [.. runs]);
    }

    /// <summary>Where the two shares lie far apart, the characters did not choose sensibly.</summary>
    static void PrintFights(List<QuizTrial> trials)
    {
        foreach (var fights in trials.SelectMany(trial => trial.Fights).GroupBy(fight => fight.Kind))
            Console.WriteLine($"{fights.Key}: {fights.Count()} fought, {100 * fights.Count(fight => fight.IsWon) / fights.Count()}% won, "
                + $"{100 * fights.Average(fight => fight.Expected):0}% expected");
    }

    static void PrintShares(Calibre calibre, List<QuizRun> runs)
    {
        string Share(Func<QuizRun, bool> counts) => $"{100.0 * runs.Count(counts) / runs.Count,8:0}%";
        Console.WriteLine($"  {calibre.Name,-7}{Share(run => run.Result == 0)}{Share(run => run.Result == 1)}{Share(run => run.Result == 2)}"
            + $"{Share(run => run.IsPerfect)}{runs.Average(run => run.Progress),9:0}");
    }

    static void PrintChoices(QuizTrial trial)
    {
        foreach (var page in trial.Choices.Keys.OrderBy(page => page.f_name, StringComparer.Ordinal))
        {
            var chosen = trial.Choices[page];
            var shares = page.Next().Select(answer => $"{100 * chosen.Count(id => id == answer.f_event_index) / chosen.Count}% {answer.f_dialogue}");
            Console.WriteLine($"  {page.f_eventname}: {string.Join(" / ", shares)}");
        }
    }
}
