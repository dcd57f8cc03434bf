namespace Fenggu.Tools;

/// <summary>`./dev quiz`: plays quizzes many times as weak, fitting and strong characters, and tells how they end.</summary>
sealed class QuizCommand : IDevCommand
{
    public string Name => "quiz";

    public string Usage => "[MISSION…] [--runs N]  the shares of a quiz's outcomes; for named missions also how often each answer is chosen";

    public int Run(Arguments arguments)
    {
        QuickLife.Start();
        var written = M_G_MissionII.FindEntities(template => QuizScript.Endings(template).Count > 0);
        var named = arguments.Plain.Select(name => written.Find(template => template.f_name == name)
            ?? throw new UsageException($"the quizzes are {string.Join(' ', written.Select(template => template.f_name))}")).ToList();
        var runs = Math.Max(1, arguments.Number("runs", 600));
        foreach (var template in named.Count > 0 ? named : written)
        {
            var trial = new QuizTrial(template);
            Console.WriteLine($"{template.f_name} ({template.f_level})\n           failure  success    great  perfect progress");
            foreach (var calibre in Calibre.All) PrintShares(calibre, [.. Enumerable.Range(0, runs).Select(_ => trial.Play(calibre))]);
            if (named.Count > 0) PrintChoices(trial);
        }
        return 0;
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
