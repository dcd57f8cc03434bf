namespace Fenggu.Tools;

/// <summary>The robot's clicks and keys in the real program. Each play has a fresh process: the first opening of a screen is the slowest.</summary>
sealed class ClickBenchmark : IBenchmark
{
    const int SlowestNamed = 5;
    const double Wanted = 20, Limit = 60;

    public IEnumerable<Figure> Measure()
    {
        using var program = new RealProgram();
        var lines = DrawnPlay.All.SelectMany(play => program.Host("clicks", play.Name)).ToList();
        File.WriteAllLines(Path.Combine(RealProgram.Checkout, "artifacts", "clicks.tsv"), lines.Select(cells => string.Join('\t', cells)));
        var all = lines.Select(Click.Read).OrderByDescending(click => click.Passed).ToList();
        var clicks = all.FindAll(click => !click.ChangesScene);
        return
        [
            new("clicks_timed", clicks.Count, "clicks"),
            new("clicks_within_20_ms", 100.0 * clicks.Count(click => click.Passed <= Wanted) / clicks.Count, "%"),
            new("clicks_over_60_ms", clicks.Count(click => click.Passed > Limit), "clicks"),
            new("click_median", clicks[clicks.Count / 2].Passed, "ms"),
            new("click_95th_percentile", clicks[clicks.Count / 20].Passed, "ms"),
            .. clicks.Take(SlowestNamed).Select(click => new Figure($"click_slowest[{click.What}]", click.Passed, "ms")),
            new("click_most_worked", clicks.Max(click => click.Worked), "ms"),
            new("scene_changes_left_aside", all.Count - clicks.Count, "clicks"),
            new("scene_change_slowest", all.First(click => click.ChangesScene).Passed, "ms"),
        ];
    }

    /// <param name="Passed">By the clock.</param>
    /// <param name="Worked">By the frame's thread, which a busy machine adds little to.</param>
    sealed record Click(double Passed, double Worked, bool ChangesScene, string What)
    {
        public static Click Read(string[] cells) =>
            new(double.Parse(cells[0]), double.Parse(cells[1]), cells[2] == ClickTimer.SceneChange, cells[3].Replace(' ', '_'));
    }
}
