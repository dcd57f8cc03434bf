namespace Fenggu.Game.Tests;

public sealed class HeirTests : FamilyTest
{
    [Theory]
    [InlineData(Standing.Officer)]
    [InlineData(Standing.Governor)]
    [InlineData(Standing.Ruler)]
    public void The_heir_takes_the_players_place_and_keeps_it_through_a_save(Standing standing)
    {
        HeadStart.Give(standing);
        var elder = Player;
        var heir = SampleFamily.Heir();
        var heirloom = SampleFamily.Item(ItemType.长兵, Rare.上品);
        var place = (elder.f_shenfen, elder.f_suoshu, elder.f_guanjie, elder.f_gold, elder.GetBuQus().GetTotalBingLi());
        SampleFamily.Child(5);
        heirloom.f_zhuangbeizhong = true;
        heir.f_isteammate = true;
        var site = ZhuJue.City!.Slots()[0];
        site.f_fuzeren = elder;
        JiaZu.JiCheng(heir);
        Assert.Equal((elder, null), (site.f_fuzeren, Construction.Leader(site)));
        Assert.Equal((heir, false), (heirloom.f_wujiang, heirloom.f_zhuangbeizhong));
        var dead = elder.f_name;
        var living = heir.f_name;
        DB.SaveAndWait();
        DB.Load(Option.I.f_slotid);
        Assert.Equal((living, false), (Player.f_name, Player.f_isteammate));
        Assert.Equal(place, (Player.f_shenfen, Player.f_suoshu, Player.f_guanjie, Player.f_gold, Player.GetBuQus().GetTotalBingLi()));
        Assert.Equal(standing != Standing.Officer, ZhuJue.City!.f_taishou == living);
        Assert.Equal(standing == Standing.Ruler, ZhuJue.ShiLi!.f_junzhu == living);
        Assert.DoesNotContain(M_S_City.All, city => city.f_taishou == dead);
        Assert.True(M_S_WuJiang.Require(dead).f_isdead);
        Assert.Equal(0, M_S_JiaZu.CountEntities + M_S_ChildAttribute.CountEntities + M_S_ChildSkill.CountEntities);
    }

    [Theory]
    [InlineData(Standing.Governor)]
    [InlineData(Standing.Ruler)]
    public void An_heir_who_rules_elsewhere_leaves_no_throne_or_city_to_the_dead(Standing standing)
    {
        HeadStart.Give(standing);
        var heir = SampleFamily.Heir();
        var own = ZhuJue.ShiLi!;
        var other = M_S_WuJiang.Require("董卓").GetShiLi()!;
        var seat = ZhuJue.City!;
        var deposed = other.GetJunZhu()!;
        deposed.f_isdead = true;
        heir.MoveTo(deposed.GetSuoShuCity()!);
        heir.f_shili = other.f_name;
        heir.f_shenfen = ShenFen.君主;
        other.f_junzhu = heir.f_name;
        deposed.GetSuoShuCity()!.f_taishou = heir.f_name;
        JiaZu.JiCheng(heir);
        Assert.Equal(standing == Standing.Ruler ? (own, heir.f_name) : (other, ""), (ZhuJue.ShiLi, seat.f_taishou));
        Assert.All([own, other], faction => Assert.Equal(faction.GetJunZhu(), faction.Officers().Single(officer => officer.IsRuler())));
    }

    [Theory]
    [InlineData(ShenFen.郡尉)]
    [InlineData(ShenFen.太守)]
    public void An_heir_with_a_post_of_his_own_finds_his_work_there(ShenFen post)
    {
        var heir = SampleFamily.Heir();
        var city = M_S_City.FindEntity(city => city.HasOwner() && city.f_shili != Player.f_shili)!;
        heir.f_shili = city.f_shili;
        heir.f_shenfen = post;
        if (post == ShenFen.太守) heir.TakeSeat(city);
        else heir.MoveTo(city);
        GameMissionII.RandomMission();
        GameTaiShous.NewShenFen(Player.f_shenfen);
        JiaZu.JiCheng(heir);
        Assert.Equal((post == ShenFen.太守 ? 8 : 4, false), (Option.I.f_zhengling, GameTaiShous.SeasonStart()));
        Assert.Equal(post != ShenFen.太守, M_S_MissionII.CountEntities > 0);
        Assert.All(M_S_MissionII.All, mission => Assert.Equal(city.f_name, mission.f_city_point?.f_city ?? city.f_name));
        Assert.Equal(post == ShenFen.太守, M_S_CityPoint.All.Any(point => point.f_type == CityPointType.政厅 && point.f_city == city.f_name));
    }

    [Fact]
    public void An_heir_who_stands_higher_finds_the_missions_and_duties_of_his_grade()
    {
        var heir = SampleFamily.Heir();
        heir.TakeGrade(GuanJie.四品);
        GameMissionII.RandomMission();
        ZhiQuanManager.SeasonStart();
        JiaZu.JiCheng(heir);
        Assert.Contains(M_S_MissionII.All, mission => mission.f_mission.f_level == MissionLevel.上级);
        Assert.NotEmpty(WantedMen.All);
    }

    [Fact]
    public void A_duty_that_rests_into_the_new_year_rests_as_long_for_an_heir_of_another_grade()
    {
        Player.TakeGrade(GuanJie.八品);
        var heir = SampleFamily.Heir();
        heir.TakeGrade(GuanJie.四品);
        var tournament = CityPoints.OfDuty(WuGuanManager._比武)[0];
        Option.I.f_day = 340;
        tournament.StartCoolDown();
        Option.I.f_day = 0;
        ZhiQuanManager.SeasonStart();
        JiaZu.JiCheng(heir);
        Assert.Equal(70, tournament.DaysLeft());
    }

    [Fact]
    public void A_head_start_leaves_one_ruler_and_a_lord_who_has_stepped_down()
    {
        var former = ZhuJue.ShiLi!.GetJunZhu()!;
        HeadStart.Give(Standing.Ruler);
        Assert.Equal((GuanJie.无, GuanJie.四品, ShenFen.一般), (Player.f_guanjie, former.f_guanjie, former.f_shenfen));
        Assert.NotEqual("", former.f_guanzhi);
    }

    [Fact]
    public void Only_a_living_grown_child_is_an_heir()
    {
        SampleFamily.Child(16);
        var grown = SampleFamily.Heir();
        Assert.Equal(true, new D_Die(isTipo: true).variables["hasChild"]);
        grown.f_isdead = true;
        Assert.Equal(false, new D_Die(isTipo: true).variables["hasChild"]);
        Assert.Equal(false, new D_GameOver().variables["hasChild"]);
    }
}
