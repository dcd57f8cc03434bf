namespace Fenggu.Tools.Tests;

public sealed class VisitorQuestionTests
{
    [Theory]
    [InlineData("反董诸侯")]
    [InlineData("群英荟萃")]
    public void Each_question_has_exactly_one_right_answer(string scenario)
    {
        var audit = QuestionAudit.Of(scenario, seed: 1, years: 2);
        Assert.Empty(audit.Faults);
        Assert.InRange(audit.Asked, 250, 300);
    }

    [Fact]
    public void Namesakes_make_no_second_right_answer()
    {
        using var world = new WorldRun("赤壁之战", seed: 1);
        foreach (var (index, person) in M_S_WuJiang.All.Index().Where(entry => entry.Index % 2 == 0))
        {
            person.f_xing = "张";
            person.f_ming = index % 4 == 0 ? "三" : "四";
        }
        var audit = new QuestionAudit();
        audit.AskAll();
        Assert.Empty(audit.Faults);
    }
}
