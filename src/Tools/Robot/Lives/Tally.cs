namespace Fenggu.Tools;

/// <summary>What many robots come to together.</summary>
sealed class Tally(IReadOnlyList<RobotReport> reports)
{
    const int Few = 3;

    /// <summary>Screens of play that no robot met.</summary>
    public List<string> Missed => [.. ScreensMet.InPlay.Where(screen => RobotsAt(screen) == 0)];

    /// <summary>Screens that say that nothing opens them, and were met.</summary>
    public List<string> Mismarked => [.. ScreensMet.Unopened.Where(screen => RobotsAt(screen) > 0)];

    public int Failures => reports.Count(report => report.Failure != null);

    public bool IsSound => Failures + Missed.Count + Mismarked.Count == 0;

    public IEnumerable<string> Lines()
    {
        yield return $"{reports.Count} robots, {Failures} failed: {reports.Sum(report => report.Years)} years, " +
            $"{reports.Sum(report => report.Lives)} lives, {reports.Sum(report => report.Acts)} acts, " +
            $"{reports.Sum(report => report.SavesCompared)} saves compared";
        yield return $"{ScreensMet.InPlay.Count() - Missed.Count} of the {ScreensMet.InPlay.Count()} screens of play met";
        var rare = ScreensMet.InPlay.Where(screen => RobotsAt(screen) is > 0 and <= Few);
        yield return Listed($"met by {Few} robots at most", [.. rare.Select(screen => $"{screen}×{RobotsAt(screen)}")]);
        yield return Listed("never met, and nothing opens them", [.. ScreensMet.Unopened.Except(Mismarked)]);
        if (Missed.Count > 0) yield return Listed("FAULT: never met, though not marked [Unopened]", Missed);
        if (Mismarked.Count > 0) yield return Listed("FAULT: met, though marked [Unopened]", Mismarked);
    }

    static string Listed(string what, List<string> screens) => $"{what} ({screens.Count}): {string.Join(' ', screens)}";

    int RobotsAt(string screen) => reports.Count(report => report.Screens.Contains(screen));
}
