namespace Fenggu.Samples;

/// <summary>The mansion, its building, its council and its library.</summary>
public static class MansionSamples
{
    /// <summary>The mansion tab of a player whose buildings all stand at a level, or as near to it as they go.</summary>
    public static void Open(int level, JiJie season = JiJie.春)
    {
        QuickLife.Start("赤壁之战");
        SampleGame.Play(MainUI.FuDiTab);
        ZhuJue.I.f_guanjie = (GuanJie)Math.Min(level * 2, (int)GuanJie.一品);
        for (var round = 0; round < level; round++)
            foreach (var facility in Mansion.Buildings.Where(facility => facility.f_lv < level)) Afford(facility).Build();
        Annotation.Tower.f_lv = Math.Clamp(level - 1, 1, 4);
        Option.I.f_day = (int)season * GameDay.DaysInSeason;
        Option.I.f_jijie = season;
        if (level > 0)
            foreach (var material in M_G_CaiLiao.All) CangKu.SetCaiLiao(material.f_name, material.f_rare == Rare.下品
                ? 420 : 14 - 3 * (int)material.f_rare);
        ZhuJue.f_gold = 500 + level * 2000;
        GameResult.End();
        DB.Save();
        MainUI.UpdateAll();
    }

    static BuildPlan Afford(M_S_FuDiSheShi facility)
    {
        var plan = new BuildPlan(facility);
        ZhuJue.f_gold = plan.Next?.f_shengjizijin ?? 0;
        foreach (var cost in plan.Costs.Where(cost => cost.Material != null)) CangKu.SetCaiLiao(cost.Name, cost.Needed);
        return plan;
    }

    [Sample("mansion/modest")]
    static void Modest() => Open(0);

    [Sample("mansion/growing")]
    static void Growing() => Open(2, JiJie.夏);

    [Sample("mansion/winter")]
    static void Winter() => Open(4, JiJie.冬);

    [Sample("mansion/grand")]
    static void Grand()
    {
        Open(6, JiJie.秋);
        ZhuJue.I.f_shenfen = ShenFen.君主;
        var spouse = M_S_JiaZu.NewEntity();
        spouse.f_ispeiou = true;
        spouse.f_chengyuan = M_S_WuJiang.FindEntity(person => person.f_sex != ZhuJue.I.f_sex && person.isDengChang())!;
    }

    [Sample("mansion/building")]
    static void Building()
    {
        Open(2);
        JiangJunFuPage.OpenOn(Mansion.Facility("练武场"));
    }

    [Sample("mansion/achievements")]
    static void AchievementTab()
    {
        Open(2);
        GameChengJiu.Up(ChengJiu.官阶);
        GamePage.ShowJiangJunFu();
        new Driver().Find<TabView>().Selected = 1;
    }

    [Sample("mansion/achievements-last")]
    static void LastAchievements()
    {
        Open(2);
        foreach (var chain in M_S_ChengJiu.All.GroupBy(row => (row.f_zhiye, row.f_type)))
            foreach (var row in chain) row.f_iscurrent = row == chain.Last();
        GamePage.ShowJiangJunFu();
        new Driver().Find<TabView>().Selected = 1;
    }

    [Sample("mansion/achievements-page")]
    static void AchievementPage()
    {
        Open(1);
        GamePage.ShowChengJiu();
    }

    [Sample("mansion/storehouse")]
    static void Storehouse()
    {
        Open(2);
        CangKu.AddCaiLiao(CangKu.MuCai, 1_200_000);
        GamePage.ShowKuCang();
    }

    [Sample("mansion/retainers")]
    static void Tasks()
    {
        Open(5);
        Retainers.Hire(44);
        Retainers.Send(Retainers.Tasks[1]);
        Retainers.Employ(Retainers.PaidWork!, 6);
        GamePage.ShowYiShiTing();
    }

    [Sample("mansion/hiring")]
    static void Hiring()
    {
        Open(2);
        GamePage.ShowYiShiTing();
        new Driver().Find<YiShiTingIIPage>().ZhaoShouMenKe();
    }

    [Sample("mansion/visitors")]
    static void Visitors()
    {
        Open(3);
        M_S_WuJiang.ForEachEntity(person => person.f_qinmi = RandomA.Range(5, 90), person => person.f_shili == ZhuJue.I.f_shili);
        List<M_S_WuJiang> drawn = [];
        foreach (var matter in (string[])["武将势力", Visits.Call, Visits.Gift, "特产"]) D_FangKe.Generators[matter](drawn);
        GamePage.ShowYiShiTing();
        new Driver().Find<TabView>().Selected = 1;
    }

    [Sample("mansion/visitor-talk")]
    static void VisitorTalk()
    {
        Visitors();
        new Driver().Find<YiShiTingIIPage>().JieJianFangKe(M_S_FangKe.All[0]);
    }

    [Sample("mansion/regions")]
    static void Regions()
    {
        Open(2);
        foreach (var season in (JiJie[])[JiJie.春, JiJie.夏, JiJie.秋])
        {
            Option.I.f_day = (int)season * GameDay.DaysInSeason + 1;
            Option.I.f_jijie = season;
            RegionSurvey.Dispatch(ZhuJue.City!.f_city.f_zhou);
        }
        Option.I.f_day += 70;
        MainUI.UpdateAll();
        GamePage.ShowMinQing();
    }

    [Sample("mansion/library")]
    static void Library()
    {
        Open(2);
        GamePage.ShowWanJuanLou();
    }

    [Sample("mansion/library-upgrade")]
    static void LibraryUpgrade()
    {
        Library();
        WanJuanLouPage.instance!.ShengJi();
    }

    [Sample("mansion/library-book")]
    static void LibraryBook()
    {
        Library();
        GameWindow.ShowGuShuWindow().Init(M_S_GuShu.All[1]);
    }

    [Sample("mansion/library-annotating")]
    static void Annotating()
    {
        Library();
        Annotation.Start(M_S_GuShu.All[2]);
        Option.I.f_day += 45;
    }
}
