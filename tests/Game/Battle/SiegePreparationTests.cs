namespace Fenggu.Game.Tests;

/// <summary>The windows before a siege: both sides at a glance, and the armies that a governing player raises.</summary>
public class SiegePreparationTests : SiegeTest
{
    static string Words(Node node) =>
        string.Join(' ', node.ActiveDescendants().Prepend(node).OfType<Text>().Select(text => text.PlainText));

    static IEnumerable<string?> Portraits(Node node) => node.ActiveDescendants().OfType<PortraitFrame>().Select(frame => frame.Path);

    /// <summary>What stands behind a label.</summary>
    string Figure(string label) => Words(User.All<Field>().Single(field => field.Label.Value == label).Content);

    string Section(string heading) => Words(User.All<Section>().Single(section => section.Heading.Value == heading));

    string Buttons() => string.Join(' ', User.Clickables().Where(offer => offer.Node is GameButton).Select(offer => offer.Caption));

    IEnumerable<MissionWujiangSelectOption> Generals() => User.All<MissionWujiangSelectOption>();

    void Mark(string general) => User.Click(Generals().Single(row => row.NameLable.Value == general));

    /// <summary>An army of the player's alone, whose card is open.</summary>
    BuShuJunDui RaiseOwn(M_S_Battle siege)
    {
        var roster = Roster(siege, int.MaxValue);
        GameWindow.ShowJunDuiBuShuWindow().Init(roster);
        Click("新编一军");
        Mark(ZhuJue.I.FullName());
        Click("确定");
        User.Click(User.All<JunDuiBuQuOption>().Last());
        Click("← 尽数编入", "确定", "确定");
        return roster._JunDuis.Single();
    }

    [Fact]
    public void The_commands_page_counts_who_marches_who_stays_and_whom_they_will_meet()
    {
        var siege = BattleSamples.Siege(Standing.Ruler);
        var roster = Roster(siege, int.MaxValue);
        var soldiers = Home.Soldiers();
        var generals = Home.GetWuJiangs().Count;
        void CountsAgree()
        {
            Assert.Equal($"{roster._JunDuis.Sum(army => army.TotalBingLi)}", Figure("出战兵力"));
            Assert.Equal($"{soldiers - roster._JunDuis.Sum(army => army.CityBingLi)}", Figure("城中余兵"));
            Assert.Equal($"{generals - roster._JunDuis.Sum(army => army.wuJiangs.Count)}", Figure("待命武将"));
        }
        GameWindow.ShowJunDuiBuShuWindow().Init(roster);
        CountsAgree();
        Assert.Equal($"{siege.f_defen_shibing} {siege.f_defen_shiqi}", $"{Figure("敌城兵力")} {Figure("敌城士气")}");
        Assert.Equal($"{roster.FoeInField}", Figure("敌军出战"));
        Assert.Equal("自动编制 返回", Buttons());
        Assert.True(User.Sees("可逐军编制"));
        Click("自动编制");
        CountsAgree();
        Assert.Equal("出战 自动编制 返回", Buttons());
        Assert.True(User.Sees("点开一军，可换将、调兵、改阵"));
        User.Click(User.All<JunDuiBuShuOption>().First());
        Click("解散");
        Assert.Equal(4, roster._JunDuis.Count);
        CountsAgree();
    }

    [Fact]
    public void Each_of_the_five_armies_has_a_card_that_tells_its_generals_men_and_spirits()
    {
        var roster = Roster(BattleSamples.Siege(Standing.Ruler), int.MaxValue);
        GameWindow.ShowJunDuiBuShuWindow().Init(roster);
        Assert.True(User.Sees("新编一军"));
        Click("自动编制");
        Assert.False(User.Sees("新编一军"));
        Assert.Equal(roster._JunDuis.Select(army => army.wuJiangs[0].TouXiang()), Portraits(User.Find<JunDuiBuShuTab_JunDui>()));
        var cards = User.All<JunDuiBuShuOption>().Select(Words).ToList();
        Assert.Equal(5, cards.Count);
        foreach (var (army, card) in roster._JunDuis.Zip(cards))
        {
            Assert.True(army.wuJiangs.Know(army.zhenXing) || army.zhenXing == ZhenXing.方阵);
            Assert.StartsWith($"{army.wuJiangs[0].FullName()} 军 {M_G_ZhenXing.Of(army.zhenXing).Described()} 士兵 {army.TotalBingLi}", card);
            Assert.Contains($"士气 {army.ShiQi}", card);
            Assert.All(army.wuJiangs.Skip(1), deputy => Assert.Contains(deputy.FullName(), card));
        }
    }

    [Fact]
    public void Up_to_three_generals_lead_an_army_and_the_highest_commands()
    {
        string[] Marked() => [.. Generals().Where(row => row.IsMarked).Select(row => row.NameLable.Value)];
        var army = RaiseOwn(BattleSamples.Siege(Standing.Ruler));
        var own = ZhuJue.I.FullName();
        Click("更换武将");
        Assert.Equal([own], Marked());
        Mark(own);
        Assert.Equal("返回", Buttons());
        var others = Generals().Select(row => row.NameLable.Value).Where(name => name != own).Take(3).ToList();
        Mark(others[0]);
        Mark(others[1]);
        Mark(own);
        Mark(others[2]);
        Assert.Equal([own, .. others.Take(2)], Marked());
        Assert.Contains(GameResult.Lines, line => line.Text == "人数已满");
        Click("确定");
        // The soldiers that he led before are free again.
        var idle = User.All<JunDuiBuQuOption>().Select(Words).Where(unit => unit.Contains("城 "));
        Assert.Equal(Home.Soldiers(), idle.Sum(unit => int.Parse(unit.Split(' ')[^1])));
        Click("确定", "确定");
        Assert.DoesNotContain(Home.GetWuJiangs(), general => general.f_isselected);
        Assert.Equal([own, .. others.Take(2)], army.wuJiangs.Select(general => general.FullName()));
    }

    [Fact]
    public void City_soldiers_move_into_an_army_and_back_but_a_generals_own_men_stay()
    {
        var siege = BattleSamples.Siege(Standing.Ruler);
        M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.All[0], 150);
        var army = RaiseOwn(siege);
        var privates = ZhuJue.I.GetBuQus().GetTotalBingLi();
        Assert.True(User.Sees("步兵 × 150 · 私"));
        void Choose(string whose) => User.Click(User.All<JunDuiBuQuOption>().First(unit => Words(unit).Contains(whose)));
        Click("调配部曲");
        var units = User.All<JunDuiBuQuOption>().Count();
        Assert.Equal((privates.ToString(), $"{army.TotalBingLi}"), (Figure("私人部曲"), Figure("总兵力")));
        Assert.True(User.Sees($"{army.CityBingLi} / {army.zhihui}"));
        Assert.Equal("确定 返回", Buttons());
        Choose("私 ");
        Assert.Equal("确定 返回", Buttons());
        Choose("城 ");
        Assert.Equal("退回 → 尽数退回 → 确定 返回", Buttons());
        Click("尽数退回 →");
        Assert.Equal($"{privates}", Figure("总兵力"));
        Assert.Equal("确定 返回", Buttons());
        Choose("城 ");
        Assert.Equal("← 尽数编入 ← 编入 确定 返回", Buttons());
        Click("← 编入");
        Assert.True(User.Sees("我军至多带得"));
        User.Find<AmountWindow>().Amount.Value = 300;
        Click("确定");
        Assert.Equal(($"{privates}", $"{privates + 300}"), (Figure("私人部曲"), Figure("总兵力")));
        Choose("城 300");
        Click("退回 →");
        Assert.Equal(300, User.Find<AmountWindow>().Amount.Value);
        Click("取消");
        // The unit that was taken whole now stands on both sides.
        Assert.Equal(units + 1, User.All<JunDuiBuQuOption>().Count());
    }

    [Fact]
    public void An_army_needs_a_soldier_before_it_can_be_confirmed()
    {
        Organise(BattleSamples.Siege(Standing.Ruler));
        foreach (var unit in ZhuJue.I.GetBuQus()) unit.Delete();
        Click("新编一军");
        Mark(ZhuJue.I.FullName());
        Click("确定");
        Assert.Equal("返回", Buttons());
        User.Click(User.All<JunDuiBuQuOption>().First());
        Click("← 尽数编入");
        Assert.Equal("确定 返回", Buttons());
    }

    [Fact]
    public void The_way_back_leads_one_step_back()
    {
        Organise(BattleSamples.Siege(Standing.Ruler));
        Click("新编一军", "返回");
        Assert.True(User.Sees("新编一军"));
        Click("自动编制");
        foreach (var change in (string[])["更换武将", "调配部曲", "更换阵形"])
        {
            User.Click(User.All<JunDuiBuShuOption>().First());
            Click(change, "返回");
            Assert.Equal("更换武将 更换阵形 调配部曲 确定 解散 返回", Buttons());
            User.Press(Key.Escape);
        }
        Assert.Equal(5, User.All<JunDuiBuShuOption>().Count());
        Click("返回");
        Assert.Null(GameWindow.Top);
    }

    [Fact]
    public void The_formations_open_on_the_one_in_use()
    {
        var siege = BattleSamples.Siege(Standing.Ruler);
        ZhuJue.NengLi!.f_jixingzhen = true;
        var army = RaiseOwn(siege);
        Click("更换阵形", "箕形阵", "确定", "更换阵形");
        Assert.Equal("箕形阵", User.All<Card>().Single(card => card.IsOn).AccessibleName);
        Click("确定");
        Assert.Equal(ZhenXing.箕形阵, army.zhenXing);
    }

    [Fact]
    public void A_units_card_tells_its_kind_what_it_does_best_whose_it_is_and_how_many_there_are()
    {
        string Card(string kind, bool isPrivate) => Words(new JunDuiBuQuOption(new(isPrivate
            ? M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.Require(kind), 700)
            : M_S_BuQu.Create(Home, M_G_BingZhong.Require(kind), 700)), () => { }));
        BattleSamples.Siege(Standing.Governor);
        Assert.Equal("步兵 攻10 守12 城 700", Card("步兵", isPrivate: false));
        Assert.Equal("弓兵 射13 守8 私 700", Card("弓兵", isPrivate: true));
    }

    [Fact]
    public void Without_a_general_left_no_army_can_be_raised()
    {
        var roster = Roster(BattleSamples.Siege(Standing.Ruler), 0);
        GameWindow.ShowJunDuiBuShuWindow().Init(roster);
        Click("新编一军");
        Assert.Contains(GameResult.Lines, line => line.Text == "没有可以随军的武将");
    }

    [Fact]
    public void The_best_five_generals_lead_and_the_others_second_them()
    {
        var siege = BattleSamples.Siege(Standing.Ruler);
        var generals = Home.GetWuJiangs().Where(general => !general.IsPlayer()).Take(7).ToList();
        foreach (var (i, general) in generals.Index())
        {
            general.f_guanjie = GuanJie.五品;
            general.f_r_junshi = 30 + 10 * i;
        }
        ArmyRoster roster = new(siege, Home, generals);
        roster.AutoCreateJunDuis();
        Assert.Equal(generals[2..].ToHashSet(), roster._JunDuis.Select(army => army.wuJiangs[0]).ToHashSet());
        Assert.Equal([generals[6], generals[1], generals[0]], roster._JunDuis.Single(army => army.wuJiangs.Count == 3).wuJiangs);
    }

    [Fact]
    public void A_card_says_while_its_army_could_take_more_of_the_idle_soldiers()
    {
        var siege = BattleSamples.Siege(Standing.Ruler);
        M_S_BuQu.Create(Home, M_G_BingZhong.All[^1], 90_000);
        M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.All[0], 150);
        RaiseOwn(siege);
        Click("确定");
        Assert.False(User.Sees("未满"));
        User.Click(User.All<JunDuiBuShuOption>().First());
        Click("调配部曲");
        User.Click(User.All<JunDuiBuQuOption>().First(unit => Words(unit).Contains("城 ")));
        Click("尽数退回 →", "确定", "确定");
        Assert.True(User.Sees("未满"));
        foreach (var unit in Home.GetBuQus()) unit.Delete();
        User.Click(User.All<JunDuiBuShuOption>().First());
        Click("确定");
        Assert.False(User.Sees("未满"));
    }

    [Fact]
    public void An_officer_sees_both_sides_and_may_change_only_his_own_armys_formation()
    {
        var field = GameAutoBattle.CreateZhanChang(BattleSamples.Siege(Standing.Officer));
        foreach (var (side, main) in new[] { (true, 1), (false, 2) })
            foreach (var (i, army) in field.Side(side).Index()) army.f_iszhujiang = i == main;
        var first = field.Side(isAttacker: true)[0];
        first.f_wujiang2 = M_S_WuJiang.Require("关羽");
        first.f_wujiang3 = null;
        GameWindow.ShowZhanDouBuShuWindow().init(field);
        static string Line(M_S_Army army)
        {
            var deputies = string.Join(' ', army.Generals().Skip(1).Select(general => general.FullName()));
            return $"{army.f_wujiang1!.FullName()} 军　{M_G_ZhenXing.Of(army.f_zhenxing).Described()} 士兵 {army.f_binngli}　士气 {army.f_shiqi}"
                + $"{(deputies == "" ? "" : $"　副将 {deputies}")} {army.f_armytype}";
        }
        foreach (var (heading, isAttacker) in new[] { ("攻城部队", true), ("守城部队", false) })
        {
            var armies = field.Side(isAttacker);
            var side = Section(heading);
            Assert.Contains($"{armies.Single(army => army.f_iszhujiang).f_wujiang1!.FullName()}军", side);
            Assert.Contains($"势力 {armies[0].f_shili!.ShowName()} 据点 {armies[0].f_suoshu!.ShowName()}", side);
            Assert.Contains($"兵力 {armies.Sum(army => army.f_binngli)} 士气 {armies[0].f_shiqi}", side);
            Assert.Equal(!isAttacker, side.Contains("耐久"));
            Assert.All(armies, army => Assert.Contains(Line(army), side));
        }
        ZhuJue.NengLi!.f_jixingzhen = true;
        var own = field.Armies(ArmyType.自军).Single();
        void Open(M_S_Army army) =>
            User.Click(User.All<ZhanDouBuDuiOption>().Single(row => Words(row).StartsWith(army.f_wujiang1!.FullName())));
        Open(own);
        Assert.Equal("更换阵形 返回", Buttons());
        Click("更换阵形", "箕形阵", "确定");
        Assert.True(User.Sees("箕形阵【林地型】"));
        Assert.Equal(ZhenXing.箕形阵, own.f_zhenxing);
        Click("返回");
        Open(field.Armies(ArmyType.友军)[0]);
        Assert.Equal("返回", Buttons());
    }

    [Fact]
    public void The_siege_that_awaits_the_year_end_is_shown_with_both_cities()
    {
        var siege = BattleSamples.Siege(Standing.Officer);
        void Show() => GameWindow.ShowZhanDouInfoWindow();
        static string Owner(M_S_City city) =>
            $"{city.GetTaiShou()!.FullName()}军 势力 {city.GetShiLi()!.ShowName()} 据点 {city.ShowName()}";
        siege.f_attack_shiqi = 70;
        Show();
        Assert.EndsWith($"{Owner(siege.f_attack_city!)} 兵力 {siege.f_attack_shibing} 士气 70", Section("攻城部队"));
        Assert.EndsWith(
            $"{Owner(siege.f_defence_city!)} 兵力 {siege.f_defen_shibing} 士气 {siege.f_defen_shiqi} 耐久 {siege.f_defen_naijiu}",
            Section("守城部队"));
        Assert.Equal($"{siege.f_defence_city!.ShowName()}攻略战", User.Find<ZhanDouInfoWindow>().Title);
        Assert.True(User.Sees("两军将于岁末交锋"));
        User.Press(Key.Escape);
        siege.f_defence_city!.f_taishou = "";
        Show();
        Assert.Contains($"{siege.f_defence_city.ShowName()}守军 势力 —", Section("守城部队"));
        User.Press(Key.Escape);
        siege.f_islishi = true;
        siege.f_showname = "官渡之战";
        siege.f_attack_wujiang = [M_S_WuJiang.Require("颜良")];
        siege.f_defen_wujiang = [M_S_WuJiang.Require("关羽")];
        Show();
        Assert.True(User.Sees("官渡之战") && User.Sees("基于史实"));
        Assert.Contains("颜良军", Section("攻城部队"));
        Assert.Contains("关羽军", Section("守城部队"));
        User.Press(Key.Escape);
        siege.Delete();
        Show();
        Assert.True(User.Sees("今年并无战事"));
    }

    [Theory]
    [InlineData(true, "对决", "武艺", "招架")]
    [InlineData(false, "论战", "文才", "经史")]
    public void The_champion_is_chosen_from_the_best_first_against_a_foe_who_is_named(
        bool isDuel, string deed, string ability, string column)
    {
        BattleSamples.Siege(Standing.Ruler);
        var foe = M_S_WuJiang.Require("吕布");
        int Rating(M_S_WuJiang general) => isDuel ? general.f_r_wuyi : general.f_r_wencai;
        var best = Home.GetWuJiangs().MaxBy(Rating)!;
        M_S_WuJiang? champion = null;
        var chooser = GameWindow.ShowZhiShiWuJiangSelectWindow();
        chooser.ShowOpponent(foe, isDuel);
        chooser.init(Home.GetWuJiangs(), isDuel, chosen => champion = chosen);
        User.Settle();
        Assert.True(User.Sees($"选择武将与敌方进行{deed}") && User.Sees($"吕布（{ability} ") && User.Sees(column));
        User.Click(Generals().First());
        Click("确定");
        Assert.Equal(best, champion);
        GameWindow.ShowZhiShiWuJiangSelectWindow().init([], isDuel, chosen => champion = chosen);
        User.Settle();
        Assert.Equal([ZhuJue.I.FullName()], Generals().Select(row => row.NameLable.Value));
    }
}
