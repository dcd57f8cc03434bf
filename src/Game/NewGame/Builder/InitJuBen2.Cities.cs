namespace Fenggu.Game;

// Factions and cities, and the duty points within the cities.
public static partial class InitJuBen2
{
    static readonly string[] ContestCities = ["长安", "襄阳", "成都", "邺", "建业", "许昌"];

    static IEnumerable<BuildProgress> initShiLi(M_JB_JuBen juBen) =>
        Phase(M_JB_ShiLi.By_juben(juBen.f_name), 50, "初始化势力", FirstRows.Faction)
            .Concat(Phase(M_JB_ShiLiGuanXi.By_juben(juBen.f_name), 50, "初始化势力关系", FirstRows.Relation));

    static IEnumerable<BuildProgress> initCities(M_JB_JuBen juBen) => Phase(M_G_City.All, 100, "初始化城镇", place =>
    {
        var start = FirstRows.StartOf(place, juBen);
        var city = FirstRows.City(place, start);
        city.f_guanxia = city.f_shili;
        city.f_zijin *= 4;
        city.f_liangcao *= 2;
        city.f_guanxi += Talents.Value(Talents.Trust);
        city.f_bingzhongbili = [.. place.f_bingzhongbili];
        FirstRows.BuildPlannedSlots(city);
        if (start != null) RaiseGarrison(city, start);
        var mix = M_S_CityBingZhongPeiZhi.NewEntity();
        mix.f_name = ID.create();
        mix.f_city = city;
    });

    static void RaiseGarrison(M_S_City city, M_JB_City start)
    {
        foreach (var planned in M_JB_BuQu.By_city(start))
        {
            var unit = M_S_BuQu.Create(city, planned.f_bingzhong!, planned.f_qty);
            unit.f_maxqty = planned.f_maxqty;
            unit.f_exp = planned.f_exp;
            unit.f_upgradenumbers = planned.f_upgradenumbers;
        }
    }

    // Hidden until a year start shows those that apply.
    static void initCityPoint()
    {
        if (ZhuJue.I.f_wj_zhiye != ZhiYe.武官) return;
        foreach (var city in M_S_City.All)
        {
            AddDutyPoint(city.f_name, WuGuanManager._巡城, facility: "城门", icon: "巡城");
            AddDutyPoint(city.f_name, WuGuanManager._募兵, facility: "农场", icon: "募兵");
            AddDutyPoint(city.f_name, WuGuanManager._劫营, facility: "校场", icon: "劫营");
        }
        foreach (var city in ContestCities) AddDutyPoint(city, WuGuanManager._比武, facility: "酒馆", icon: "擂台");
    }

    static void AddDutyPoint(string city, string duty, string facility, string icon)
    {
        var point = M_S_CityPoint.NewEntity();
        point.f_name = ID.create();
        point.f_type = CityPointType.职权;
        point.f_city = city;
        point.f_sheshi = facility;
        point.f_icon = icon;
        point.f_showname = duty;
        point.f_param_str = duty;
        point.f_color = CityPointButton.ZhiQuanColor;
        point.f_ishide = true;
    }

    /// <summary>Makes the player governor of his home city. No new life begins so.</summary>
    public static void initTaiShou()
    {
        if (ZhuJue.City is not { } city) return;
        ZhuJue.I.f_shenfen = ShenFen.太守;
        ZhuJue.I.TakeSeat(city);
        ZhuJue.I.TakeGrade(GuanJie.五品);
    }
}
