namespace Fenggu.Game.Tests;

/// <summary>In and out of lives through the real buttons, with the saves on the disk.</summary>
public sealed class TitleFlowTests : DiskTest
{
    readonly Driver player = new();

    [Fact]
    public void A_new_life_is_saved_left_and_taken_up_again()
    {
        QuickLife.Start(adjust: choices => choices.slotid = 2);
        OpenTitle();
        TestStart.StartNewGame();
        player.Settle();
        Assert.True(player.Sees("反董诸侯"));
        while (GameDialogue.Running != null) player.Press(Key.Space);
        player.Settle();
        Assert.Equal(2, Assert.Single(DB.LoadCunDang()).slotid);
        ZhuJue.f_gold = 4321;
        DB.CheckBeforeSave();
        var played = Catalogue.Database.Hash();

        ClickOption("切换存档");
        Assert.False(Option.Exists);
        player.Click(Slot(2));
        player.Settle();

        Assert.NotNull(GameController.instance);
        Assert.True(player.Sees("4321"));
        Assert.Equal(played, Catalogue.Database.Hash());
    }

    [Theory]
    [InlineData("missing", "存档丢失", "存档文件已丢失，无法读取")]
    [InlineData("empty", "存档损坏", "存档已损坏，无法读取")]
    [InlineData("flipped", "存档损坏", "存档已损坏，无法读取")]
    public void A_spoiled_slot_says_so_opens_nothing_and_can_be_deleted(string how, string mark, string message)
    {
        SaveLife(slot: 0, gold: 111);
        var file = SaveLife(slot: 1, gold: 222);
        Spoil(file, how);
        OpenTitle();
        DB.Load(0);
        player.Click("开始人生");
        Assert.Contains(mark, Driver.CaptionOf(Slot(1)));

        player.Click(Slot(1));
        Assert.Equal(message, Assert.Single(GameResult.Lines).Text);
        player.Settle();
        Assert.Null(GameController.instance);

        Delete(1);
        Assert.Contains("新的人生", Driver.CaptionOf(Slot(1)));
        Assert.Equal(0, Assert.Single(DB.LoadCunDang()).slotid);
        Assert.Equal((0, 0), (Talents.Points, HistoryManager.LoadList().list.Count));
        Assert.Equal(how != "missing", File.Exists(file));
    }

    [Fact]
    public void Deleting_a_slot_settles_its_life_and_the_offer_doubles_the_points()
    {
        var file = SaveLife(slot: 0, gold: 1);
        M_S_ChengJiu.ForEachEntity(row => row.f_isfinished = true);
        Life.Add(Life.Good("功") + "宝剑".DarkRareColorText(Rare.珍品));
        DB.Save();
        var name = ZhuJue.I.FullName();
        OpenTitle();
        player.Click("开始人生");

        Delete(0);
        Assert.True(player.Sees("10.0"));
        Assert.Equal(2500, Talents.Points);
        for (var press = 0; press < 2; press++) player.Press(Key.Enter, looks: false);
        player.Click("赏画读诗，历练加倍");
        player.Advance(3.1f);
        player.Click("继续");
        player.Settle();
        Assert.True(player.Sees("5000点"));
        player.Press(Key.Escape);
        Assert.Single(player.All<AlertDot>());

        OpenTitle();
        Assert.Equal((5000, 0), (Talents.Points, DB.LoadCunDang().Count));
        Assert.Equal(Path.GetFileName(file), Assert.Single(HistoryManager.LoadList().list).dbfile);
        player.Click("前世");
        player.Click(name);
        Assert.Contains(player.All<Text>(), text => text.Value == "1月，功宝剑");
    }

    [Fact]
    public void An_ended_life_is_settled_once_and_no_late_save_brings_its_slot_back()
    {
        Play();
        Option.DayPass(10, time: 2, isSave: true);
        ZhuJue.I.f_guanzhi = "";
        ZhuJue.f_gold = M_S_ChengJiu.FindEntity(row => row.f_type == "资金")!.f_maxvalue;
        ClickOption("结束人生");
        player.Click("是");
        DB.Save();
        player.Advance(3);
        Assert.True(player.Sees("【 布衣 】"));
        player.Click("结算");
        Assert.True(player.Sees("已得 0.3%"), "what he has earned since the last save");
        player.Click("完成");

        GameScenes.LoadScene(Scenes.TestStart);
        player.Settle();
        Assert.Empty(player.All<GameOverPage>());
        Assert.Empty(DB.LoadCunDang());
        Assert.Single(HistoryManager.LoadList().list);
    }

    [Fact]
    public void No_cover_and_no_continuation_of_a_life_follows_it_to_the_title()
    {
        Play();
        var ran = 0;
        Ads.play(AdsType.赠送金币, () => ran++);
        player.Advance(3.1f);
        player.Click("继续");
        GameResult.ShowResult("甲", "乙", () => ran++);
        GameResult.ShowProgress("丙", () => ran++);
        GameResult.NextSeason(191, JiJie.春, () => ran++);

        TestStart.Return(StartActionType.返回界面);
        player.Advance(5);

        Assert.Equal(0, ran);
        player.Click("开始人生");
    }

    [Theory, InlineData("设置"), InlineData("主角详情")]
    public void One_escape_leaves_a_page_however_often_its_button_was_clicked(string button)
    {
        Play();
        player.Click(button);
        player.Click(button);
        player.Press(Key.Escape);
        Assert.Null(GamePage.Current);
    }

    [Fact]
    public void A_save_that_fails_is_told_and_the_life_is_not_left_unasked()
    {
        Obstruct(Play());
        ZhuJue.f_gold = 222;

        ClickOption("返回标题");
        Assert.Contains("存档未能写入", Assert.Single(GameResult.Lines).Text);
        player.Click("否");
        Assert.Equal(222, ZhuJue.f_gold);

        Directory.Delete(Assert.Single(Directory.GetDirectories(Folder)));
        player.Click("返回标题");
        player.Settle();
        Assert.Equal((LoadResult.Loaded, 222), (DB.Load(0), ZhuJue.f_gold));
    }

    [Fact]
    public void A_build_that_fails_gives_the_menu_back()
    {
        OpenTitle();
        StartGameInfo.NewInfo(0);
        TestStart.StartNewGame();
        player.Settle();

        Assert.NotEmpty(TakeErrors());
        player.Click("开始人生");
        Assert.Empty(DB.LoadCunDang());
    }

    [Theory]
    [InlineData("开始人生"), InlineData("前世"), InlineData("修缮存档列表"), InlineData("公告")]
    public void Escape_leads_back_to_the_menu(string entry)
    {
        OpenTitle();
        var menu = player.Clickables().Select(button => button.Caption).ToList();
        player.Click(entry);
        Assert.DoesNotContain(player.Clickables(), button => button.Caption == "天赋");
        player.Press(Key.Escape);
        Assert.Equal(menu, player.Clickables().Select(button => button.Caption));
    }

    [Fact]
    public void An_emptied_row_offers_a_new_life_in_place_of_the_one_it_showed()
    {
        SaveLife(slot: 1, gold: 1);
        OpenTitle();
        player.Click("开始人生");
        Slot(1).DeleteFinish();
        Assert.Contains("新的人生", Driver.CaptionOf(Slot(1)));

        player.Click(Slot(1));
        player.Settle();
        Assert.Null(GameController.instance);
    }

    [Fact]
    public void The_reset_needs_two_presses_and_leaves_the_slots()
    {
        SaveLife(slot: 0, gold: 1);
        OpenTitle();
        player.Click("修缮存档列表");
        player.Click("确定");
        Assert.Empty(GameResult.Lines);
        player.Click("确定");

        Assert.Single(DB.LoadCunDang());
        Spoil(ListFile, "cut");
        Assert.Empty(DB.LoadCunDang());
    }

    void OpenTitle()
    {
        Headless.StartWithStage(seed: 1, Folder);
        SampleGame.Title();
        player.Settle();
    }

    string Play()
    {
        OpenTitle();
        var file = SaveLife(slot: 0, gold: 111);
        SampleGame.Play();
        player.Settle();
        Assert.True(DataFolder.Current.Flush());
        return file;
    }

    CunDangOption Slot(int id) => player.All<CunDangOption>().Single(option => option.SlotID == id);

    void Delete(int slot)
    {
        player.Click(Slot(slot).Descendants().OfType<GameButton>().Single());
        player.Click("是");
    }

    void ClickOption(string caption)
    {
        player.Click("设置");
        player.Click(caption);
        player.Advance(0.1f);
    }
}
