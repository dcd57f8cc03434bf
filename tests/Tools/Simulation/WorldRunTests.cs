namespace Fenggu.Tools.Tests;

public sealed class WorldRunTests : IDisposable
{
    readonly List<string> errors = [];

    public WorldRunTests() => Log.Written += Note;

    public void Dispose() => Log.Written -= Note;

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }

    static string HashAfter(int years, int seed)
    {
        using var run = new WorldRun(scenario: null, seed);
        for (var year = 0; year < years; year++) run.PlayYear();
        return Catalogue.Database.Hash();
    }

    [Fact]
    public void EqualSeedsGiveEqualWorlds()
    {
        var first = HashAfter(8, seed: 1);
        Assert.NotEqual(first, HashAfter(8, seed: 2));
        Assert.Equal(first, HashAfter(8, seed: 1));
    }

    [Theory]
    [InlineData("反董诸侯")]
    [InlineData("群雄逐鹿")]
    [InlineData("赤壁之战")]
    [InlineData("群英荟萃")]
    [InlineData("九州争霸")]
    public void SixtyYearsPassWithoutAFaultAndTheWorldStaysAlive(string scenario)
    {
        using var run = new WorldRun(scenario, seed: 1);
        for (var year = 0; year < 60; year++) run.PlayYear();
        Assert.Empty(errors);
        Assert.Empty(run.Faults);
        Assert.InRange(YearFigures.Median(run.Years.Select(year => year.Starving + year.Broke)), 0, M_S_City.CountEntities / 10);
        Assert.InRange(run.Years.Take(15).Sum(year => year.Taken), 10, 200);
    }

    [Fact]
    public void TheWatchFindsAnOfficerLeftWaiting()
    {
        using var run = new WorldRun(scenario: null, seed: 1);
        Game.Posting.Release(ZhuJue.I);
        Assert.EndsWith("has no city of his faction", Assert.Single(WorldFaults.Find()));
    }
}
