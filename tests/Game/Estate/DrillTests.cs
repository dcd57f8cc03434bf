namespace Fenggu.Game.Tests;

public sealed class DrillTests : MansionTest
{
    readonly List<M_S_WuJiang> friends;

    public DrillTests()
    {
        Build(Drill.HallName, 2);
        friends = [.. Research.Generals.Where(person => !person.IsPlayer()).Take(3)];
        friends.ForEach(friend =>
        {
            friend.f_isteammate = true;
            friend.f_qinmi = 60;
        });
    }

    [Theory]
    [InlineData(82, 82, 22)]
    [InlineData(45, 82, 112)]
    [InlineData(45, 95, 131)]
    [InlineData(100, 100, 25)]
    [InlineData(125, 125, 2)]
    public void Experience_goes_by_ones_own_rating_and_the_best_in_the_group(int rating, int best, int experience) =>
        Assert.Equal(experience, Drill.GetMainExpUp(rating, best));

    [Fact]
    public void Only_the_living_who_hold_a_place_take_part_whatever_is_marked()
    {
        Click("演武堂", "邀请同僚", friends[0].FullName(), friends[1].FullName(), friends[2].FullName());
        Assert.Equal("人数已满", Told);
        Click("确定");
        friends[0].f_isselected = false;
        friends[1].f_isdead = true;
        friends[2].f_isselected = true;
        friends[0].f_r_junshi = 82;
        ZhuJue.I.f_r_junshi = 45;
        ZhuJue.I.f_exp_junshi = 90;
        Player.Find<YanWuTangPage>().Refresh();
        Click("开始操演");
        Player.Settle();
        Assert.True(Player.Sees($"与{friends[0].FullName()}变得更加亲密了"));
        Assert.Equal([true, false, false], friends.Select(friend => friend.f_qinmi > 60));
        LoadSave();
        Assert.Equal((47, 2, Drill.Days), (ZhuJue.I.f_r_junshi, ZhuJue.I.f_exp_junshi, Option.f_day));
    }

    [Fact]
    public void A_guest_keeps_his_place_and_the_chronicle_names_the_best_fighter_first()
    {
        var names = friends.ConvertAll(friend => friend.FullName());
        (friends[1].f_r_wuyi, friends[2].f_r_wuyi) = (90, 50);
        Click("演武堂", "邀请同僚", names[0], names[1], "确定");
        Click(names[0], names[0], names[2], "确定", "开始操演");
        Player.Settle();
        Assert.True(Player.Sees($"与{names[2]}、{names[1]}变得更加亲密了"));
        Assert.Contains($"{Life.MingCi(names[1])}，{Life.MingCi(names[2])}", M_S_Life.All[^1].f_desc);
    }

    [Fact]
    public void The_chance_of_a_formation_grows_until_one_is_learned()
    {
        foreach (var formation in M_G_ZhenXing.All) ZhuJue.NengLi.Set(formation.f_dbname, true);
        Drill.Hall.f_value_int = 100;
        Assert.Equal((null, 104), (Drill.Hold([friends[0]]).Learned, Drill.Hall.f_value_int));

        var his = friends[0].KnownFormations()[0];
        ZhuJue.NengLi.Set(his.f_dbname, false);
        Assert.Equal((his, 0, true), (Drill.Hold([friends[0]]).Learned, Drill.Hall.f_value_int, Research.HasZhenXing(ZhuJue.I, his)));
    }
}
