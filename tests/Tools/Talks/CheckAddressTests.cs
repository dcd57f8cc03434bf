namespace Fenggu.Tools.Tests;

public sealed class CheckAddressTests : IDisposable
{
    readonly DirectoryInfo root = Directory.CreateTempSubdirectory();

    public CheckAddressTests() => Headless.Start(seed: 1);

    public void Dispose() => root.Delete(recursive: true);

    [Theory]
    [InlineData("peiou: 好汉饶命！", "好汉")]
    [InlineData("peiou: 你我今夜抵足而眠。", "抵足")]
    [InlineData("<<set $chenghu to \"你这个兄弟，我认下了。\">>", "你这个兄弟")]
    [InlineData("zhujue: 大丈夫何惧一死！", "大丈夫")]
    [InlineData("-> 大丈夫何惧一死！", "大丈夫")]
    [InlineData("peiou: 庞令明，你是条好汉。这位好汉，也请满饮！", "好汉")]
    [InlineData("peiou: 好后生！", "old")]
    [InlineData("<<if $isnv>>\npeiou: 相公，你回来了。\n<<endif>>", "相公")]
    [InlineData("<<if not $isnv>>\npeiou: 相公，你回来了。\n<<endif>>", null)]
    [InlineData("zhujue: 这位好汉，请留步！", null)]
    [InlineData("peiou: 庞令明，你是条好汉。", null)]
    [InlineData("peiou: 城里的后生都投了军。", null)]
    [InlineData("<<jump 无此处>>", null)]
    public void A_title_that_not_every_player_bears_is_reported(string body, string? report)
    {
        File.WriteAllText(Path.Combine(root.CreateSubdirectory(TalkScript.Folder).FullName, "家族.yarn"), $"title: 家族\n---\n{body}\n===");
        var build = new ContentBuild(root.FullName);
        new CheckAddress().Check(build);
        var found = build.Errors.Where(error => error.Place.File == "talks/家族.yarn").Select(error => error.Text);
        if (report == null) Assert.Empty(found);
        else Assert.Contains(found, text => text.Contains(report));
    }
}
