namespace Fenggu.Game.Tests;

public sealed class CommissionTests : GameTest
{
    public CommissionTests() => QuickLife.Start();

    static M_S_City Home => ZhuJue.City!;

    /// <summary>A row of the kind for the player's city, taken.</summary>
    public static M_S_Event Take(string kind)
    {
        var template = M_G_Event.FindEntity(row => row.f_classname == kind)!;
        template.EventObject().Create(template, Home);
        var row = M_S_Event.All[^1];
        GameEvent.EventAccept(row);
        return row;
    }

    static void Perform(M_S_Event row)
    {
        GameEvent.EventPrepare(row);
        GameDialogue.Choose(0);
    }

    [Fact]
    public void Each_year_sweeps_away_the_markers_and_notices_of_the_last()
    {
        for (var year = 0; year < 60; year++)
        {
            Take("E_KanYu");
            Take("E_KanShu");
            GameEvent.RandomEvent();
            Assert.Equal(M_S_Event.All.Count(row => !row.f_isweituo), M_S_MapPoint.CountEntities);
            Assert.DoesNotContain(M_S_ShiLiXiaoXi.All, notice => notice.f_type == ShiLiXiaoXiType.委托);
            Assert.All(M_S_City.All, city => Assert.Distinct(GameEvent.OpenIn(city.f_name).Select(row => row.f_eventg)));
            Assert.InRange(M_S_Event.CountEntities, 2 * M_S_City.CountEntities, 3 * M_S_City.CountEntities);
        }
    }

    [Fact]
    public void On_a_full_map_nothing_is_placed_and_nothing_accepted()
    {
        while (GameEvent.RandomPos(Home.f_city) is { } place)
            M_S_MapPoint.NewEntity(point =>
            {
                point.f_pos = place;
                point.f_type = MapPointType.任务;
            });
        var markers = M_S_MapPoint.CountEntities;
        GameEvent.RandomEvent();
        Assert.False(Take("E_YunSong").f_isaccept);
        Assert.Equal(markers, M_S_MapPoint.CountEntities);
    }

    [Theory, InlineData("松木", 20, false), InlineData("松木", 21, true), InlineData("沉香木", 80, false), InlineData("沉香木", 81, true)]
    [InlineData("铜矿", 100, false)]
    public void A_speciality_is_offered_as_pay_only_to_one_of_standing(string speciality, int standing, bool isOffered)
    {
        var city = M_S_City.FindEntity(city => city.f_city.f_techan?.f_name == speciality)!;
        city.f_guanxi = standing;
        Assert.Equal(isOffered, GameEvent.CanRandom(M_G_Event.Require("驱逐强盗"), city));
    }

    [Theory]
    [InlineData("E_KanShu", "木材", 400, 6), InlineData("E_NongJu", "铁矿", 400, 6), InlineData("E_XiuLiFangShe", "粮食", 500, 6)]
    [InlineData("E_SouXunHaiTong", null, 200, 7), InlineData("E_XunZhaoShiWu", null, 250, 6)]
    public void A_days_work_pays_raises_the_standing_and_is_replaced(string kind, string? material, int pay, int standing)
    {
        int Owned() => material == null ? ZhuJue.f_gold : CangKu.GetCaiLiaoQty(material);
        var owned = Owned();
        var before = Home.f_guanxi;
        var row = Take(kind);
        var marker = row.f_mappoint!;
        Assert.InRange(Home.f_city.DistanceTo(marker.f_pos), 4, 8);
        Perform(row);
        Assert.Equal((owned + pay, before + standing, 1, 95), (Owned(), Home.f_guanxi, Option.f_day, ZhuJue.f_tili));
        Assert.True(row.IsDeleted && marker.IsDeleted);
        Assert.False(Assert.Single(M_S_Event.All).f_isaccept);
    }

    [Theory, InlineData(360, false), InlineData(0, true)]
    public void Nothing_is_begun_by_one_who_is_ill_or_out_of_days(int day, bool isIll)
    {
        var row = Take("E_KanShu");
        Option.I.f_day = day;
        ZhuJue.f_isshengbing = isIll;
        Perform(row);
        Assert.Equal((false, day), (row.IsDeleted, Option.f_day));
    }

    [Theory]
    [InlineData("E_BaoChou", "恶霸", FightResult.Win, 99, 80), InlineData("E_DuoHuiKuangDong", "无赖", FightResult.Win, 10, 1)]
    [InlineData("E_QuZhuQiangDao", "强盗", FightResult.Lost, 60, 45)]
    public void A_fight_ends_the_commission_and_pays_only_the_winner(string kind, string rogue, FightResult result, int arms, int his)
    {
        using var _ = SideTrip.StandIn(_ => result);
        ZhuJue.I.f_r_wuyi = arms;
        var row = Take(kind);
        var standing = Home.f_guanxi;
        var won = result == FightResult.Win ? 1 : 0;
        Perform(row);
        Assert.Equal((rogue, his), (DanTiaoManager.EnemyWuJiang.f_name, DanTiaoManager.EnemyWuJiang.f_r_wuyi));
        Assert.Equal((true, won, standing + 6 * won), (row.IsDeleted, CangKu.GetCaiLiaoQty(Home.f_city.f_techan!.f_name), Home.f_guanxi));
    }

    [Theory]
    [InlineData("E_BingQi", 57, Rare.凡品), InlineData("E_BingQi", 58, Rare.上品), InlineData("E_XunMa", 86, Rare.珍品)]
    [InlineData("E_KanYu", 88, Rare.珍品), InlineData("E_KanYu", 89, Rare.逸品)]
    public void A_find_has_the_grade_that_was_settled_beforehand_and_is_a_whole_item(string kind, int luck, Rare grade)
    {
        var row = Take(kind);
        var owned = ZhuJue.I.Items();
        row.f_random = luck;
        Perform(row);
        var item = Assert.Single(ZhuJue.I.Items().Except(owned));
        // A blueprint may also yield its finer product.
        Assert.InRange(item.f_baowu.f_rare, grade, kind == "E_BingQi" ? grade + 1 : grade);
        Assert.NotEqual("", item.f_showname);
        if (kind == "E_XunMa") Assert.True(item is { f_yidongli: > 0, f_params_int: [_] });
        Assert.Empty(M_S_Event.All);
    }

    [Theory]
    [InlineData("E_LeiTai", FightResult.Win, 0, 20, 29), InlineData("E_LeiTai", FightResult.Win, 95, 100, 100)]
    [InlineData("E_YiWenHuiYou", FightResult.Lost, 0, 5, 9)]
    public void A_contest_brings_the_two_closer(string kind, FightResult result, int closeness, int least, int most)
    {
        using var _ = SideTrip.StandIn(_ => result);
        var row = Take(kind);
        var opponent = M_S_WuJiang.Require(row.f_param_str[0]);
        opponent.f_qinmi = closeness;
        Assert.Contains(opponent.FullName(), row.f_desc);
        Perform(row);
        Assert.InRange(opponent.f_qinmi, least, most);
        Assert.True(row.IsDeleted);
    }

    [Theory, InlineData(FightResult.Win, 200), InlineData(FightResult.Lost, 0)]
    public void The_older_kind_takes_five_days_and_pays_by_the_last_duel(FightResult result, int pay)
    {
        using var _ = SideTrip.StandIn(_ => result);
        SideTrip.Duel(ZhuJue.I, M_S_WuJiang.Require("恶霸"), isQieCuo: true, _ => { });
        var kind = new XunMaEvent();
        var gold = ZhuJue.f_gold;
        kind.Create(M_G_Event.All[0]);
        kind.Start();
        Assert.Equal((gold + pay, 5, pay == 0), (ZhuJue.f_gold, Option.f_day, M_S_Event.CountEntities > 0));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_spars_with_the_dead_nor_an_heir_with_himself(bool isDead)
    {
        var row = Take("E_LeiTai");
        var opponent = M_S_WuJiang.Require(row.f_param_str[0]);
        if (isDead) opponent.f_isdead = true;
        else new Inheritance(opponent).Settle();
        GameEvent.EventPrepare(row);
        Assert.Equal((true, null), (row.IsDeleted, GameDialogue.Running));
    }
}
