namespace Fenggu.Tools;

/// <summary>What the real program's process holds, robot included, over an hour on the game's clock that is played in a hurry.</summary>
sealed class MemoryBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure() => Weigh("hurried_hour", "--hurried");

    internal static List<Figure> Weigh(string name, params string[] options)
    {
        using var program = new RealProgram();
        var lines = program.Host(["memory", .. options]);
        File.WriteAllLines(Path.Combine(RealProgram.Checkout, "artifacts", name + ".tsv"), lines.Select(cells => string.Join('\t', cells)));
        var weighings = lines.ConvertAll(cells => Array.ConvertAll(cells, double.Parse));
        var quarters = weighings.Chunk((weighings.Count + 3) / 4).Select(quarter => quarter.Average(cells => cells[1]));
        var last = weighings[^1];
        return
        [
            new($"{name}_played", last[0], "minutes"),
            new($"{name}_acts", last[3], "acts"),
            new($"{name}_memory_at_end", last[1], "MB"),
            new($"{name}_memory_at_most", last[2], "MB"),
            .. quarters.Select((mean, index) => new Figure($"{name}_memory_mean[quarter_{index + 1}]", mean, "MB")),
        ];
    }
}

/// <summary>The same over an hour by the clock on the wall, with sixty frames a second while anything moves.</summary>
sealed class HourBenchmark : IBenchmark
{
    public bool IsLong => true;

    public IEnumerable<Figure> Measure() => MemoryBenchmark.Weigh("hour");
}
