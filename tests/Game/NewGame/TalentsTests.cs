namespace Fenggu.Game.Tests;

public sealed class TalentsTests : GameTest
{
    static M_G_TianFu Level(string kind, int lv) => M_G_TianFu.FindEntity(row => row.f_type == kind && row.f_lv == lv)!;

    static string Said => Assert.Single(GameResult.Lines).Text;

    [Fact]
    public void A_level_costs_exactly_its_price_and_outlasts_a_clear()
    {
        Talents.Restore();
        Talents.Points = Level("富", 0).f_cost - 1;
        Assert.False(Talents.CanBeRaised("富") || Talents.Buy("富"));
        Assert.Equal("历练不足", Said);

        Talents.Points++;
        Assert.True(Talents.AnyCanBeRaised && Talents.Buy("富"));
        DB.Clear();
        Talents.Restore();
        Assert.Equal((0, Level("富", 1)), (Talents.Points, Talents.Current("富")));
    }

    [Fact]
    public void The_ladder_ends_and_a_refund_gives_everything_back_once()
    {
        Talents.Points = 1_000_000;
        while (Talents.Buy("勇")) Assert.True(Talents.Points < 1_000_000);
        Assert.Equal(("已满级", Level("勇", 0).f_maxlv), (Said, Talents.Current("勇")!.f_lv));

        Talents.RefundAll();
        Talents.RefundAll();
        Assert.Equal((1_000_000, 0), (Talents.Points, Talents.Current("勇")!.f_lv));
    }

    [Fact]
    public void Unlocking_a_role_is_paid_once_and_keeps_the_roles_bought_before()
    {
        var priced = M_G_ZhuJue.FindEntities(role => role.f_cost > 0)[..2];
        Talents.Points = priced[0].f_cost + priced[1].f_cost - 1;
        Assert.True(Roles.Unlock(priced[0]) && Roles.Unlock(priced[0]));
        Assert.False(Roles.Unlock(priced[1]));
        Assert.Equal("历练不足", Said);

        Talents.Points++;
        DB.Clear();
        Assert.True(Roles.Unlock(priced[1]));
        DB.LoadJueSe();
        Assert.Equal(0, Talents.Points);
        Assert.Equal(priced, M_G_ZhuJue.FindEntities(role => role is { f_cost: > 0, f_isunlock: true }));
    }

    [Fact]
    public void Only_the_highest_level_of_each_talent_shapes_the_new_life()
    {
        var plain = Figures(QuickLife.Start());
        Talents.Points = 1_000_000;
        foreach (var kind in Talents.Kinds.Concat(Talents.Kinds)) Assert.True(Talents.Buy(kind));
        var gifted = Figures(QuickLife.Start());
        Assert.All(Talents.Kinds.Index(), talent =>
        {
            var gain = Level(talent.Item, 2).f_value - Level(talent.Item, 0).f_value;
            if (talent.Item == "礼") Assert.Equal(5 + Level("礼", 2).f_value, gifted[talent.Index]);
            else Assert.Equal(plain[talent.Index] + gain, gifted[talent.Index]);
        });
        Assert.Equal((Level("贵", 2).f_value, Level("贵", 2).f_value), (CangKu.Qty_MuCai, CangKu.Qty_TieKuang));

        static int[] Figures(M_S_WuJiang player) =>
        [
            player.f_r_junshi, player.f_r_neizheng, player.f_r_moulue, player.f_r_wencai, player.f_r_wuyi,
            M_S_City.All[^1].f_guanxi,
            M_S_WuJiang.All.Where(person => person.f_qinmi > 0).Min(person => person.f_qinmi),
            player.f_gold,
            CangKu.Qty_LiangShi,
            M_S_FuDiSheShi.Require("武官_将军府").f_params_int[0],
        ];
    }
}
