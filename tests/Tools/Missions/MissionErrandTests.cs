namespace Fenggu.Tools.Tests;

public sealed class MissionErrandTests : IDisposable
{
    readonly DirectoryInfo pictures = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => pictures.Delete(recursive: true);

    [Fact]
    public void An_officer_with_troops_takes_travels_plays_and_reports()
    {
        using var robot = new Robot(seed: 2, new Album(pictures.FullName), new(Standing: Standing.Officer) { Errands = ["DoNewMission"] });
        var failure = robot.Play(years: 1);
        Assert.True(failure == null, $"{failure}");
        Assert.Contains(robot.MissionsPlayed, kind => M_G_MissionII.Require(kind).f_level != MissionLevel.下级);
    }
}
