namespace Fenggu.Game;

/// <summary>The player's year, his city and his faction on three tabs. No screen opens it at present.</summary>
[Help("官阶")]
[Unopened]
public sealed class ZhuJueShiLiPage : Page
{
    public ZhuJueShiLiPage()
    {
        Title = "势力";
        Header.Add(GameButton.Small("本城设施", CitySheShiDetail), GameButton.Small("本城武将", CityWuJiangDetail),
            GameButton.Small("势力城市", ShiLiCityDetail), GameButton.Small("势力武将", ShiLiWuJiangDetail));
        Body.Add(new TabView(("主角", ShowZhuJueTab), ("城市", InitCity), ("势力", InitShiLi)) { Sound = null });
    }

    public void CitySheShiDetail() => Jump(() => GamePage.ShowCity(Domain.Home), CityPage.ShowSheShi);

    public void CityWuJiangDetail() => Jump(() => GamePage.ShowCity(Domain.Home), CityPage.ShowWuJiang);

    public void ShiLiCityDetail() => Jump(() => GamePage.ShowShiLiInfo(ZhuJue.ShiLi!), ShiLiPage.ShowCity);

    public void ShiLiWuJiangDetail() => Jump(() => GamePage.ShowShiLiInfo(ZhuJue.ShiLi!), ShiLiPage.ShowWuJiang);

    void Jump(Action open, Action narrow) => PageJump.From(this, open + narrow);

    static Node InitCity() => new CityInfoTab().With(tab => tab.Show(Domain.Home));

    static Node InitShiLi() => new FactionFigures(ZhuJue.ShiLi!, troops: city => city.f_bingli);

    static Node ShowZhuJueTab()
    {
        var earned = ZhuJue.I.f_jidugongxian;
        var grade = M_G_GuanJie.Of(ZhuJue.I.f_guanjie);
        var city = Domain.Home;
        var daysLeft = Math.Max(((int)Option.I.f_jijie + 1) * GameDay.DaysInSeason - Option.f_day, 0);
        var aim = city.Objective()?.ShowName() ?? M_S_CityJianZhu.GetEntity(city.f_fangzhentarget)?.f_jianzhu.f_showname;
        var figures = new Grid(2, Theme.Gap)
        {
            new Field("目标贡献", grade.f_mubiao), new Field("尚余", Math.Max(grade.f_mubiao - earned, 0)),
            new Field("立功贡献", grade.f_ligong), new Field("尚余", Math.Max(grade.f_ligong - earned, 0)),
            new Field("方针", city.f_fangzhen), new Field("目标", aim ?? "—"),
            new Field("本季剩余", $"{daysLeft}天"),
        };
        var GongXianBar = new MeritGauge { Width = 1000 }.With(gauge => gauge.ShowYear(earned, grade));
        var missions = ZhuJueShiLiMissionOption.List(mission => !mission.f_isfinish);
        return new VBox(Theme.Gap) { new Lacquer { GongXianBar.Aligned(Align.Center) }, new Well { figures }, missions };
    }
}

/// <summary>The short form of the same: faction and city, stamina, merits, and the open errands. No screen opens it at present.</summary>
[Unopened]
public sealed class ZhuJueShiLi2Page : Page
{
    public ZhuJueShiLi2Page()
    {
        var player = ZhuJue.I;
        Title = "势力";
        var figures = new Grid(2, Theme.Gap)
        {
            new Field("势力", new NameLink().Show(ZhuJue.ShiLi)), new Field("所属", new NameLink().Show(ZhuJue.City)),
            GongGuoSprite.Row("功", player.f_gong, player.f_gong_max, Theme.Jade),
            GongGuoSprite.Row("过", player.f_guo, player.f_guo_max, Theme.Vermilion),
        };
        var stamina = new StatBar("体力", color: Theme.Jade).With(bar => bar.Show(player.f_tili, figure: $"{player.f_tili}%"));
        var missions = ZhuJueShiLiMissionOption.List(mission => mission is { f_isfinish: false, f_map_point: not null });
        Body.Add(new Well(Theme.Gap) { figures, stamina }, missions);
    }
}

/// <summary>One of the older missions: its kind, stars, and the days of its work and of the way there.</summary>
public sealed class ZhuJueShiLiMissionOption : HBox
{
    const float RowHeight = 140;

    public static Section List(Predicate<M_S_Mission> isListed)
    {
        var missions = M_S_Mission.FindEntities(isListed);
        var days = missions.ConvertAll(mission => mission.f_map_point is { } point ? CamaraManager.GetMoveDay(point.f_pos) : 0);
        var list = new ScrollViewContentVertical<ZhuJueShiLiMissionOption>(RowHeight);
        list.init(missions.Count, (index, row) => row.init(index, missions[index], days[index]));
        return new Section("任务") { list }.Grown();
    }

    public void init(int index, M_S_Mission mission, int day)
    {
        var kind = mission.f_mission.f_attrtype;
        var title = new Text($"{mission.f_showname} {$" 【{kind}】".Colored(Ink.Subject)}");
        var words = new VBox { title, new Text(mission.f_desc, Theme.Small) };
        Gap = Theme.Gap;
        Padding = (28, 0);
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
        DestroyChildren();
        Add(new Picture(MapIcons.Of(mission.f_mission), 100, 100), words.Grown(), new Stars(mission.f_stars, mission.f_stars),
            new Text($"{mission.f_mission.f_lastday}天 + {day}天"));
    }
}
