namespace Fenggu.Game.Tests;

public sealed class ProposalWindowTests : HallTest
{
    public ProposalWindowTests()
    {
        YearsDirection.Set(Home, FangZhen.充实内政);
        // A stratagem that goes by another name than its work: 资助商队 is what the screens say.
        First.f_xiance = M_G_XianCe.Require("投资商队");
        Click("献策");
    }

    static M_S_XianCe First => XianCeManager.Open[0];

    XianCeJudge Judge => Player.Find<XianCeWuJiangSelectWindow>().Judge;

    Section Fittest => Player.All<Section>().Single(section => section.Heading.Value == "堪当此任");

    [Fact]
    public void A_card_says_what_a_proposal_costs_and_earns_and_who_could_do_it()
    {
        var template = First.f_xiance;
        Assert.True(Player.Sees(template.f_caozuo) && Player.Sees(First.f_desc) && Player.Sees(First.f_tian_wujiang!.FullName()));
        Assert.Equal(($"{Home.f_zijin}", $"-{template.f_cost}"), (Figure("城市资金"), Figure("资金")));
        Assert.Equal("成功 1050 · 大成功 1500", Figure("贡献"));
        Assert.Equal($"{template.CoinAbility().f_showname} · {template.ChanceAbility().f_showname}", Figure("能力"));
        Assert.Equal(string.Join("·", template.HelpfulSkills().Select(skill => skill.f_showname)), Figure("技能"));
        Assert.Equal(Marks.Strip(XianCeManager.GetObject(template)!.Prospect(First)), Figure("事成"));

        var fittest = XianCeWuJiangSelectWindow.ByFitness(First).Take(3).ToList();
        var alone = new XianCeJudge(First, fittest[..1]);
        var together = new XianCeJudge(First, fittest);
        Assert.Equal(
            string.Join(' ', fittest.Select(officer => officer.FullName())) + $" 把握：独任{alone.SuccessPercent}% 合力{together.SuccessPercent}%",
            WordsOf(Fittest).Replace("堪当此任 ", ""));
        Assert.Equal(fittest.Select(officer => officer.TouXiang()), Faces(Fittest));
        Assert.Equal(First.f_tian_wujiang!.FullName(), WordsOf(Player.All<CityRenShiSprite>().Last()));
        Assert.Contains($"{template.f_caozuo} {template.f_type} ", WordsOf(Player.Find<XianCeOption>()));
        Assert.Contains(Player.All<Picture>(), picture => picture.Path == PictureFolder.Coins.PathOf(template.f_attr1));
        Click(fittest[0].FullName());
        Assert.True(Lookup.IsOpen);
    }

    [Fact]
    public void The_proposals_are_turned_over_in_a_ring_or_picked_from_the_row()
    {
        void AssertShown(int place)
        {
            Click();
            Assert.True(Player.Sees($"{place + 1} / 10") && Player.Sees(XianCeManager.Open[place].f_desc));
            Assert.Equal([place], Player.All<XianCeDot>().Index().Where(dot => dot.Item.Skin == Skins.ChosenCard).Select(dot => dot.Index));
        }

        Assert.Equal(XianCeManager.Open.Select(proposal => proposal.f_tian_wujiang!.TouXiang()), Player.All<XianCeDot>().SelectMany(Faces));
        Assert.Equal(XianCeManager.Open.Select(proposal => proposal.f_xiance.f_caozuo), Player.All<XianCeDot>().Select(WordsOf));
        AssertShown(0);
        Player.Press(Key.Right);
        AssertShown(1);
        Player.Press(Key.Left);
        AssertShown(0);
        Click("上一条");
        AssertShown(9);
        Player.Click(Player.All<XianCeDot>().ElementAt(4));
        AssertShown(4);
    }

    [Fact]
    public void A_city_without_the_money_cannot_take_a_proposal_up()
    {
        Home.f_zijin = First.f_xiance.f_cost - 1;
        Click("采纳");
        Assert.True(WasTold("城市资金不足"));
        Home.f_zijin++;
        Click("采纳");
        Assert.True(Player.Sees(First.f_talk));
        Assert.Equal(First.f_tian_wujiang, Session.State<Conversation>().Speaker);
        Click("容后再议");
        Assert.Equal(10, XianCeManager.Open.Count);
    }

    [Fact]
    public void The_likeliest_officers_come_first_and_each_who_goes_saves_days_and_takes_a_token()
    {
        Click("采纳", "依计而行，选派人手");
        var odds = Rows.Select(row => int.Parse(Cell(row.NameLable.Value, "独任").TrimEnd('%'))).ToList();
        Assert.Equal(odds.OrderDescending(), odds);
        Assert.True(odds[0] > odds[^1] && Player.Sees("请选派一至三人"));
        var coin = First.f_xiance.CoinAbility().f_showname;
        var chance = First.f_xiance.ChanceAbility().f_showname;
        Assert.True(Player.Sees($"{coin}定筹码的枚数，{chance}定几率。"));
        Assert.Matches($"^{coin} .*· {chance} ", Figure("主官"));
        Assert.DoesNotMatch("size=[4-9]", Player.All<Field>().Last(field => field.Label.Value == "主官").Value);
        Assert.Equal(First.f_xiance.f_caozuo, Player.Find<XianCeWuJiangSelectWindow>().Title);
        Assert.Equal($"{Home.f_zijin}/{First.f_xiance.f_cost}", Figure("资金"));
        Assert.False(CanClick("确定"));

        foreach (var (count, days) in new[] { (1, 30), (2, 20), (3, 15) })
        {
            Player.Click(Rows.ElementAt(count - 1));
            Click();
            Assert.Equal(($"{days}天（今年剩余 360 天）", $"× {count}（现有8）"), (Figure("耗时"), Figure("政令")));
            foreach (var figure in new[] { $"{Judge.SuccessPercent}%", $"大成功 {Judge.Percent(5)}%", $"每枚得手 {Judge.onePercent}%" })
                Assert.Contains(figure, Player.Texts());
            Assert.Equal(Judge.coinsQty, Player.All<CoinRow>().Last().Children.Count);
            if (count == 1) Assert.Equal(odds[0], Judge.SuccessPercent);
        }
        Player.Click(Rows.First());
        Click();
        Assert.StartsWith("20天", Figure("耗时"));

        Click("取消");
        Assert.DoesNotContain(Home.GetWuJiangs(), officer => officer.f_isselected);
        Assert.Equal((10, 8, 0), (XianCeManager.Open.Count, Option.I.f_zhengling, Option.f_day));
    }

    [Fact]
    public void The_last_tokens_can_be_spent_but_no_more()
    {
        Option.I.f_zhengling = 1;
        Click("采纳", "依计而行，选派人手");
        foreach (var row in Rows.Take(2)) Player.Click(row);
        Click("确定");
        Assert.True(WasTold("政令不足") && WasTold("剩余政令：1"));
        Player.Click(Rows.First());
        Click("确定");
        Assert.Equal((0, 9, 30), (Option.I.f_zhengling, XianCeManager.Open.Count, Option.f_day));
    }

    [Fact]
    public void The_list_shows_who_knows_a_helpful_skill_and_who_is_tired()
    {
        foreach (var officer in Home.GetWuJiangs()) officer.f_work_times = 3;
        Click("采纳", "依计而行，选派人手");
        var template = First.f_xiance;
        foreach (var officer in XianCeWuJiangSelectWindow.ByFitness(First).Take(5))
        {
            var coins = template.CoinAbility();
            Assert.Equal($"{officer.GetNengLi().Get(coins.f_dbname).workValue}", Cell(officer.FullName(), coins.f_showname));
            foreach (var skill in template.HelpfulSkills())
                Assert.Equal(officer.HasSkill(skill) ? "○" : "×", Cell(officer.FullName(), skill.f_showname[..2]));
        }
    }

    [Fact]
    public void A_picture_and_a_poem_bring_three_tokens_which_the_page_shows_at_once()
    {
        Ads.ReturnInfo(Ads.Loaded);
        Click("返回", "献策", "增领");
        Player.Press(Key.Enter);
        Ads.ReturnInfo(Ads.Rewarded);
        Player.Advance(4);
        if (Player.All<Interlude>().Any()) Player.Find<Interlude>().Destroy();
        Ads.OnApplicationFocus(true);
        Click();
        Assert.True(WasTold("获得了3个政令"));
        Assert.Equal(11, Player.Find<XianCeWindow>().ActiveDescendants().OfType<Seal>().Count(seal => seal.Opacity == 1));
    }

    [Fact]
    public void He_is_warned_of_too_few_coins_and_told_when_fortune_leans_toward_him()
    {
        ZhuJue.I.f_guo = 1;
        foreach (var officer in Home.GetWuJiangs()) officer.f_r_neizheng = 0;
        XianCeManager.CreateXianCe(M_G_XianCe.Require("屯田"), ZhuJue.I);
        GameWindow.ShowXianCeWuJiangSelectWindow().init(XianCeManager.Open[^1]);
        Click();
        Player.Click(Rows.Last());
        Click();
        Assert.True(Player.Sees("不足三枚，必败无疑") && Player.Sees("时运相助 +12%"));

        foreach (var officer in Home.GetWuJiangs()) officer.f_r_neizheng = 30;
        Player.Find<XianCeWuJiangSelectWindow>().UpdateInfo();
        Click();
        Assert.Equal((3, false), (Judge.coinsQty, Player.Sees("必败无疑")));
    }

    [Fact]
    public void Sending_officers_takes_the_citys_money_and_tires_them()
    {
        var funds = Home.f_zijin;
        var cost = First.f_xiance.f_cost;
        var officer = XianCeWuJiangSelectWindow.ByFitness(First)[0];
        var judge = new XianCeJudge(First, [officer]);
        XianCeManager.StartXianCe(First, [officer], judge);
        Assert.Equal((funds - cost, 1, 7, 1), (Home.f_zijin, officer.f_work_times, Option.I.f_zhengling, Option.I.f_use_zhengling));
        Assert.Equal(judge.coinsQty, judge.result.Count);
    }

    [Fact]
    public void The_coins_fall_one_by_one_under_those_who_were_sent()
    {
        var officers = Home.GetWuJiangs().Where(officer => officer != First.f_tian_wujiang).Take(2).ToList();
        var judge = new XianCeJudge(First, officers) { coinsQty = 6 };
        judge.result.AddRange([true, false, true, true, true, true]);
        var isOver = false;
        GameWindow.ShowWindow(new XianCeResult(First, officers)).ShowResult(judge, () => isOver = true);
        var atWork = Player.Find<XianCeResult>().ActiveDescendants().OfType<CityRenShiSprite>();
        Assert.Equal(officers.Select(officer => officer.FullName()), atWork.Select(WordsOf));
        Assert.Equal(First.f_xiance.f_caozuo, Player.Find<XianCeResult>().Title);
        Assert.True(Player.Sees($"每枚得手 {judge.onePercent}%"));

        foreach (var tally in new[] { "得手 1 枚", "得手 1 枚", "得手 2 枚", "得手 3 枚 · 成功", "得手 4 枚 · 成功", "得手 5 枚 · 大成功" })
        {
            Player.Advance(XianCeResult.SecondsACoin);
            Assert.Contains(tally, Player.Texts());
        }
        Assert.Equal([false, true, false, false, false, false],
            Player.All<CoinRow>().Last().Children.Cast<Picture>().Select(coin => coin.Path == PictureFolder.Coins.PathOf("失败")));
        Click();
        Assert.True(isOver);
    }

    [Fact]
    public void After_the_last_proposal_his_new_rank_is_conferred_and_the_aide_says_that_all_are_dealt_with()
    {
        Option.f_junzhuexp += M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv).f_exp;
        foreach (var other in XianCeManager.Open[1..]) other.f_isfinish = true;
        Click("返回", "献策", "采纳", "依计而行，选派人手");
        Player.Click(Rows.First());
        Click("确定");
        Player.Press(Key.Escape);
        Click();
        Assert.Single(Player.All<JueWeiShengJiWindow>());
        Player.Press(Key.Escape);
        Click();
        Assert.True(Player.Sees("今年众人所献之策，都已办结了") && Player.Sees("均已办结"));
    }

    static IEnumerable<string?> Faces(Node node) => node.ActiveDescendants().OfType<PortraitFrame>().Select(face => face.Path);
}
