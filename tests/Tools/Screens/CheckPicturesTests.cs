namespace Fenggu.Tools.Tests;

public sealed class CheckPicturesTests : IDisposable
{
    public void Dispose() => Catalogue.Database.Empty();

    [Fact]
    public void A_row_that_names_an_unpainted_picture_is_reported()
    {
        var build = ContentBuild.Run();
        M_G_BaoWu.Require("赤兔").f_tupian = "骆驼";
        M_G_CityJianZhu.Require("集市").f_zhengce = "宵禁";

        new CheckPictures().Check(build);

        Assert.Collection(
            build.Errors,
            error => Assert.Contains("Texture/Item/骆驼", error.Text),
            error => Assert.Contains("Texture/Policy/宵禁", error.Text));
    }
}
