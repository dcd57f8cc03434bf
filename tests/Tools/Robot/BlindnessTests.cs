namespace Fenggu.Tools.Tests;

public sealed class BlindnessTests : IDisposable
{
    readonly DirectoryInfo pictures = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => pictures.Delete(recursive: true);

    [Theory, InlineData(Standing.Governor), InlineData(Standing.Ruler)]
    public void Whatever_is_pressed_in_a_rich_life_the_years_go_on(Standing standing)
    {
        using var robot = new Robot(seed: 1, new Album(pictures.FullName), new(Standing: standing) { IsBlind = true, IsRich = true });
        Assert.Null(robot.Play(years: 5));
        Assert.True(robot.Hand.Acts > 500, $"{robot.Hand.Acts} acts");
    }
}
