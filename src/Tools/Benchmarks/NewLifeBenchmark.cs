namespace Fenggu.Tools;

/// <summary>From the choices to filled tables, for the slowest scenario, first run included.</summary>
sealed class NewLifeBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        Headless.Start(seed: 1);
        yield return new("new_life", M_JB_JuBen.All.Max(scenario => Timing.Milliseconds(() => QuickLife.Start(scenario.f_name))), "ms");
    }
}
