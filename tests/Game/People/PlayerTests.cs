namespace Fenggu.Game.Tests;

public sealed class PlayerTests : LittleLifeTest
{
    [Theory]
    [InlineData(45, 90, 1f, 46, 10)]
    [InlineData(45, 90, 0.3f, 45, 96)]
    [InlineData(50, 0, 1f, 50, 17)]
    [InlineData(20, 0, 0.3f, 20, 9)]
    [InlineData(130, 0, 0.3f, 130, 1)]
    [InlineData(5, 190, 1f, 6, 130)]
    public void Experience_raises_a_rating_by_one_point_at_most(int rating, int experience, float share, int newRating, int left)
    {
        Player.f_r_wencai = rating;
        Player.f_exp_wencai = experience;
        Assert.Equal(newRating > rating, ZhuJue.AddExp(MissionAttr.文才, share));
        Assert.Equal((newRating, left), (Player.f_r_wencai, Player.f_exp_wencai));
    }

    [Fact]
    public void Stamina_below_thirty_makes_him_ill_and_costs_physique_once()
    {
        Player.f_tili = 40;
        ZhuJue.UseTiLi(21);
        Assert.Equal((30, false), (Player.f_tili, Player.f_isshengbing));

        ZhuJue.UseTiLi(2);
        Assert.True(Player.f_isshengbing && State.f_tili_alter);
        var physique = State.f_tipo;
        Assert.InRange(physique, 11, 20);

        ZhuJue.UseTiLi(200);
        Assert.Equal((0, physique), (Player.f_tili, State.f_tipo));
    }

    [Theory]
    [InlineData(50, true, 10, 40)]
    [InlineData(50, false, 10, 30)]
    [InlineData(15, false, 10, 0)]
    [InlineData(95, true, -10, 100)]
    public void Failure_costs_double_physique_and_fate(int before, bool gently, int amount, int after)
    {
        State.f_tipo = before;
        State.f_mingshu = before;
        ZhuJue.JianTiPo(gently, amount);
        ZhuJue.JianMingShu(gently, amount);
        Assert.Equal((after, after), (State.f_tipo, State.f_mingshu));
    }

    [Fact]
    public void The_player_is_found_anew_after_a_succession_and_after_a_load()
    {
        Assert.Same(Player, ZhuJue.I);
        var heir = General("heir");
        Player.f_npctype = NPCType.NPC;
        heir.f_npctype = NPCType.主角;
        Assert.Same(heir, ZhuJue.I);

        Catalogue.Database.LoadImage(Catalogue.Database.MakeImage().ToBytes());
        Assert.Same(M_S_WuJiang.GetEntity("heir"), ZhuJue.I);
        DB.Clear();
        Assert.False(ZhuJue.Exists);
    }

    [Theory]
    [InlineData(29, XingWei.比武, 50, new[] { 51, 52, 53 })]
    [InlineData(60, XingWei.比武, 95, new[] { 99, 100 })]
    [InlineData(30, XingWei.宴会, 3, new[] { 0, 1 })]
    [InlineData(45, XingWei.宴会, 50, new[] { 45, 46, 47 })]
    [InlineData(45, XingWei.论道, 50, new[] { 50 })]
    public void The_years_favoured_and_unfavoured_activity_move_fate_more_with_age(int age, XingWei activity, int before, int[] after)
    {
        Player.f_old = age;
        State.f_ming_yi = XingWei.比武;
        State.f_ming_ji = XingWei.宴会;
        Assert.Equal(after, Outcomes(() =>
        {
            State.f_mingshu = before;
            MingShu.Do(activity);
            return State.f_mingshu;
        }));
    }

    [Fact]
    public void A_year_never_favours_what_it_warns_of_nor_discourse()
    {
        var pairs = Outcomes(() =>
        {
            MingShu.Random();
            return (Yi: State.f_ming_yi, Ji: State.f_ming_ji);
        });
        Assert.DoesNotContain(pairs, pair => pair.Yi == pair.Ji || pair.Yi == XingWei.论道 || pair.Ji == XingWei.论道);
        Assert.Equal(10, pairs.DistinctBy(pair => pair.Yi).Count());
    }

    [Fact]
    public void A_speciality_counts_in_either_place()
    {
        Assert.False(TeChang.Contains("胆识"));
        State.f_techang2 = M_G_TeChang.GetEntity("胆识");
        Assert.True(TeChang.Contains("胆识"));
        Assert.False(TeChang.Contains("节用"));
    }

    [Fact]
    public void The_chronicle_heads_each_season_once_and_keeps_who_the_player_was()
    {
        Life.Add("甲。");
        State.f_day = 30;
        Life.Add("乙。");
        State.f_day = 365;
        State.f_jijie = JiJie.冬;
        Player.f_shenfen = ShenFen.太守;
        Player.f_guanzhi = "校尉";
        Life.Add("丙。");

        Assert.Equal(["200年 春", "1月，甲。", "2月，乙。", "200年 冬", "12月，丙。"], M_S_Life.All.Select(row => row.f_desc));
        Assert.Equal([true, false, false, true, false], M_S_Life.All.Select(row => row.f_is_title));
        Assert.Equal(["200年 冬", "12月，丙。", "200年 春", "2月，乙。", "1月，甲。"], Life.NewestFirst().Select(row => row.f_desc));
        Assert.Equal(("张三", "", "校尉 · 新野太守"), (M_S_Life.All[1].f_xingming, M_S_Life.All[1].f_guanwei, M_S_Life.All[4].f_guanwei));
    }
}
