namespace Fenggu.Game.Tests;

public sealed class CityPageTests : CityTest
{
    public CityPageTests() => Click("城市详情");

    [Fact]
    public void Coming_back_from_a_general_finds_the_list_as_it_was_sorted()
    {
        Click("武将");
        Click("武艺");
        var first = User.Find<CityGeneralsTab>().GetRowList()[0];
        Click(first.FullName());
        Assert.Empty(User.All<CityPage>());
        Escape();
        Assert.Same(first, User.Find<CityGeneralsTab>().GetRowList()[0]);
        Escape();
        Assert.False(GamePage.isShowing());
    }

    [Fact]
    public void Going_further_from_a_general_leaves_no_hidden_page_behind_and_still_leads_back_to_the_tab()
    {
        Click("人事");
        User.Click(User.All<CityRenShiSprite>().First());
        GamePage.ShowCity(M_S_City.Require("洛阳"));
        User.Settle();
        Escape();
        Escape();
        Assert.True(User.Find<CityStaffTab>().IsShown);
        Escape();
        Assert.False(GamePage.isShowing());
    }

    [Fact]
    public void Goods_bear_the_names_they_are_sold_under_and_the_schools_are_told()
    {
        GamePage.ShowCity(M_S_City.Require("建业"));
        User.Settle();
        Assert.Equal([true, true, true], new[] { "龙首环刀", "军事学堂", "谋略学堂" }.Select(User.Sees));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Governor_and_faction_lead_away_and_back(int link)
    {
        User.Click(User.Find<CityInfoTab>().Descendants().OfType<NameLink>().ElementAt(link));
        Assert.IsNotType<CityPage>(GamePage.Current);
        Escape();
        Assert.True(User.Find<CityInfoTab>().IsShown);
    }

    [Fact]
    public void The_builder_of_a_building_leads_to_his_page_and_back_to_the_building()
    {
        var slot = City.Slots().First(slot => slot.f_status == BuildStatus.未修建);
        Construction.Start(City, slot, City.GetTaiShou());
        GameWindow.ShowCityJianZhuWindow().Init(slot);
        User.Click(User.Find<CityRenShiSprite>());
        Assert.Equal((City.GetTaiShou(), null), (User.Find<CharacterPage>()._WuJiang, GameWindow.Top));
        Escape();
        Assert.True(User.Sees("担当") && User.Find<CityPage>().IsShown);
    }

    [Fact]
    public void The_map_tab_closes_a_page_that_waits_hidden()
    {
        CityPage.ShowPerson(ZhuJue.I);
        Click("地图");
        Assert.False(GamePage.isShowing());
    }

    [Fact]
    public void Every_city_shows_all_its_tabs_and_all_its_slots_with_or_without_an_owner()
    {
        var waste = M_S_City.All[0];
        waste.f_shili = "";
        waste.f_taishou = "";
        foreach (var city in M_S_City.All)
        {
            GamePage.ShowCity(city);
            foreach (var tab in new[] { "武将", "军队", "人事", "设施" }) User.Click(tab);
            Assert.Equal(city.Slots().Count, User.Clickables().Count(card => card.Node is CityJianZhuSprite));
        }
    }

    [Fact]
    public void A_single_tab_has_no_way_to_the_others()
    {
        GamePage.ShowCity(City);
        CityPage.ShowSheShi();
        User.Settle();
        User.Press(Key.Tab);
        Assert.NotEmpty(User.All<CityJianZhu>());
        Assert.DoesNotContain(User.Clickables(), tab => tab.Caption == "武将");
    }

    [Fact]
    public void Policies_in_force_come_first_then_the_commoner()
    {
        var slots = City.Slots();
        foreach (var slot in slots) slot.f_status = BuildStatus.未修建;
        Rare[] grades = [Rare.上品, Rare.凡品, Rare.珍品];
        foreach (var (slot, grade) in slots.Zip(grades))
        {
            slot.f_jianzhu = M_G_CityJianZhu.FindEntity(kind => kind.f_zhengce_rare == grade)!;
            slot.f_status = BuildStatus.已修建;
            slot.f_is_zhengce_active = grade == Rare.珍品;
        }
        Click("人事");
        Assert.Equal(
            slots.Take(3).Reverse().Select(slot => $"【{slot.f_jianzhu.f_showname}】"),
            User.Texts().Where(text => text.StartsWith('【')));
    }

    [Theory]
    [InlineData(CityGuiMo.大, -1, "城市规模不足")]
    [InlineData(CityGuiMo.大, 0, "城市规模不足")]
    [InlineData(CityGuiMo.中, -1, "城市资金不足")]
    [InlineData(CityGuiMo.中, 0, null)]
    public void An_order_needs_the_scale_first_and_then_the_money(CityGuiMo scale, int spare, string? refusal)
    {
        var slot = City.Slots().Last(slot => slot.f_guimo == scale);
        City.f_guimo = CityGuiMo.中;
        City.f_zijin = ZhengCe.XiuJianZiJin(slot) + spare;
        var ordered = false;
        GameWindow.ShowCityJianZhuWindow().Init(slot, () => ordered = true);
        User.Click("修建");
        Assert.Equal((refusal == null, refusal != null), (ordered, GameWindow.isShowing()));
        if (refusal != null) Assert.Equal(refusal, LastMessage);
    }

    [Fact]
    public void A_card_on_the_page_offers_no_order()
    {
        Click("设施");
        Click("未修建");
        Assert.IsType<CityJianZhuWindow>(GameWindow.Top);
        Assert.Equal(["关闭"], User.Clickables().Select(button => button.Caption));
    }
}
