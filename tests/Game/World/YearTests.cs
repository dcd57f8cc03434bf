namespace Fenggu.Game.Tests;

public class YearTests : LittleWorld
{
    [Theory]
    [InlineData(300, 100, 0, 40)]
    [InlineData(370, 100, 10, 100)]
    [InlineData(200, 50, 0, -110)]
    public void Days_over_carry_on_and_unspent_ones_count_against_the_cool_down(int day, int coolDown, int newDay, int newCoolDown)
    {
        var option = Option.I;
        option.f_day = day;
        option.f_diaodong_cd = coolDown;
        option.f_jijie = JiJie.冬;
        GameController.SeaonFinish();
        Assert.Equal((201, JiJie.春, newDay, newCoolDown), (option.f_nian, option.f_jijie, option.f_day, option.f_diaodong_cd));
        Assert.Equal((21, 4, false), (Player.f_old, option.f_zhengling, GameController.IsYearTurning));
    }

    [Fact]
    public void A_year_held_up_in_the_middle_is_neither_saved_nor_ended_twice()
    {
        var first = HoldYearAtCourt();
        var salaried = Player.f_gold;
        GameController.SeaonFinish();
        DB.Save();
        Assert.Equal((salaried, first), (Player.f_gold, GameController.BackAction));

        LoadSave();
        Assert.Equal((200, salaried - Player.f_fenglu), (Option.I.f_nian, Player.f_gold));
        first();
        Assert.Equal(200, Option.I.f_nian);

        HoldYearAtCourt()();
        new Driver().Advance(2);
        DB.Load(Option.I.f_slotid);
        Assert.Equal(201, Option.I.f_nian);
    }

    [Fact]
    public void The_world_is_refreshed_once_a_year_but_again_in_the_next_life()
    {
        GameController.SeasonStart();
        City("许昌").f_mishang_zijin = 1;
        GameController.SeasonStart2();
        Assert.Equal(1, City("许昌").f_mishang_zijin);

        QuickLife.Start();
        Option.I.f_nian = 200;
        GameController.SeasonStart();
        Assert.Equal(30000, City("许昌").f_mishang_zijin);
    }

    [Theory]
    [InlineData(1f, 1f, 1000)]
    [InlineData(0f, 1f, 500)]
    [InlineData(0.5f, 0f, 250)]
    public void The_players_soldiers_desert_by_what_he_cannot_pay_and_feed(float gold, float grain, int left)
    {
        var type = M_G_BingZhong.Require("步兵");
        var unit = M_S_BuQu.Create(Player, type, 1000);
        Player.f_gold = Mathf.RoundToInt(gold * type.f_c_gold * 1000);
        CangKu.Qty_LiangShi = Mathf.RoundToInt(grain * type.f_c_liangshi * 1000);
        GameController.ResetZhuJue();
        Assert.Equal((left, 0, 0), (unit.f_qty, Player.f_gold, CangKu.Qty_LiangShi));
    }

    [Theory]
    [InlineData(50, 16, 5, 79)]
    [InlineData(90, 65, 0, 67)]
    [InlineData(90, 73, 0, 63)]
    [InlineData(90, 115, 0, 50)]
    public void Physique_rises_in_youth_and_fades_with_age(int value, int age, int bonus, int middle)
    {
        var results = Enumerable.Range(0, 100).Select(_ => GameController.GetXingMingUp(value, age, bonus)).ToList();
        Assert.Equal((middle - 2, middle + 2), (results.Min(), results.Max()));
    }

    [Theory]
    [InlineData(8, 3, 11, 13)]
    [InlineData(8, 18, 18, 18)]
    [InlineData(16, 3, 20, 20)]
    public void A_child_grows_toward_its_gifts_and_never_back(int age, int current, int least, int most)
    {
        var member = M_S_JiaZu.NewEntity();
        var gift = M_S_ChildAttribute.NewEntity();
        member.f_chengyuan = M_S_WuJiang.NewEntity();
        gift.f_child = member.f_chengyuan;
        gift.f_child.f_chusheng = 200 - age;
        gift.f_current = current;
        gift.f_max = 20;
        GameController.ResetJiaZu();
        Assert.InRange(gift.f_current, least, most);
        Assert.Equal(age < 16 ? 1 : 0, member.f_peiyang_times);
    }

    [Theory]
    [InlineData(70, 70, 70, null)]
    [InlineData(100, 0, 100, true)]
    [InlineData(100, 100, 0, false)]
    [InlineData(120, 200, 200, false)]
    public void The_player_dies_when_his_age_outruns_his_physique_or_his_fate(int age, int physique, int fate, bool? ofIllness)
    {
        Player.f_old = age;
        Option.I.f_tipo = physique;
        Option.I.f_mingshu = fate;
        bool? told = null;
        using var death = Hooks.Replace<PlayerDeathHook>((illness, _) => told = illness);
        var livesOn = !GameController.CheckZhuJueDie();
        Assert.Equal((ofIllness, ofIllness is null, ofIllness is not null), (told, livesOn, Player.f_isdead));
    }

    [Fact]
    public void Death_leads_to_the_settlement_of_the_life()
    {
        Player.f_chusheng = 50;
        GameController.SeaonFinish();
        Assert.IsType<D_Die>(GameDialogue._info);
        while (GameDialogue.Running is { } talk)
            GameDialogue.Choose(Math.Max(0, talk.Choices.ToList().FindIndex(choice => choice.Text.Contains("长眠"))));
        Assert.Equal(StartActionType.结束人生, TestStart.StartAction);
    }

    [Fact]
    public void A_player_whose_city_and_faction_fall_begins_the_next_year_elsewhere()
    {
        Found("曹操", "许昌");
        Found("公孙瓒", "北平");
        Station("北平", 30000);
        City("北平").f_liangcao = 99999;
        Sieges.Declare(City("北平"), City("襄平"));
        GameController.SeaonFinish();
        Assert.Equal(("公孙瓒", 201), (City("襄平").f_shili, Option.I.f_nian));
        Assert.Equal(ZhuJue.ShiLi!.GetJunZhu()!.f_suoshu, Player.f_suoshu);
        Assert.Equal(Player.f_suoshu, Option.I.f_city);
    }
}
