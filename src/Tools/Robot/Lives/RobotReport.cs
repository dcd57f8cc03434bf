using System.Text.Json;

namespace Fenggu.Tools;

/// <summary>What came of one robot's play, as one process tells it to another.</summary>
/// <param name="Lives">A curious robot begins another life when one has ended, until it has played its years.</param>
sealed record RobotReport(int Years, int Lives, int Acts, int SavesCompared, List<string> Screens, string? Failure)
{
    public static RobotReport Of(Robot robot, RobotFailure? failure) =>
        new(robot.Diary.Years, robot.Diary.Lives.Count, robot.Hand.Acts, robot.Saves.Compared, robot.Hand.Met.Names, failure?.ToString());

    public static RobotReport Lost(string failure) => new(0, 0, 0, 0, [], failure);

    public static RobotReport Read(string file) => JsonSerializer.Deserialize<RobotReport>(File.ReadAllText(file))!;

    public void Write(string file) => File.WriteAllText(file, JsonSerializer.Serialize(this));

    public override string ToString() =>
        $"{Years} years, {Lives} lives, {Acts} acts, {SavesCompared} saves compared, {Screens.Count} screens";
}
