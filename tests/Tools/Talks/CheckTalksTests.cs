namespace Fenggu.Tools.Tests;

public sealed class CheckTalksTests : IDisposable
{
    readonly DirectoryInfo root = Directory.CreateTempSubdirectory();

    public void Dispose() => root.Delete(recursive: true);

    [Theory]
    [InlineData("生病", "zhuje: 咳\n<<DM checkfinish>>", 3, "did you mean 「zhujue」")]
    [InlineData("生病", "zhujue: 咳", 4, "without calling checkfinish")]
    [InlineData("无主", "咳", 0, "no class starts")]
    [InlineData("长史", "zhangshi: {$chenghu}有何吩咐？", 3, "own people don't call him {$chenghu}")]
    public void A_script_is_held_against_its_class(string title, string body, int line, string message)
    {
        var talks = root.CreateSubdirectory(TalkScript.Folder);
        File.WriteAllText(Path.Combine(talks.FullName, title + ".yarn"), $"title: {title}\n---\n{body}\n===");
        var build = new ContentBuild(root.FullName);
        new CheckTalks().Check(build);
        Assert.Contains(build.Errors, error => error.Place == new Place($"talks/{title}.yarn", line) && error.Text.Contains(message));
    }
}
