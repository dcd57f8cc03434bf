namespace Fenggu.Tools.Tests;

public sealed class DiligenceTests : IDisposable
{
    readonly DirectoryInfo pictures = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => pictures.Delete(recursive: true);

    [Fact]
    public void A_diligent_newcomer_is_promoted_within_three_years()
    {
        var story = Live(years: 4, new() { IsDiligent = true });
        Assert.All(story.Years, year => Assert.True(year.Contribution >= year.Target, $"{year}"));
        Assert.NotEqual(GuanJie.九品, story.Years[^1].Grade);
    }

    [Fact]
    public void An_idler_is_dismissed() => Assert.Equal("dismissed", Live(years: 8, new() { IsDiligent = true, IsIdle = true }).Ending);

    LifeStory Live(int years, RobotOrders orders)
    {
        using var robot = new Robot(1, new Album(pictures.FullName), orders);
        Assert.Null(robot.Play(years));
        Assert.True(robot.Saves.Compared > 0);
        return robot.Story;
    }
}
