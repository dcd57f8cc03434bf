namespace Fenggu.Samples;

/// <summary>The city's screens in a life that has just begun.</summary>
public static class CitySamples
{
    static M_S_City City => M_S_City.Require(Option.I.f_city);

    /// <summary>The game scene, with the player in the streets of a city: his own unless another is named.</summary>
    public static Driver Arrive(string? city = null, JiJie season = JiJie.春)
    {
        var home = QuickLife.Start().f_suoshu;
        Whereabouts.PlaceTownspeople();
        Whereabouts.PlaceGenerals();
        ZhiQuanManager.SeasonStart();
        Option.I.f_gamestarted = true;
        Option.I.f_city = city ?? home;
        Option.I.f_jijie = season;
        SampleGame.Play();
        var player = new Driver();
        player.Settle();
        return player;
    }

    [Sample("city/streets")]
    static void Streets()
    {
        var player = Arrive();
        CityPoints.In(City.f_name, "城门")[0].f_type = CityPointType.任务;
        player.Hover(player.All<SheShiButton>().First(sign => sign.SheShiName == "市集"));
    }

    [Sample("city/streets-winter")]
    static void Winter() => Arrive("武威", JiJie.冬);

    [Sample("city/streets-capital")]
    static void Capital() => Arrive("洛阳");

    [Sample("city/streets-terraces")]
    static void Terraces() => Arrive("邺", JiJie.秋);

    [Sample("city/streets-tropics")]
    static void Tropics() => Arrive("交趾", JiJie.冬);

    [Sample("city/streets-desert")]
    static void Desert() => Arrive("武威", JiJie.夏);

    [Sample("city/streets-coast")]
    static void Coast() => Arrive("北海", JiJie.夏);

    [Sample("city/streets-yellow-river")]
    static void YellowRiver() => Arrive("濮阳");

    [Sample("city/office")]
    static void Office()
    {
        var player = Arrive(season: JiJie.秋);
        foreach (var general in City.GetWuJiangs()) general.f_sheshi = "官署";
        player.Click("官署");
    }

    [Sample("city/gate")]
    static void Gate()
    {
        var player = Arrive(season: JiJie.夏);
        CityPoints.In(City.f_name, "城门")[0].StartCoolDown();
        player.Click("城门");
    }

    [Sample("city/market-talk")]
    static void Market()
    {
        var player = Arrive("长安");
        player.Click("市集");
        player.Settle();
        player.Click("商人");
    }

    [Sample("city/page-info")]
    static void Info() => OpenTab("信息");

    [Sample("city/page-buildings")]
    static void Buildings() => OpenTab("设施");

    [Sample("city/page-generals")]
    static void Generals() => OpenTab("武将");

    [Sample("city/page-troops")]
    static void Troops() => OpenTab("军队");

    [Sample("city/page-staff")]
    static void Staff() => OpenTab("人事");

    [Sample("city/building-under-way")]
    static void UnderWay()
    {
        Arrive();
        GameWindow.ShowCityJianZhuWindow().Init(StartBuilding());
    }

    [Sample("city/building-order")]
    static void Order()
    {
        Arrive();
        GameWindow.ShowCityJianZhuWindow().Init(City.Slots()[^1], () => { });
    }

    [Sample("city/recruiting")]
    static void Recruiting()
    {
        Arrive("许昌");
        foreach (var slot in City.Slots()) slot.f_status = BuildStatus.已修建;
        City.f_maxbingli += 6000;
        new Garrison(City).Replan(City.f_maxbingli - 1000);
        GameWindow.ShowCityJunDuiSheZhiWindow().init(ZhuJue.I, City, null);
    }

    [Sample("city/disband")]
    static void Disband()
    {
        Arrive();
        GameWindow.ShowCityBuDuiQianSanWindow().init(ZhuJue.I, City);
    }

    [Sample("city/disband-amount")]
    static void DisbandAmount()
    {
        Disband();
        var driver = new Driver();
        driver.Settle();
        driver.Click(driver.All<CityBuDuiQianSanOption>().First());
    }

    [Sample("city/picker")]
    static void Picker()
    {
        Arrive();
        foreach (var city in M_S_City.All.Take(12))
        {
            city.f_shili = ZhuJue.I.f_shili;
            city.f_taishou = ZhuJue.I.f_name;
        }
        GameWindow.ShowCityRenShiWindow().init(ZhuJue.I);
    }

    static M_S_CityJianZhu StartBuilding()
    {
        var slot = City.Slots().First(slot => slot.f_status == BuildStatus.未修建);
        City.f_zijin += ZhengCe.XiuJianZiJin(slot);
        Construction.Start(City, slot, City.GetTaiShou());
        slot.f_buildpercent = 37;
        return slot;
    }

    static void OpenTab(string tab)
    {
        var player = Arrive();
        StartBuilding();
        player.Click("城市详情");
        player.Click(tab);
    }
}
