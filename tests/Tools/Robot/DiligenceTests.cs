namespace Fenggu.Tools.Tests;

public sealed class DiligenceTests : IDisposable
{
    readonly DirectoryInfo pictures = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => pictures.Delete(recursive: true);

    [Fact]
    public void A_diligent_newcomer_is_promoted_within_three_years()
    {
        var story = Live(years: 3, new() { IsDiligent = true });
        Assert.All(story.Years, year => Assert.True(year.Contribution >= year.Target, $"{year}"));
        Assert.NotEqual(GuanJie.九品, story.Years[^1].Grade);
    }

    [Fact]
    public void An_idler_is_dismissed() => Assert.Equal("dismissed", Live(years: 8, new() { IsDiligent = true, IsIdle = true }).Ending);

    [Fact]
    public void A_governor_whose_treasury_is_empty_sells_grain_and_governs_on()
    {
        var isEmptied = false;
        var story = Live(years: 1, new(Standing: Standing.Governor) { IsDiligent = true }, () =>
        {
            if (isEmptied || GameController.instance == null) return;
            Domain.Home.f_zijin = 0;
            isEmptied = true;
        });
        Assert.True(isEmptied);
        // Only the sale can have paid for a stratagem.
        Assert.NotEqual(0, story.Years[0].Missions);
    }

    LifeStory Live(int years, RobotOrders orders, Action? meddler = null)
    {
        using var robot = new Robot(1, new Album(pictures.FullName), orders) { Meddler = meddler };
        Assert.Null(robot.Play(years));
        Assert.True(robot.Saves.Compared > 0);
        return robot.Story;
    }
}
