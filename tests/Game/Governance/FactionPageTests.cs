namespace Fenggu.Game.Tests;

public sealed class FactionPageTests : HallTest
{
    static M_S_ShiLi Rival => M_S_ShiLi.Require("曹操");

    [Fact]
    public void A_factions_page_sums_its_means_up()
    {
        var cities = Rival.GetCities();
        cities[0].f_maxbingli += 5000;
        GamePage.ShowShiLiInfo(Rival);
        Click();
        var ruler = Rival.GetJunZhu()!;
        Assert.Equal((ruler.FullName(), "—", ruler.GetSuoShuCity()!.ShowName()), (Figure("君主"), Figure("国号"), Figure("治所")));
        Assert.Equal((cities.Count, Rival.Officers().Count), (Number("城市"), Number("武将")));
        Assert.Equal((cities.Sum(city => city.f_zijin), cities.Sum(city => city.ZiJinIn())), (Number("资金"), Number("资金岁入")));
        Assert.Equal((cities.Sum(city => city.f_liangcao), cities.Sum(city => city.LiangCaoIn())), (Number("粮食"), Number("粮食岁入")));
        Assert.Equal((cities.Sum(city => city.Soldiers()), cities.Sum(city => city.f_maxbingli)), (Number("兵力"), Number("最大兵力")));
        Assert.True(Player.Sees($"{cities.Count}/46"));
        Assert.Equal(cities.Count / 46f, Player.Find<StatBar>().Bar.Value);
        Assert.Equivalent(cities.Select(city => city.f_name), Player.All<SuoLuoCity>().Select(marker => marker.CityName), strict: true);
        Assert.False(Player.Sees("已灭亡"));
        Assert.Contains(Player.All<PortraitFrame>(), portrait => portrait.Path == ruler.BanShen());
        Player.Click(Player.All<SuoLuoCity>().Single(marker => marker.CityName == cities[^1].f_name));
        Assert.Equal(cities[^1].ShowName(), Player.Find<CityPage>().Title);
    }

    [Fact]
    public void A_faction_that_has_fallen_is_said_to_and_has_no_seat()
    {
        FactionFall.End(Rival, "");
        Rival.GetJunZhu()!.f_suoshu = Home.f_name;
        GamePage.ShowShiLiInfo(Rival);
        Click();
        Assert.True(Player.Sees("已灭亡"));
        Assert.Equal("—", Figure("治所"));
        GamePage.ShowShiLiInfo(ZhuJue.ShiLi!);
        Click("外交");
        Assert.DoesNotContain(Rival.ShowName(), RowNames);
    }

    [Fact]
    public void A_faction_knows_how_it_stands_to_the_others_that_are_left()
    {
        var own = ZhuJue.ShiLi!;
        var bonds = M_S_ShiLiGuanXi.By_shili1(own).FindAll(bond => bond.f_shili2 is { f_isfinished: false });
        var standings = new[] { (80, "亲密"), (79, "友好"), (60, "友好"), (59, "一般"), (40, "一般"), (39, "不和"), (21, "不和"), (20, "险恶") };
        foreach (var (bond, (friendliness, _)) in bonds.Zip(standings)) bond.f_youhao = friendliness;
        var fallen = bonds[^1].f_shili2!;
        FactionFall.End(fallen, "");

        GamePage.ShowShiLiInfo(own);
        Click("外交");
        foreach (var (bond, (_, word)) in bonds[..^1].Zip(standings)) Assert.Equal(word, Cell(bond.f_shili2!.ShowName(), "关系"));
        Assert.DoesNotContain(Rows, row => row.NameLable.Value == fallen.ShowName());

        var neighbour = Domain.Targets(Home).Select(city => city.GetShiLi()).First(faction => faction != null)!;
        var name = neighbour.ShowName();
        Assert.Equal((neighbour.GetJunZhu()!.FullName(), "○", $"{neighbour.GetCities().Count}", $"{neighbour.Officers().Count}"),
            (Cell(name, "君主"), Cell(name, "接壤"), Cell(name, "城市"), Cell(name, "武将")));
        Assert.Equal($"{neighbour.GetCities().Sum(city => city.Soldiers())}", Cell(name, "兵力"));
        Assert.Contains(bonds[..^1], bond => Cell(bond.f_shili2!.ShowName(), "接壤") == "×");
        var row = Rows.Single(row => row.NameLable.Value == name);
        Assert.Equal(neighbour.GetJunZhu()!.TouXiang(), row.ActiveDescendants().OfType<PortraitFrame>().Single().Path);
        Player.Click(row.ActiveDescendants().OfType<TextLink>().Single());
        Assert.Equal(neighbour.GetJunZhu(), Player.Find<CharacterPage>()._WuJiang);
        Click("返回");
        Player.ClickAt(row.NameLable.VisibleBounds.Center);
        Assert.Equal(name, Player.Find<ShiLiPage>().Title);
        Click("返回", "关系");
        Assert.Equal("亲密", Cell(RowNames[0], "关系"));
        Click("关系");
        Assert.Equal("险恶", Cell(RowNames[0], "关系"));
    }

    [Fact]
    public void The_realm_at_a_glance_shows_every_faction_by_its_size()
    {
        Click("情报");
        var factions = M_S_ShiLi.FindEntities(faction => !faction.f_isfinished);
        var flags = Player.All<QingBaoShiLiOption>().ToList();
        Assert.True(Player.Sees($"群雄 · {factions.Count}家"));
        Assert.Equal(factions.Select(faction => faction.ShowName()), flags.Select(flag => flag.AccessibleName));
        var soldiers = Rival.GetCities().Sum(city => city.Soldiers()) / 10000f;
        var rivals = flags.Single(flag => flag.AccessibleName == Rival.ShowName());
        Assert.Equal($"曹 曹操 {Rival.GetCities().Count}城 {soldiers:0.#}万兵", WordsOf(rivals));
        Assert.Equal(ZhuJue.ShiLi!.ShowName(), flags.Single(flag => flag.Skin == Skins.ChosenCard).AccessibleName);

        Player.Click(Player.All<SuoLuoCity>().Single(marker => marker.CityName == Other.f_name));
        Assert.Equal(Other.ShowName(), Player.Find<CityPage>().Title);
        Click("返回", Rival.ShowName());
        Assert.Equal(Rival.ShowName(), Player.Find<ShiLiPage>().Title);
    }

    [Fact]
    public void The_intelligence_lists_every_city_and_whoever_is_alive()
    {
        var dead = M_S_WuJiang.FindEntity(person => person.IsGeneralInPlay())!;
        dead.f_isdead = true;
        Click("情报", "武将");
        Assert.Equal(M_S_WuJiang.FindEntities(person => person.IsOfficer()).Take(5).Select(person => person.FullName()), RowNames.Take(5));
        Assert.DoesNotContain(dead.FullName(), RowNames);
        Click("城市");
        Assert.Equal(M_S_City.All.Take(5).Select(city => city.ShowName()), RowNames.Take(5));
    }

    [Fact]
    public void A_factions_page_lists_its_own_cities_generals_and_relations()
    {
        GamePage.ShowShiLiInfo(Rival);
        Click("武将");
        var officers = Rival.Officers().Take(5).Select(officer => officer.FullName()).ToList();
        Assert.Equal(officers, RowNames.Take(5));
        Player.ClickAt(Rows.ElementAt(1).NameLable.VisibleBounds.Center);
        Assert.Equal(officers[1], Player.Find<CharacterPage>()._WuJiang.FullName());
        Click("返回", "城市");
        Assert.Equal(Rival.GetCities().Select(city => city.ShowName()), RowNames);
        Player.ClickAt(Rows.Last().NameLable.VisibleBounds.Center);
        Assert.Equal(Rival.GetCities()[^1].ShowName(), Player.Find<CityPage>().Title);
        Click("返回");
        Click("外交");
        Assert.Contains(ZhuJue.ShiLi!.ShowName(), RowNames);
        Assert.DoesNotContain(Rival.ShowName(), RowNames);
    }

    [Fact]
    public void A_name_in_the_news_leads_to_its_page()
    {
        var notice = M_S_ShiLiXiaoXi.NewEntity();
        notice.f_desc = $"{Life.MingCi("曹操")}有意结交";
        M_S_ShiLiXiaoXi.NewEntity().f_desc = "另有一事相托";
        Life.Add($"与{Life.MingCi("刘备")}同游。");
        Click("情报", "消息");
        Assert.True(Player.Sees("另有一事相托"));
        Click("曹操");
        Assert.Equal("曹操", Player.Find<CharacterPage>()._WuJiang.FullName());
        Player.Press(Key.Escape);
        Click("刘备");
        Assert.Equal("刘备", Player.Find<CharacterPage>()._WuJiang.FullName());
    }

    [Fact]
    public void A_ruler_is_told_no_terms_for_companions()
    {
        var terms = M_S_ShiLiXiaoXi.NewEntity();
        terms.f_type = ShiLiXiaoXiType.加入条件;
        terms.f_title = "结交之道";
        terms.f_param_str = [ZhuJue.ShiLi!.Officers().Find(officer => !officer.IsPlayer() && !officer.f_isteammate)!.f_name];
        Click("情报", "消息");
        Assert.False(Player.Sees("结交之道"));
    }

    [Fact]
    public void The_news_tell_what_is_entrusted_to_him_and_his_life_from_its_latest_line()
    {
        var open = M_S_ShiLiXiaoXi.NewEntity();
        var hidden = M_S_ShiLiXiaoXi.NewEntity();
        open.f_title = "求贤";
        open.f_desc = "待贤士来投";
        hidden.f_title = "旧事";
        hidden.f_is_hide = true;
        Life.Add("今日升堂理事。");
        Click("情报", "消息");
        Assert.True(Player.Sees("求贤") && Player.Sees("待贤士来投") && !Player.Sees("旧事"));
        var lines = Player.All<QingBaoLifeOption>().Select(line => line.PlainText).ToList();
        Assert.Equal(Life.NewestFirst().Select(line => line.f_is_blank ? "" : Marks.Strip(line.f_desc)), lines);
        Assert.Contains("今日升堂理事。", lines[1]);
        Assert.Equal(Life.NewestFirst().Select(line => line.f_is_title),
            Player.All<QingBaoLifeOption>().Select(line => line.Bold));

        Click("地图", "情报");
        Assert.True(Player.Sees("求贤"), "the page opens where he left it");
    }

    int Number(string label) => int.Parse(Figure(label));
}
