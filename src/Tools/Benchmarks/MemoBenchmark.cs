namespace Fenggu.Tools;

/// <summary>The memo list, which runs at every save, in the fortieth year of a well-to-do officer whose whole mansion is built.</summary>
sealed class MemoBenchmark : IBenchmark
{
    const int Years = 40, Weapons = 100;

    public IEnumerable<Figure> Measure()
    {
        using var run = new WorldRun(scenario: null, seed: 1);
        HeadStart.Give(Standing.Officer);
        for (var year = 1; year < Years; year++) run.PlayYear();
        for (var made = 0; made < Weapons; made++) ZhuJue.I.CreateWuQi(Rare.上品);
        foreach (var facility in M_S_FuDiSheShi.All) facility.f_isunlock = true;
        yield return new("memo_list", Timing.MedianMilliseconds(101, GameJiYaoManager.CheckJiYao), "ms");
    }
}
