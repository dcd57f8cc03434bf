namespace Fenggu.Tools.Tests;

public sealed class CheckLooksTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public void Dispose()
    {
        Catalogue.Database.Empty();
        folder.Delete(recursive: true);
    }

    [Theory]
    [InlineData("甲,男,武将|长然", "feature「长然」")]
    [InlineData("甲,男,长髯|武将", "archetype「长髯」")]
    [InlineData("甲,男,", "archetype「」")]
    [InlineData("甲,男,武将\n甲,男,文官", "「甲」 has a second look")]
    [InlineData("乙,男,武将", "portrait「甲」")]
    public void A_slip_is_reported(string lines, string report)
    {
        foreach (var (index, sheet) in Graphics.Portraits.LookBook.Sheets.Index())
        {
            var file = new FileInfo(Path.Combine(folder.FullName, sheet));
            file.Directory!.Create();
            File.WriteAllText(file.FullName, "name,sex,looks\n" + (index == 0 ? lines : ""));
        }
        Catalogue.Database.Empty();
        M_G_NPC.NewEntity().f_touxiang = "甲";
        var build = new ContentBuild(folder.FullName);

        new CheckLooks().Check(build);

        Assert.Contains(build.Errors, error => error.Text.Contains(report));
    }
}
