namespace Fenggu.Game.Tests;

public sealed class SupplyWindowTests : HallTest
{
    const int Funds = 0, Grain = 1;

    [Fact]
    public void What_one_city_gives_waits_until_another_has_taken_it()
    {
        var here = Home.ShowName();
        var there = Other.ShowName();
        var funds = Home.f_zijin;
        var grain = Home.f_liangcao;
        var theirFunds = Other.f_zijin;
        var theirGrain = Other.f_liangcao;
        Click("城市", "物资");
        Assert.True(Player.Sees("要怎样分配你治下的物资呢？"));

        Move(Funds, "全部调出");
        Assert.Equal(($"{funds} → 0", $"{funds}", $"{grain}", "0"), (Figure("资金"), Waiting(Funds), Figure("粮草"), Waiting(Grain)));
        Assert.Equal(("→ 0", $"→ {grain}"), Planned(here));
        Assert.Equal([0, 1], Player.All<Slider>().Select(slider => slider.Value));
        foreach (var share in new[] { 0.25f, 0.5f }) Player.All<Slider>().Last().Value = share;
        Assert.Equal($"→ {grain / 2}", Planned(here).Grain);
        Move(Grain, "全部调出");
        Assert.Equal(("→ 0", "→ 0"), Planned(here));
        Assert.False(CanClick("确定"));

        Click(there);
        Assert.Equal(there, Player.All<Section>().Last().Heading.Value);
        Assert.Equal([there], Rows.Where(row => row.IsMarked).Select(row => row.NameLable.Value));
        Move(Funds, "全部调入");
        Assert.False(CanClick("确定"));
        Move(Grain, "全部调入");
        Assert.Equal(($"→ {theirFunds + funds}", $"→ {theirGrain + grain}"), Planned(there));
        Assert.Equal(("0", "0"), (Waiting(Funds), Waiting(Grain)));
        Assert.NotEqual(Plans(here)[Funds].Color, Plans(there)[Funds].Color);
        Assert.True(Plans(here)[Funds].Color.R > Plans(here)[Funds].Color.G && Plans(there)[Funds].Color.G > Plans(there)[Funds].Color.R);
        Player.Click(Player.All<MultipleScrollTitle>().First(title => Driver.CaptionOf(title) == "调动后"));
        Click();
        Assert.Equal((there, here), (RowNames[0], RowNames[^1]));

        Click("确定");
        Assert.False(GameWindow.isShowing());
        Assert.Equal((0, 0, theirFunds + funds, theirGrain + grain), (Home.f_zijin, Home.f_liangcao, Other.f_zijin, Other.f_liangcao));
        Assert.Contains("等城市的物资进行了重新分配", GameResult.Lines[^1].Text);
    }

    [Fact]
    public void Only_a_city_that_gave_or_took_is_named()
    {
        var cities = Domain.Cities().ConvertAll(city => city.ShowName());
        Click("城市", "物资", cities[0]);
        Move(Funds, "全部调出");
        Click(cities[1]);
        Move(Funds, "全部调入");
        Click("确定");
        Assert.True(WasTold($"将{cities[1]}等城市的物资进行了重新分配"));
    }

    [Fact]
    public void Relief_offers_the_levels_that_he_can_pay_for_and_says_what_it_took()
    {
        Home.f_guanxi = 33;
        ZhuJue.f_gold = 5000;
        GameWindow.ShowZhenJiZaiMinWindow().init(Home);
        Click();
        Assert.Equal((Home.ShowName(), "5000", "—"), (Figure("城市"), Figure("资金"), Figure("花费")));
        Assert.Equal("陌生", Figure("眼下"));
        Assert.Equal((true, true, false, false), (CanClick("至友好"), CanClick("至爱戴"), CanClick("至尊崇"), CanClick("确定")));

        Click("至爱戴");
        Assert.Equal(("-3400", "爱戴"), (Figure("花费"), Figure("赈济后")));
        Assert.Equal("67", Player.All<StatBar>().Last().Figure.Value);
        Assert.NotEqual(Figure("眼下"), Figure("赈济后"));
        Click("确定");
        Assert.Equal((67, 1600), (Home.f_guanxi, ZhuJue.f_gold));
        Assert.False(GameWindow.isShowing());
        Assert.True(WasTold($"你在{Home.ShowName()}的影响力提升了") && WasTold("失去了3400资金"));

        GameWindow.ShowZhenJiZaiMinWindow().init(Home);
        Click();
        Assert.Equal((false, false), (CanClick("至友好"), CanClick("至爱戴")));
        Click("取消");
        Assert.Equal((67, 1600), (Home.f_guanxi, ZhuJue.f_gold));

        ZhuJue.f_gold = 3300;
        GameWindow.ShowZhenJiZaiMinWindow().init(Home);
        Click("至尊崇", "确定");
        Assert.Equal((100, 0), (Home.f_guanxi, ZhuJue.f_gold));
    }

    [Fact]
    public void The_farmer_thanks_him_for_relief_but_small_change_wins_nobody()
    {
        var farmer = M_S_WuJiang.FindEntity(person => person.f_zhiye == "农夫" && person.f_suozai == Home.f_name)!;
        ZhuJue.f_gold = 50;
        GameDialogue.StartConversation(new D_NongFu(farmer));
        while (GameDialogue.Running!.Choices.Count == 0) GameDialogue.Advance();
        Click("赈济灾民", "最大", "确定");
        Assert.True(WasTold("失去了50资金"));
        Assert.False(WasTold($"你在{Home.ShowName()}的影响力提升了"));
        Assert.True(Player.Sees("有粮了，有粮了！"));
    }

    void Move(int goods, string way)
    {
        Player.Click(Player.All<GameButton>().Where(button => button.Caption == way).ElementAt(goods));
        Click();
    }

    string Waiting(int goods) =>
        WordsOf(Player.All<Field>().Where(field => field.Label.Value == "待分配").ElementAt(goods).Content);

    /// <summary>The two columns of the table that say what a city will have.</summary>
    List<Text> Plans(string city) =>
        [.. Rows.Single(row => row.NameLable.Value == city).Cells.Where(cell => cell.PlainText.StartsWith('→'))];

    (string Funds, string Grain) Planned(string city) => (Plans(city)[Funds].PlainText, Plans(city)[Grain].PlainText);
}
