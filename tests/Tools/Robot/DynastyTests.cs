namespace Fenggu.Tools.Tests;

public sealed class DynastyTests : IDisposable
{
    readonly DirectoryInfo pictures = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => pictures.Delete(recursive: true);

    [Fact]
    public void One_robot_plays_three_generations_in_a_row()
    {
        using var robot = new Robot(1, new Album(pictures.FullName), new(Standing: Standing.Officer) { Errands = ["HandDownHouse"] });
        Assert.Null(robot.Play(years: 5));
        Assert.Single(robot.Diary.Lives);
        Assert.True(robot.Diary.Successions >= 2, $"{robot.Diary.Successions} successions");
    }
}
