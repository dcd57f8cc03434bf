namespace Fenggu.Game.Tests;

public sealed class ToilTests : MansionTest
{
    [Theory]
    [InlineData("练武场 训练", "确定", false)]
    [InlineData("练武场 训练", "确定", true)]
    [InlineData("演武堂 邀请同僚 关羽 确定", "开始操演", false)]
    [InlineData("演武堂 邀请同僚 关羽 确定", "开始操演", true)]
    [InlineData("学宫 行伍操典", "研究", false)]
    [InlineData("学宫 行伍操典", "研究", true)]
    public void No_work_begins_in_a_used_up_year_or_in_illness(string way, string begin, bool isIll)
    {
        Build(TrainingGround.Name, 1);
        Build(Drill.HallName, 1);
        ZhuJue.I.f_shenfen = ShenFen.君主;
        Research.Generals.ForEach(person => person.f_isteammate = true);
        Stock([.. Research.Costs(M_S_XueGongNengLi.Require("行伍操典")).Select(cost => (cost.Name, cost.Needed))]);
        ZhuJue.I.f_tili = ZhuJue.IllBelow;
        Click(way.Split(' '));
        Assert.True(Player.Sees("会病倒"));
        var day = isIll ? 0 : GameDay.DaysInYear;
        Option.I.f_day = day;
        ZhuJue.I.f_isshengbing = isIll;
        Click(begin);
        Assert.Equal((day, null, isIll), (Option.f_day, GameWindow.Top, Told == "当前身体欠奉，无法进行此事。"));
    }
}
