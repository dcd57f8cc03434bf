namespace Fenggu.Tools.Tests;

/// <summary>A chain written for the test, among the shipped ones of a mission.</summary>
public abstract class QuizTest : IDisposable
{
    protected const string Mission = "剿灭山贼";

    protected QuizTest() => Headless.Start(seed: 1);

    public void Dispose()
    {
        foreach (var row in M_G_MissionIIQA.FindEntities(row => row.f_name.StartsWith($"{Mission}_试_"))) row.Delete();
    }

    protected static M_G_MissionIIQA Step(int index) => M_G_MissionIIQA.Require($"{Mission}_试_{index}");

    private protected static ContentBuild Compile(string answer)
    {
        var build = new ContentBuild(Assets.Root);
        new QuizCompiler(build, Mission).Compile($"= 试\n+0 问 | 标记 头\n {answer}\n - 乙");
        return build;
    }
}
