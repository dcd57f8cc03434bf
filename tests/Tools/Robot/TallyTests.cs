namespace Fenggu.Tools.Tests;

public sealed class TallyTests
{
    [Theory]
    [InlineData(null, null, null, null)]
    [InlineData("Fault: planted", null, null, "2 robots, 1 failed")]
    [InlineData(null, nameof(XiuXiWindow), null, "never met, though not marked [Unopened] (1): XiuXiWindow")]
    [InlineData(null, null, nameof(DuanZaoWindow), "met, though marked [Unopened] (1): DuanZaoWindow")]
    public void Robots_are_sound_when_none_fails_and_together_they_meet_just_the_screens_of_play(
        string? failure, string? missed, string? alsoMet, string? complaint)
    {
        var screens = ScreensMet.InPlay.Append(alsoMet).OfType<string>().Where(screen => screen != missed).ToList();
        var tally = new Tally([new(40, 1, 9000, 14, screens[..50], null), new(40, 1, 9000, 14, screens[50..], failure)]);
        Assert.Equal(complaint == null, tally.IsSound);
        Assert.Contains(complaint ?? "0 failed", string.Join('\n', tally.Lines()));
    }
}
