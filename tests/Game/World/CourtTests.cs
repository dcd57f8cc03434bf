namespace Fenggu.Game.Tests;

public class CourtTests : LittleWorld
{
    static HuiYiJiLu Meeting => HuiYiManager.HuiYiJiLu;

    [Theory]
    [InlineData(GuanJie.七品, "quota", 1, 0)]
    [InlineData(GuanJie.七品, "least", 0, 0)]
    [InlineData(GuanJie.七品, "less", 0, 1)]
    [InlineData(GuanJie.一品, "quota", 0, 0)]
    public void The_years_contribution_earns_a_merit_nothing_or_a_demerit(GuanJie grade, string done, int merits, int demerits)
    {
        Serve(Player, "襄平", grade: grade);
        var row = M_G_GuanJie.Of(grade);
        Player.f_niangongxian = done switch { "quota" => row.f_ligong, "least" => row.f_mubiao, _ => row.f_mubiao - 1 };
        Assert.True(EndStep(YearEnd.PlayerReview));
        Assert.Equal((grade, merits, demerits), (Player.f_guanjie, Player.f_gong, Player.f_guo));
    }

    [Fact]
    public void Full_merits_bring_a_grade_a_ceremony_and_new_rooms_in_the_mansion()
    {
        var hall = M_S_FuDiSheShi.Require("武官_议事厅");
        Assert.False(hall.f_isunlock);
        Player.f_niangongxian = 9999;
        Player.f_gong = Player.f_gong_max - 1;
        Player.f_guo = 1;
        List<HuiYiJiLu> held = [];
        using var court = Hooks.Replace<StandInHook>(_ =>
        {
            held.Add(Meeting);
            return default;
        });
        GameApp.Furnish(Stage.Current);
        GameController.SeaonFinish();
        Assert.Equal((GuanJie.八品, 0, 0, GuanJie.八品), (Player.f_guanjie, Player.f_gong, Player.f_guo, Player.Post()!.f_guanjie));
        Assert.Equal((true, 1), (hall.f_isunlock, hall.f_lv));
        Assert.Equal(HuiYiJiLu.ShowJinSheng, held[0].dialogues[^1].dialogue);
        Assert.Contains(Player, held[1].paihangbang);
    }

    [Fact]
    public void A_grade_won_back_leaves_an_extended_room_as_it_is()
    {
        var hall = M_S_FuDiSheShi.Require("武官_议事厅");
        hall.f_lv = 2;
        Player.f_niangongxian = 9999;
        Player.f_gong = Player.f_gong_max - 1;
        GameController.SeaonFinish();
        Assert.Equal((GuanJie.八品, 2), (Player.f_guanjie, hall.f_lv));
    }

    [Fact]
    public void The_last_demerit_is_a_matter_for_the_dismissal_which_holds_the_year()
    {
        Player.f_guo = Player.f_guo_max - 1;
        GameApp.Furnish(Stage.Current);
        Assert.False(EndStep(YearEnd.PlayerReview));
        Assert.IsType<D_GameOver>(GameDialogue._info);
    }

    [Fact]
    public void A_new_lord_passes_the_year_over_also_where_nothing_is_shown_but_not_the_next()
    {
        WarReports.Add("").f_ismiewang = true;
        Player.LoseLord();
        EndStep(YearEnd.Reports);
        EndStep(YearEnd.PlayerReview);
        Assert.Equal((false, 0), (ZhuJue.ShiLi == null, Player.f_guo));
        Option.I.f_nian++;
        EndStep(YearEnd.PlayerReview);
        Assert.Equal(1, Player.f_guo);
    }

    [Fact]
    public void A_general_rises_in_time_to_the_top_with_the_troops_of_his_post()
    {
        Found("曹操", "许昌");
        var general = Serve("于禁", "许昌");
        for (var year = 0; year < 500; year++) EndStep(YearEnd.GeneralsReview);
        Assert.Equal((GuanJie.一品, 0), (general.f_guanjie, general.f_gong));
        var unit = Assert.Single(general.GetBuQus());
        Assert.Equal((general.Post()!.f_buquqty, M_G_WuJiang.Require("于禁").f_bingzhong), (unit.f_qty, unit.f_bingzhong.f_name));
    }

    [Fact]
    public void The_best_gets_an_item_the_next_two_gold_and_eight_attend()
    {
        var generals = M_S_WuJiang.FindEntities(person => person is { f_npctype: NPCType.武将, f_shili: "" }).Take(10).ToList();
        foreach (var (i, general) in generals.Index())
        {
            Serve(general, "襄平").f_p_niangongxian = 1 - i / 100f;
            general.f_gold = 0;
        }
        var items = generals[0].Items().Count;
        EndStep(YearEnd.RewardMeeting);
        Assert.Equal([0, 1000, 500, 0], generals.Take(4).Select(general => general.f_gold));
        Assert.Equal(items + 1, generals[0].Items().Count);
        Assert.Equal(generals[..3], Meeting.paihangbang);
        Assert.Equal(8, Meeting.xiashus.Count);
        Assert.Contains(Player, Meeting.xiashus);
        for (var year = 0; year < 50; year++) EndStep(YearEnd.RewardMeeting);
        Assert.Equal(items + 51, generals[0].Items().Count);
    }

    [Fact]
    public void A_ruler_alone_holds_no_meeting_and_the_year_goes_on()
    {
        Usurp(ZhuJue.ShiLi!);
        Assert.True(EndStep(YearEnd.RewardMeeting));
        Assert.Null(Meeting);
    }
}
