namespace Fenggu.Game.Tests;

public sealed class HudTests : GameTest
{
    readonly Driver player;

    public HudTests()
    {
        Headless.StartWithStage(seed: 1);
        player = EnterGame();
    }

    [Theory]
    [InlineData(0, "190 年 1 月 1 日", 360)]
    [InlineData(359, "190 年 12 月 30 日", 1)]
    [InlineData(372, "191 年 1 月 13 日", 0)]
    public void The_HUD_tells_the_date_and_the_days_left(int day, string date, int left)
    {
        Option.I.f_nian = 190;
        Option.f_day = day;
        Assert.True(player.Sees(date));
        Assert.True(player.Sees($"今年剩余 {left} 天"));
        Assert.Equal(left == 0, GameController.IsTimeOut(isNoAction: true));
    }

    [Fact]
    public void The_merit_bar_changes_colour_at_the_grades_marks()
    {
        var grade = M_G_GuanJie.Of(ZhuJue.I.f_guanjie);
        var bar = player.Find<MeritGauge>().Bar;
        Color At(int earned)
        {
            ZhuJue.f_niangongxian = earned;
            return bar.Fill.Fill;
        }
        int[] earnings = [grade.f_mubiao - 1, grade.f_mubiao, grade.f_ligong - 1, grade.f_ligong, grade.f_ligong * 3];
        Assert.Equal([MeritGauge.Red, MeritGauge.Yellow, MeritGauge.Yellow, MeritGauge.Green, MeritGauge.Green], earnings.Select(At));

        ZhuJue.I.f_shenfen = ShenFen.君主;
        Option.I.f_junzhu_lv = M_G_JunZhuLevel.FindEntity(rank => rank.f_is_max)!.f_lv;
        MainUI.UpdateAll();
        Assert.True(player.Sees("满级"));
    }

    [Fact]
    public void Days_are_booked_at_once_and_only_shown_running()
    {
        Option.DayPassAndTiLi(100, time: 1, isSave: true);
        player.Advance(0.5f);
        Assert.Equal(100, Option.f_day);
        Assert.True(player.Sees("今年剩余 310 天") && player.Sees("75%") && player.Sees("日 春"));

        player.Settle();
        Assert.True(player.Sees("今年剩余 260 天") && player.Sees("50%"));
        Assert.EndsWith("4月11日夏", DB.GetCunDang(0).year);
    }

    [Fact]
    public void What_the_offers_give_is_saved_and_they_run_out()
    {
        player.Click("恢复体力");
        Assert.Equal("当前体力已满", Assert.Single(GameResult.Lines).Text);

        ZhuJue.f_tili = 12;
        ZhuJue.f_isshengbing = true;
        ZhuJue.f_gold = 0;
        Ads.Counter(AdsType.赠送金币)!.f_max = 1;
        foreach (var offer in (string[])["恢复体力", "赠送金币"])
        {
            player.Click(offer);
            player.Click("观看");
            player.Advance(3.1f);
            player.Click("继续");
            player.Settle();
        }
        Assert.DoesNotContain(player.Clickables(), button => button.Caption == "赠送金币");

        DB.Load(0);
        Assert.Equal((100, false, ZhuJue.I.f_fenglu * 2), (ZhuJue.f_tili, ZhuJue.f_isshengbing, ZhuJue.f_gold));
    }

    [Fact]
    public void The_lit_tab_is_always_the_one_that_is_shown()
    {
        foreach (var caption in (string[])["主角", "势力", "府邸", "情报", "地图", "地图"])
        {
            player.Click(caption);
            player.Settle();
            Assert.Equal([MainUI.ToggleIndex], Tabs().Index().Where(tab => tab.Item.IsOn).Select(tab => tab.Index));
        }
        player.Click("设置");
        player.Click("地图");
        Assert.False(GamePage.isShowing());
    }

    [Theory, InlineData("主角"), InlineData("势力"), InlineData("府邸"), InlineData("情报")]
    public void The_way_back_from_the_root_of_a_tab_leaves_the_tab(string caption)
    {
        player.Click(caption);
        player.Settle();
        player.Press(Key.Escape);
        player.Settle();
        Assert.Equal((MainUI.DiTuTab, false), (MainUI.ToggleIndex, GamePage.isShowing()));
        Assert.Empty(player.All<FuDiMain>());
    }

    [Fact]
    public void The_sound_switches_are_stored_and_stop_the_music()
    {
        player.Click("设置");
        player.Click("音乐：开");
        BGM.Battle.Play();
        Assert.Null(GameBGM._currentBGM);
        player.Click("音乐：关");
        player.Click("音效：开");
        Assert.True(player.Sees("音效：关"));
        Assert.Equal((BGM.Main, true, false), (GameBGM._currentBGM, DB.LoadKeyToBool(DBKey.BGM), DB.LoadKeyToBool(DBKey.SE)));
    }

    [Fact]
    public void The_repair_finds_only_governors_that_are_wrong()
    {
        player.Click("设置");
        player.Click("修复太守");
        Assert.StartsWith("发现了0个", Assert.Single(GameResult.Lines).Text);

        var ruler = ZhuJue.ShiLi!.GetJunZhu()!;
        ruler.GetSuoShuCity()!.f_taishou = ZhuJue.I.f_name;
        player.Click("修复太守");
        Assert.StartsWith("发现了1个", Assert.Single(GameResult.Lines).Text);
        Assert.Equal(ruler.f_name, ruler.GetSuoShuCity()!.f_taishou);
    }

    [Theory]
    [InlineData("", "", true)]
    [InlineData("270", "", false)]
    [InlineData("", "2026-01-01 12:00", false)]
    [InlineData("", "2026-01-01 12:01", true)]
    public void Only_mail_for_this_build_that_has_not_expired_is_marked(string channel, string expiry, bool marked)
    {
        M_S_Mail.ForEachEntity(mail =>
        {
            mail.f_qudao = channel == "" ? [] : [channel];
            mail.f_timeout = expiry;
        });
        MainUI.UpdateAll();
        Assert.Equal(marked, MainUI.instance!.ActiveDescendants().OfType<AlertDot>().Any());
    }

    static IEnumerable<Toggle> Tabs() => MainUI.instance!.Descendants().OfType<Toggle>();
}
