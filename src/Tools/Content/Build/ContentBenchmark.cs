namespace Fenggu.Tools;

sealed class ContentBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        yield return new("content-build", Timing.Milliseconds(() => ContentBuild.Run()) / 1000, "s");
        Catalogue.Database.Empty();
        yield return new("content-pack-load", Timing.Milliseconds(ContentPack.Load), "ms");
    }
}
