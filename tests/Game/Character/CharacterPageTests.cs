namespace Fenggu.Game.Tests;

public sealed class CharacterPageTests : PersonPageTest
{
    [Theory]
    [InlineData("关羽", 130, "100")]
    [InlineData("关羽", -5, "0")]
    [InlineData("曹操", 90, "—")]
    public void Loyalty_and_closeness_stay_within_bounds_and_a_ruler_has_no_loyalty(string name, int value, string shown)
    {
        var person = M_S_WuJiang.Require(name);
        person.f_zhongcheng = value;
        person.f_qinmi = value;
        GamePage.ShowCharacter(person);
        Assert.Equal((shown, "—"), (Shown("忠诚"), Shown("资金")));
        Assert.Equal(shown == "—" ? "90" : shown, Shown("亲密"));
        Assert.Equal(shown == "—" ? 0 : person.f_gong_max + person.f_guo_max, Player.All<GongGuoSprite>().Count());
    }

    [Fact]
    public void In_an_invented_scenario_only_the_player_has_an_age()
    {
        Option.I.f_is_huanxiang = true;
        GamePage.ShowCharacter(M_S_WuJiang.Require("关羽"));
        Assert.Equal("—", Shown("年龄"));
        GamePage.ShowCharacter(ZhuJue.I);
        Assert.Equal(($"{ZhuJue.f_old}", $"{ZhuJue.f_gold}", "—"), (Shown("年龄"), Shown("资金"), Shown("喜好")));
    }

    [Theory, InlineData("person"), InlineData("child"), InlineData("city"), InlineData("faction")]
    public void The_page_that_was_open_before_a_fight_is_there_again_after_it(string kind)
    {
        switch (kind)
        {
            case "person": GamePage.ShowCharacter(M_S_WuJiang.Require("关羽")); break;
            case "child": GamePage.ShowZiNvCharacter(SampleFamily.Child(age: 12, JiaZu.MostRaisings)); break;
            case "city": GamePage.ShowCity(M_S_City.All[0]); break;
            case "faction": GamePage.ShowShiLiInfo(M_S_ShiLi.All[0]); break;
        }
        var before = TextsOfPage();
        GameScenes.BackToGame();
        Assert.Equal(before, TextsOfPage());
    }

    [Theory]
    [InlineData(8, "—", "—")]
    [InlineData(11, "直率", "—")]
    [InlineData(12, "直率", "美酒")]
    public void A_child_shows_only_what_has_come_to_light(int age, string traits, string likes)
    {
        var child = M_S_WuJiang.NewEntity();
        child.f_name = "阿斗";
        child.f_old = age;
        child.f_xingges = ["直率"];
        child.f_l_jiu = true;
        var growth = M_S_ChildAttribute.NewEntity();
        growth.f_child = child;
        growth.f_attribute = M_G_Attribute.Require("军事");
        growth.f_current = 55;
        growth.f_add = 6;
        growth.f_isshow = true;
        var hidden = M_S_ChildSkill.NewEntity();
        hidden.f_child = child;
        hidden.f_skill = M_G_Skill.GetEntity("奋战");
        hidden.f_islearn = true;
        var member = M_S_JiaZu.NewEntity();
        member.f_chengyuan = child;

        GamePage.ShowZiNvCharacter(member);
        Assert.Equal((traits, likes), (Shown("性格"), Shown("喜好")));
        Assert.Contains("61", Player.Texts());
        Player.Click("技能");
        Assert.Equal(5, Player.Texts().Count(text => text.StartsWith("（0/", StringComparison.Ordinal)));
        Player.Click("奋战");
        Assert.False(Player.Sees("已习得") || Player.Sees("达到"));
    }

    [Fact]
    public void The_tab_key_passes_over_what_a_child_has_not()
    {
        var member = M_S_JiaZu.NewEntity();
        member.f_chengyuan = M_S_WuJiang.NewEntity();
        GamePage.ShowZiNvCharacter(member);
        Assert.False(Player.Sees("宝物") || Player.Sees("部曲"));

        Player.Press(Key.Tab);
        Player.Press(Key.Tab);
        Assert.True(Player.Sees("奋战"));
        Player.Press(Key.Tab);
        Assert.False(Player.Sees("奋战"));
        Assert.True(Player.Sees("性格"));
    }

    [Fact]
    public void Generals_begin_with_morale_and_with_fame_by_worth_and_place()
    {
        Assert.All(M_JB_WuJiang.All, placed => Assert.True(placed is { f_shiqi: 100, f_mingsheng: > 0 and <= 100 }));
        int[] fame = [.. "曹操 关羽 诸葛亮 简雍".Split(' ').Select(name => M_S_WuJiang.Require(name).f_mingsheng)];
        Assert.Equal(fame.Distinct().OrderDescending(), fame);
    }

    [Fact]
    public void The_page_of_everybody_on_stage_holds_its_texts()
    {
        foreach (var person in M_S_WuJiang.FindEntities(person => person.f_npctype.IsWuJiang() && person.isDengChang()))
        {
            GamePage.ShowCharacter(person);
            Player.Advance(0.02f);
            Assert.Empty(Inspection.Flaws(Player.Stage));
        }
    }

    [Fact]
    public void Items_sort_up_then_down_and_the_sort_ends_with_the_tab()
    {
        Give(kind => kind.f_rare == Rare.逸品);
        Give(kind => kind.f_rare == Rare.上品);
        Player.Click("查看详情");
        Player.Click("宝物");
        var panel = Player.Find<CharacterBaoWu>();
        Player.Click("种类");
        Player.Click("价值");
        Assert.Equal(Rare.逸品, panel._BaoWus[^1].f_baowu.f_rare);
        Player.Click("价值");
        Assert.Equal(Rare.逸品, panel._BaoWus[0].f_baowu.f_rare);
        Player.Click("属性");
        Player.Click("宝物");
        Assert.Equal(ZhuJue.I.Items(), panel._BaoWus);
    }

    [Fact]
    public void Putting_on_an_item_leaves_the_list_where_it_was()
    {
        for (var i = 0; i < 12; i++) Give(kind => kind.f_itemtype == ItemType.弓);
        Player.Click("查看详情");
        Player.Click("宝物");
        var list = Player.Find<ScrollViewContentVertical<BaoWuOption>>();
        var place = list.MaxOffset;
        list.Offset = place;
        Player.Click(list.Rows.Last());
        Player.Click("装备");
        Player.Settle();
        Assert.True(place > 0);
        Assert.Equal(place, list.Offset);
    }

    [Theory]
    [InlineData("状态", "赠送金币"), InlineData("属性", "恢复体力")]
    public void What_the_HUD_gives_shows_on_the_open_tab(string tab, string offer)
    {
        List<string> Shown() => [.. Player.Find<TabView>().ActiveDescendants().OfType<Text>().Select(text => text.Value)];

        ZhuJue.f_tili = 10;
        ZhuJue.f_isshengbing = true;
        Player.Click("查看详情");
        Player.Click(tab);
        var before = Shown();
        Player.Click(offer);
        Player.Click("观看");
        Player.Settle();
        Player.Click("继续");
        Player.Settle();
        Assert.NotEqual(before, Shown());
    }

    [Fact]
    public void One_weapon_is_worn_at_a_time_and_armour_displaces_nothing()
    {
        foreach (var item in ZhuJue.I.Items()) item.Delete();
        ItemType[] kinds = [ItemType.弓, ItemType.骏马, ItemType.盔甲, ItemType.佩剑];
        var items = kinds.Select(kind => Give(model => model.f_itemtype == kind)).ToList();
        items.ForEach(ItemUse.ToggleEquipped);
        Assert.Equal([false, true, true, true], items.Select(item => item.f_zhuangbeizhong));
        Assert.Equal([$"装备了「{items[3].f_showname}」", $"卸下了「{items[0].f_showname}」"], GameResult.Lines.Select(line => line.Text));
    }

    [Fact]
    public void The_items_of_others_are_only_shown()
    {
        CharacterBaoWu.selectBaoWu(M_S_WuJiang.Require("关羽").Items().First(item => item.f_baowu.f_isequipment));
        Assert.Equal(["关闭", "帮助"], Player.Clickables().Select(clickable => clickable.Caption));
    }

    [Theory]
    [InlineData(Rare.凡品, 85, 100, false)]
    [InlineData(Rare.凡品, 10, 30, true)]
    [InlineData(Rare.珍品, 30, 90, false)]
    [InlineData(Rare.珍品, 100, 100, true)]
    public void An_elixir_restores_by_its_grade_and_is_kept_at_full_strength(Rare grade, int before, int after, bool staysIll)
    {
        ZhuJue.f_tili = before;
        ZhuJue.f_isshengbing = true;
        var elixir = Give(kind => kind.f_itemtype == ItemType.丹药 && kind.f_rare == grade && kind.f_name != ItemUse.WonderPill);
        ItemUse.Take(elixir);
        Assert.Equal((after, staysIll, before < 100), (ZhuJue.f_tili, ZhuJue.f_isshengbing, elixir.IsDeleted));
        Assert.NotEmpty(GameResult.Lines);
    }

    [Fact]
    public void Stone_powder_trades_physique_for_fate_within_bounds()
    {
        ZhuJue.f_tili = 50;
        Option.I.f_tipo = 3;
        Option.I.f_mingshu = 99;
        ItemUse.Take(Give(kind => kind.f_name == "五石散"));
        Assert.Equal((0, 100), (Option.I.f_tipo, Option.I.f_mingshu));
    }

    [Theory]
    [InlineData(200, JiJie.秋, false)]
    [InlineData(200, JiJie.夏, true)]
    [InlineData(360, JiJie.冬, true)]
    public void Ending_by_the_season_asks_unless_the_season_is_over(int day, JiJie season, bool endsAtOnce)
    {
        Option.I.f_day = day;
        Option.I.f_jijie = season;
        CharacterPage.ToNextSeason();
        Assert.Equal((endsAtOnce, !endsAtOnce), (GameController.IsYearTurning, Player.Sees("是否要跳过本季度")));
    }

    List<string> TextsOfPage()
    {
        Player.Settle();
        return [.. GamePage.Current!.ActiveDescendants().OfType<Text>().Select(text => text.PlainText)];
    }

    string Shown(string label)
    {
        Player.Advance(0.1f);
        return Player.All<Field>().Single(field => field.Label.Value == label).Value;
    }
}
