namespace Fenggu.Tools;

/// <summary>The save of a life's 40th year, in the scenario with the most people.</summary>
sealed class LateSaveBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        // Row names are made from the clock, and those of a standing clock would pack too well.
        using var world = new WorldRun("群英荟萃", seed: 1, prepare: () => WallClock.Fixed = null);
        for (var year = 1; year < 40; year++) world.PlayYear();
        DB.SavingOff = false;
        var database = Catalogue.Database;
        yield return new("year40_save_on_frame", SaveBenchmark.SaveOnFrame(), "ms");
        var bytes = database.MakeImage().ToBytes();
        yield return new("year40_save_size", bytes.Length / 1024.0, "KiB");
        yield return new("year40_save_load", Timing.MedianMilliseconds(11, () => database.LoadImage(bytes)), "ms");
    }
}
