namespace Fenggu.Tools.Tests;

public sealed class ContentTests : IDisposable
{
    public void Dispose() => Catalogue.Database.Empty();

    [Fact]
    public void The_shipped_content_has_no_errors()
    {
        var build = ContentBuild.Run();
        build.RunChecks();
        Assert.True(build.Errors.Count == 0, string.Join("\n", build.Errors.Take(40)));
    }

    [Fact]
    public void Every_build_gives_the_pack_that_ships()
    {
        ContentBuild.Run();
        Assert.True(File.ReadAllBytes(ContentPack.FilePath).AsSpan().SequenceEqual(Catalogue.Database.MakePack()));
    }
}
