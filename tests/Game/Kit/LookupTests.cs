namespace Fenggu.Game.Tests;

public sealed class LookupTests : PersonPageTest
{
    int continued;

    static M_S_City Home => ZhuJue.City!;

    [Fact]
    public void Names_lead_on_from_the_war_reports_and_back_and_the_year_turns_once()
    {
        var year = Option.I.f_nian;
        WarReports.Add("[em2]曹操[/em2]得了[em2]宝刀[/em2]。");
        Player.Click("结束本年");
        Player.Press(Key.Enter);
        for (var presses = 0; presses < 40 && !Player.Sees("宝刀"); presses++) Player.Press(Key.Enter);
        Player.Settle();
        var reports = Player.Texts();
        var history = GamePage.histories.ToList();
        Assert.DoesNotContain("宝刀", Links());

        Follow("曹操");
        Player.Click(Player.Find<CharacterPage>()._WuJiang.GetSuoShuCity()!.ShowName());
        Player.Click("武将");
        Player.Click(Player.All<CityWuJiangOption>().First());
        Player.Press(Key.Enter);
        Player.Press(Key.Escape);
        Assert.NotEmpty(Player.All<CityWuJiangOption>());
        Player.Press(Key.Escape);
        Assert.Equal("曹操", Player.Find<CharacterPage>()._WuJiang.FullName());
        Player.Press(Key.Escape);
        Assert.Equal(reports, Player.Texts());
        Assert.Equal(history, GamePage.histories);

        for (var presses = 0; presses < 100 && GameController.IsYearTurning; presses++)
        {
            Player.Press(Key.Escape);
            Player.Settle();
        }
        Assert.Equal((year + 1, false), (Option.I.f_nian, GameController.IsYearTurning));
    }

    [Fact]
    public void Nothing_that_can_be_clicked_above_a_scroll_changes_the_life()
    {
        Give(item => item.f_isequipment);
        Give(item => item.f_itemtype == ItemType.丹药);
        Unroll(ZhuJue.I.FullName(), Home.ShowName());
        var before = Catalogue.Database.Hash();
        var dice = new Dice(1);
        var screens = new HashSet<Type>();
        for (var act = 0; act < 400; act++)
        {
            if (act % 8 == 0)
            {
                while (Lookup.IsOpen) Player.Press(Key.Escape);
                Follow(act % 16 == 0 ? ZhuJue.I.FullName() : Home.ShowName());
            }
            if (!Lookup.IsOpen) continue;
            Player.Click(dice.Pick(Player.Clickables()));
            screens.Add(Player.Find<Screen>().GetType());
            Assert.Equal(before, Catalogue.Database.Hash());
        }
        Assert.Superset(new HashSet<Type> { typeof(BaoWuWindow), typeof(CityPage), typeof(JiNengWindow) }, screens);
        Assert.Equal(0, continued);
    }

    [Fact]
    public void The_page_beneath_works_as_before()
    {
        var item = Give(kind => kind.f_isequipment);
        Player.Click("查看详情");
        var page = Player.Find<CharacterPage>();
        Unroll(ZhuJue.I.FullName());
        Follow(ZhuJue.I.FullName());
        Player.Click(item.f_showname);
        Assert.DoesNotContain(Player.Clickables(), offer => offer.Caption is "装备" or "卸下");
        for (var i = 0; i < 4; i++) Player.Press(i < 3 ? Key.Escape : Key.Space);
        Assert.Equal((1, page), (continued, CharacterPage.instance));
        Player.Click(item.f_showname);
        Player.Click("装备");
        Assert.True(item.f_zhuangbeizhong);
    }

    [Fact]
    public void A_buildings_person_in_charge_leads_back_to_the_building()
    {
        var slot = Home.Slots().First();
        slot.f_status = BuildStatus.修建中;
        slot.f_fuzeren = ZhuJue.I;
        Unroll(Home.ShowName());
        Follow(Home.ShowName());
        Player.Click("设施");
        Player.Click(slot.f_jianzhu.f_showname);
        Player.Click("担当");
        Assert.IsType<CharacterPage>(Player.Find<Screen>());
        Player.Press(Key.Escape);
        Player.Press(Key.Escape);
        Assert.IsType<CityPage>(Player.Find<Screen>());
    }

    [Fact]
    public void The_gate_guards_lord_is_a_link_and_he_is_none()
    {
        var city = M_S_City.All.First(city => city.GetShiLi()?.ShowName() == "曹操");
        GameDialogue.StartConversation(new D_MenWei(city));
        Player.Advance(0.1f);
        Assert.Empty(Links());
        Player.Advance(3);
        Assert.Equal(["曹操"], Links());
        var talk = GameDialogue.Running;
        var sight = Player.Texts();
        Follow("曹操");
        Player.Press(Key.Digit1);
        Player.Press(Key.Escape);
        Assert.Equal(sight, Player.Texts());
        Assert.Same(talk, GameDialogue.Running);

        Player.Click("单挑");
        Player.Advance(3);
        Follow(ZhuJue.I.FullName());
        Player.Press(Key.Escape);
        Assert.True(Player.Sees("这道门"));
        Player.ClickAt(new(1280, 1200));
        Assert.True(Player.Sees("好大的口气"));
    }

    [Fact]
    public void The_faction_chooser_keeps_its_choice()
    {
        List<string> chosen = [];
        GameWindow.ShowXuanZeShiLiWindow().Init(faction => chosen.Add(faction.ShowName()));
        Player.Click("孙权");
        Assert.Equal(6, Links().Count);
        foreach (var name in Links())
        {
            Follow(name);
            Assert.Contains(Player.Find<Page>().ActiveDescendants().OfType<Text>(), text => text.PlainText.StartsWith(name));
            Player.Press(Key.Enter);
            Player.Press(Key.Escape);
        }
        Assert.Empty(chosen);
        Player.Press(Key.Enter);
        Assert.Equal(["孙权"], chosen);
    }

    [Fact]
    public void A_dead_mans_page_says_so()
    {
        M_S_WuJiang.FindEntity(person => person.FullName() == "周瑜")!.f_isdead = true;
        Unroll("周瑜");
        Follow("周瑜");
        Assert.True(Player.Sees("已故"));
    }

    void Unroll(params string[] names)
    {
        GameResult.ShowResult("消息", string.Join("、", names.Select(Life.MingCi)), () => continued++);
        Player.Settle();
    }

    List<string> Links() => [.. Player.Clickables().Where(offer => offer.Node is TextLink).Select(offer => offer.Caption)];

    void Follow(string name)
    {
        Player.Click(Player.Clickables().First(offer => offer.Node is TextLink && offer.Caption == name));
        Assert.True(Lookup.IsOpen);
    }
}
