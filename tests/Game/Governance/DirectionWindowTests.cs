namespace Fenggu.Game.Tests;

public sealed class DirectionWindowTests : HallTest
{
    IEnumerable<FangZhenButton> Cards => Player.All<FangZhenButton>();

    [Fact]
    public void Each_direction_says_what_it_does_to_the_year_and_who_is_for_it()
    {
        Click("方针");
        Assert.True(Player.Sees("可得贡献 2000"));
        Assert.Equal(
            [
                "充实内政 钱粮、繁荣 +25% 城防、兵员 如常 岁末 休养生息",
                "充实军备 钱粮、繁荣 如常 城防、兵员 +25% 岁末 休养生息",
                "攻城略地 钱粮、繁荣 -25% 城防、兵员 -25% 岁末 出兵攻城",
                "无为而治 钱粮、繁荣 +10% 城防、兵员 +10% 岁末 休养生息",
            ],
            Cards.Select(card => $"{card.FangZhen} {WordsOf(card.ActiveDescendants().OfType<Well>().Single())}"));
        var effects = Cards.SelectMany(card => card.ActiveDescendants().OfType<Text>()).Where(text => text.PlainText.EndsWith('%'));
        foreach (var effect in effects)
            Assert.Equal(effect.PlainText[0] == '+' ? Theme.Jade : Theme.Vermilion, effect.Color);

        Assert.Equal(4, Cards.Select(SignOf).Distinct().Count());

        var backers = Cards.ToDictionary(card => card.FangZhen, card => YearsDirection.Offer(Home, card.FangZhen)!.f_zanchengzhe);
        var officers = Home.GetWuJiangs().Where(person => !person.IsPlayer());
        Assert.Equivalent(officers, backers.Values.SelectMany(persons => persons), strict: true);
        foreach (var card in Cards)
        {
            Assert.Contains($"{backers[card.FangZhen].Count}人赞成", WordsOf(card));
            Assert.Equal(backers[card.FangZhen].Select(backer => backer.TouXiang()),
                card.ActiveDescendants().OfType<PortraitFrame>().Select(face => face.Path));
        }

        // An attack would ask for its target first.
        backers.Remove(FangZhen.攻城略地);
        var favourite = backers.MaxBy(direction => direction.Value.Count).Key;
        Click($"{favourite}");
        Assert.True(Player.Sees(string.Join(" · ", backers[favourite].Select(backer => backer.FullName()))));
    }

    [Theory]
    [InlineData("充实内政", "提升城市繁荣度")]
    [InlineData("充实军备", "增加城市耐久度、兵力")]
    [InlineData("无为而治", "均衡发展")]
    public void A_direction_is_explained_and_then_reported_as_set(string direction, string explanation)
    {
        Click("方针", direction);
        Assert.True(Player.Sees(explanation));
        Click("确定");
        Assert.True(Player.Sees($"今年{Home.ShowName()}的方针已定为「{direction}」。"));
        Assert.Contains(Life.NewestFirst(), line => Marks.Strip(line.f_desc).EndsWith($"将{Home.ShowName()}发展方针制定为{direction}。"));
        GameDialogue.StopConversation();

        Click("方针");
        Assert.True(Player.Sees("方针已定为"), "he hears it again instead of choosing anew");
    }

    [Fact]
    public void A_noble_rank_that_a_direction_earns_is_conferred_after_the_report()
    {
        Option.I.f_junzhu_exp = M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv).f_exp - 1;
        Click("方针", "充实内政", "确定");
        Assert.False(GameWindow.isShowing());
        while (GameDialogue._info != null && CanClick("继续")) Click("继续");
        Assert.Single(Player.All<JueWeiShengJiWindow>());
    }

    [Fact]
    public void Without_a_city_to_attack_the_attack_is_pale_and_says_why()
    {
        foreach (var target in Domain.Targets(Home)) target.f_status = CityStatus.战时;
        Click("方针");
        Assert.All(Cards, card => Assert.Equal(card.FangZhen != FangZhen.攻城略地, card.Opacity == 1));
        Assert.All(Cards, card => Assert.Equal(card.Opacity == 1, card.ActiveDescendants().OfType<GameButton>().Single().Enabled));
        var closed = Cards.Single(card => card.Opacity < 1);
        Assert.Contains("四邻无城可攻", WordsOf(closed));
        Player.Click(closed);
        Assert.True(WasTold($"{Home.ShowName()}当前周边没有可以攻打的城市"));
        Assert.False(GameWindow.isShowing());
    }

    [Fact]
    public void A_target_is_picked_on_the_map_weighed_and_changed_for_another()
    {
        var targets = Domain.Targets(Home);
        var first = targets[0];
        var second = targets[1];
        Click("方针", "攻城略地");
        var withArrows = Markers(marker => marker.ActiveDescendants().OfType<Picture>().Any());
        Assert.Equivalent(targets.Select(city => city.f_name), withArrows, strict: true);
        var parties = targets.Concat(Domain.Cities()).Select(city => city.f_name);
        Assert.Equivalent(parties, Markers(marker => marker.Opacity == 1), strict: true);
        Assert.False(CanClick("确定"));

        Click(first.ShowName());
        Assert.Equivalent(new[] { Home.f_name, first.f_name }, Markers(marker => marker.IsChosen), strict: true);
        Assert.Equal(($"{Home.Soldiers()}", $"{first.Soldiers()}"), Weighed("兵力"));
        Assert.Equal(($"{Home.GetWuJiangs().Count}", $"{first.GetWuJiangs().Count}"), Weighed("武将"));
        Assert.Equal(($"{Sieges.MoraleOnArrival(Home, first)}", $"{first.f_shiqi}"), Weighed("士气"));
        Assert.Equal(("—", $"{first.f_naijiu}"), Weighed("耐久"));
        Assert.Equal([Home.GetTaiShou()!.TouXiang(), first.GetTaiShou()?.TouXiang()],
            Player.Find<SiegeScales>().ActiveDescendants().OfType<PortraitFrame>().Select(face => face.Path));
        var map = Player.Find<SuoLueMap>();
        Assert.Contains(Player.All<Polyline>(), march =>
            march.Points.SequenceEqual([map.PlaceOf(Home.f_city.Centre()), map.PlaceOf(first.f_city.Centre())]));
        Assert.Equal(($"{InField(Home)}", $"{InField(first)}"), Weighed("可出战"));
        var friendliness = Relations.Friendliness(Home.f_shili, first.f_shili)!.Value;
        Assert.True(Player.Sees($"属{first.GetShiLi()!.ShowName()}，与我方关系{ShiLiWaiJIaoOption.GetGuanXiText(friendliness)}"));

        Click("确定");
        Assert.True(Player.Sees($"【{first.ShowName()}攻略战】"));
        Click("更换目标", second.ShowName(), "确定");
        Assert.True(Player.Sees($"【{second.ShowName()}攻略战】"));
        Assert.Equal(($"{Home.Soldiers()}", $"{second.Soldiers()}"), Weighed("兵力"));
        Click("确定");
        Assert.Equal(second, Assert.Single(M_S_Battle.All).f_defence_city);
        Assert.True(Player.Sees($"攻略目标是{second.ShowName()}"));
        Assert.Contains(Life.NewestFirst(), line => Marks.Strip(line.f_desc).EndsWith($"制定为攻城略地，目标是{second.ShowName()}。"));
    }

    [Fact]
    public void The_better_figure_of_a_siege_is_green_on_his_side_and_red_on_the_other()
    {
        var weak = Domain.Targets(Home)[0];
        var strong = Domain.Targets(Home)[1];
        Home.f_shiqi = 90;
        weak.f_shiqi = 1;
        strong.f_shiqi = 100;
        Click("方针", "攻城略地");
        Assert.Equal(("90", "—"), Weighed("士气"));
        Click(weak.ShowName());
        Assert.Equal((Theme.Jade, Theme.Ink), Colours("士气"));
        Click(strong.ShowName());
        Assert.Equal((Theme.Ink, Theme.Vermilion), Colours("士气"));
    }

    [Fact]
    public void A_target_picked_before_is_remembered_unless_another_city_has_marched_on_it()
    {
        var target = Domain.Targets(Home)[0];
        Click("方针", "攻城略地", target.ShowName(), "取消");
        Assert.False(GameWindow.isShowing());
        Click("攻城略地", target.ShowName(), "确定", "取消", "攻城略地");
        Assert.True(Player.Sees($"【{target.ShowName()}攻略战】"));
        Click("取消");
        Sieges.Declare(Other, target);
        Click("攻城略地");
        Assert.Single(Player.All<GongDaMuBiaoWindow>());
    }

    [Fact]
    public void The_city_that_he_marches_on_already_can_be_chosen_again()
    {
        var targets = Domain.Targets(Home);
        Sieges.Declare(Home, targets[0]);
        Click("方针", "攻城略地", targets[1].ShowName(), "确定", "更换目标", targets[0].ShowName(), "确定");
        Assert.True(Player.Sees($"【{targets[0].ShowName()}攻略战】"));
    }

    [Fact]
    public void A_city_under_attack_sees_its_foe_weighed_against_itself()
    {
        var foe = Domain.Targets(Home)[0];
        Sieges.Declare(foe, Home);
        Click("方针");
        Assert.Contains("岁末 据城迎敌", WordsOf(Assert.Single(Cards)));
        Assert.Contains(Player.All<Seal>(), seal => WordsOf(seal) == "守");
        Assert.Equal(($"{Home.Soldiers()}", $"{foe.Soldiers()}"), Weighed("兵力"));
        Assert.Equal(($"{Home.f_shiqi}", $"{Sieges.MoraleOnArrival(foe, Home)}"), Weighed("士气"));
        Assert.Equal(($"{Home.f_naijiu}", "—"), Weighed("耐久"));
        Click("领土守备");
        Assert.True(Player.Sees($"【{Home.ShowName()}守卫战】"));
    }

    [Fact]
    public void Another_city_is_sent_to_war_only_when_asked_for_and_the_table_shows_it_marching()
    {
        var target = Domain.Targets(Other)[0];
        foreach (var rival in Domain.Targets(Other)[1..]) rival.f_status = CityStatus.战时;
        Click("城市");
        Assert.True(Player.Sees("今岁四境无战事"));
        Click("出征");
        Assert.True(Player.Sees("请选择要出兵的城市？"));
        var others = ZhuJue.ShiLi!.GetCities().Where(city => city != Home);
        Assert.Equivalent(others.Select(city => city.ShowName()), RowNames, strict: true);
        Click(Other.ShowName(), target.ShowName());
        Assert.Equal(($"{Other.Soldiers()}", $"{target.Soldiers()}"), Weighed("兵力"));
        Click("确定");
        Assert.True(Player.Sees($"确定要从{Other.ShowName()}出兵攻打{target.ShowName()}吗？"));
        Click("取消");
        Assert.Empty(M_S_Battle.All);

        Click(Other.ShowName(), target.ShowName(), "确定", "确定");
        Assert.Equal(("攻城略地", target.ShowName(), "战时"),
            (Cell(Other.ShowName(), "方针"), Cell(Other.ShowName(), "目标"), Cell(Other.ShowName(), "状态")));
        var last = Domain.Cities().Elsewhere()[1];
        Click(last.ShowName());
        Assert.True(WasTold($"{last.ShowName()}当前周边没有可以攻打的城市"));

        Player.Press(Key.Escape);
        Click();
        Assert.True(Player.Sees($"岁末战事：{Other.ShowName()}进攻{target.ShowName()}"));
    }

    static int InField(M_S_City city) => GameAutoBattle.FieldStrength(city.GetWuJiangs(), city.Soldiers(), city == Home);

    IEnumerable<string> Markers(Func<GongDaCityButton, bool> which) =>
        Player.All<GongDaCityButton>().Where(which).Select(marker => marker.CityName);

    /// <summary>The player's figure, and the other side's.</summary>
    (string Ours, string Theirs) Weighed(string figure)
    {
        var (ours, theirs) = Sides(figure);
        return (ours.PlainText, theirs.PlainText);
    }

    (Color Ours, Color Theirs) Colours(string figure)
    {
        var (ours, theirs) = Sides(figure);
        return (ours.Color, theirs.Color);
    }

    (Text Ours, Text Theirs) Sides(string figure)
    {
        var line = Player.All<HBox>().Last(line => line.Children is [Text, Text label, Text] && label.Value == figure);
        return ((Text)line.Children[0], (Text)line.Children[2]);
    }
}
