namespace Fenggu.Game.Tests;

public sealed class AcademyTests : MansionTest
{
    public AcademyTests() => ZhuJue.I.f_shenfen = ShenFen.君主;

    static M_S_XueGongNengLi Drills => M_S_XueGongNengLi.Require("行伍操典");

    static M_S_WuJiang Pupil => Research.Generals.First(person => !person.IsPlayer());

    [Fact]
    public void Research_takes_exactly_its_costs_and_enough_generals_whatever_marks_were_left()
    {
        Stock([.. Research.Costs(Drills).Select(cost => (cost.Name, cost.Needed))]);
        M_S_WuJiang.ForEachEntity(person => person.f_isselected = true);
        Click("学宫", "行伍操典", "研究");
        Assert.True(Player.Sees("军事达到60（0/2）"));
        foreach (var row in Player.All<MissionWujiangSelectOption>().Take(3).ToList()) Player.Click(row);
        Assert.Equal("人数已满", Told);
        Click("确定");
        Player.Settle();
        Assert.True(Player.Sees("资源不足"));
        LoadSave();
        Assert.Equal((1, 0, 0, Drills.f_day), (Drills.f_qty, ZhuJue.f_gold, M_S_CangKu.CountEntities, Option.f_day));
    }

    [Fact]
    public void A_rank_that_is_not_reached_stays_shut_and_a_subject_opens_again_after_a_tab_change()
    {
        Option.I.f_junzhu_lv = 1;
        Click("学宫", "行伍操典", "乡侯");
        Assert.Equal(("升级至「乡侯」后解锁", true), (Told, Player.Sees("金鼓旗帜")));
        Click("亭侯", "关内侯", "行伍操典");
        Assert.True(Player.Sees("金鼓旗帜"));
    }

    [Theory]
    [InlineData(64, 58, 1, 12)]
    [InlineData(40, 10, 3, 20)]
    [InlineData(90, 59, 0, 6)]
    public void A_point_raises_abilities_up_to_its_caps(int rating, int each, int ratingGain, int spread)
    {
        Enrol(rating, each);
        new Schooling(Pupil, Drills).Give();
        var subs = M_G_Attribute.Subs(MissionAttr.军事).ConvertAll(Pupil.Ability);
        Assert.Equal((rating + ratingGain, 6 * each + spread, 0), (Pupil.f_r_junshi, subs.Sum(), Drills.f_qty));
        Assert.All(subs, value => Assert.InRange(value, each, 60));
    }

    [Fact]
    public void No_point_is_wasted_on_a_sick_general_who_has_reached_the_caps()
    {
        Enrol(65, 60);
        Pupil.f_isshengbing = true;
        Assert.Empty(new Schooling(Pupil, Drills).Give());
        Assert.Equal(1, Drills.f_qty);
    }

    [Theory]
    [InlineData("战法秘传")]
    [InlineData("箕形阵")]
    public void Skills_and_formations_are_taught_once_each(string subject)
    {
        var item = M_S_XueGongNengLi.Require(subject);
        item.f_qty = 20;
        Option.I.f_junzhu_lv = 4;
        var open = new Schooling(ZhuJue.I, item).Lines.Count(line => line.IsOpen);
        var window = GameWindow.ShowPeiYangWuJiangWindow();
        window.init(null);
        window.SelectWuJiang(ZhuJue.I);
        window.SelectNengLi(item);
        for (var left = open; left > 0; left--) Click("培养");
        Assert.StartsWith("学会了「", Told);
        Assert.Equal((20 - open, false), (item.f_qty, Player.Clickables().Exists(offer => offer.Caption == "培养")));
    }

    static void Enrol(int rating, int each)
    {
        Drills.f_qty = 1;
        Pupil.f_r_junshi = rating;
        foreach (var sub in M_G_Attribute.Subs(MissionAttr.军事)) Pupil.NengLiRow()!.Set(sub.f_dbname, each);
    }
}
