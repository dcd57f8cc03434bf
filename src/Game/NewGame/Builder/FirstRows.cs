namespace Fenggu.Game;

/// <summary>Makes the rows of a new life's world, as far as they are plain copies of the scenario.</summary>
static class FirstRows
{
    static readonly string[] PlayersTroops = ["步兵", "步兵", "骑兵", "弓兵", "弓兵"];

    /// <summary>The life's one row; the player must be there.</summary>
    public static M_S_Option Option(M_JB_JuBen scenario, int mingshu)
    {
        var life = M_S_Option.NewEntity();
        var player = ZhuJue.I;
        life.f_juben = scenario.f_name;
        life.f_nian = scenario.f_nianfen;
        life.f_day = scenario.f_day;
        life.f_jijie = scenario.f_jijie;
        life.f_city = player.f_suoshu;
        life.f_worldpos = player.f_pos;
        life.f_map_scale = 1;
        life.f_tipo = 30;
        life.f_mingshu = mingshu;
        life.f_char_tipo = RandomA.Range(0, 16);
        life.f_char_mingshu = RandomA.Range(0, 16);
        life.f_zhujuebingzhongs = [.. PlayersTroops.Select(M_G_BingZhong.GetEntity).OfType<M_G_BingZhong>()];
        if (player.KnownFormations() is [var first, ..]) life.f_zhujuezhenxing = first.f_zhenxing;
        life.f_zhuxian_step = 1;
        GameZhuXian.NextPart(life.f_renshengmubiao);
        return life;
    }

    public static void Faction(M_JB_ShiLi start)
    {
        var faction = M_S_ShiLi.NewEntity();
        faction.f_name = start.f_junzhu;
        faction.f_junzhu = start.f_junzhu;
        faction.f_guohao = start.f_guohao;
        faction.f_color = start.f_color;
    }

    public static void Relation(M_JB_ShiLiGuanXi start)
    {
        var relation = M_S_ShiLiGuanXi.NewEntity();
        relation.f_name = ID.create();
        relation.f_shili1 = M_S_ShiLi.GetEntity(start.f_shili1);
        relation.f_shili2 = M_S_ShiLi.GetEntity(start.f_shili2);
        relation.f_youhao = start.f_guanxi;
    }

    public static M_JB_City? StartOf(M_G_City place, M_JB_JuBen scenario) =>
        M_JB_City.By_juben(scenario.f_name).Find(row => row.f_cityname == place.f_name);

    /// <param name="start">None for a city that the scenario doesn't list: it begins empty and without an owner.</param>
    public static M_S_City City(M_G_City place, M_JB_City? start)
    {
        var city = M_S_City.NewEntity();
        city.f_name = place.f_name;
        city.f_city = place;
        if (start is null) return city;
        city.f_shili = start.f_shili;
        city.f_taishou = start.f_taishou;
        city.f_bingli = start.f_bingli;
        city.f_maxbingli = start.f_maxbingli;
        city.f_shiqi = start.f_shiqi;
        city.f_naijiu = start.f_naijiu;
        city.f_maxnaijiu = start.f_maxnaijiu;
        city.f_zijin = start.f_zijin;
        city.f_zijinshouru = start.f_zijinshouru;
        city.f_liangcao = start.f_liangcao;
        city.f_liangcaoshouru = start.f_liangcaoshouru;
        city.f_guimo = start.f_guimo;
        city.f_renkou = start.f_renkou;
        city.f_fanrongdu = start.f_fanrongdu;
        city.f_fanrongdumax = (int)start.f_guimo * 300 + 300;
        return city;
    }

    /// <summary>A city's plan is built as far as its prosperity reaches: one more slot for each hundred.</summary>
    /// <returns>The slots built.</returns>
    public static List<M_S_CityJianZhu> BuildPlannedSlots(M_S_City city)
    {
        var reach = Mathf.FloorToInt(city.f_fanrongdu / 100f);
        var slots = M_JB_CityJianZhu.By_cityname(city.f_name).Where(plan => plan.f_index <= reach)
            .Select(plan => M_S_CityJianZhu.GetEntity(plan.f_jianzhuname)).OfType<M_S_CityJianZhu>().ToList();
        slots.ForEach(slot => slot.f_status = BuildStatus.已修建);
        return slots;
    }

    /// <summary>An item with its bonus lines. Nobody holds it when its holder is dead or unknown.</summary>
    public static M_S_BaoWu Item(M_JB_BaoWu placement)
    {
        var item = M_S_BaoWu.NewEntity();
        item.f_name = ID.create();
        item.f_baowu = placement.f_baowu;
        item.f_qty = placement.f_qty;
        item.f_wujiang = M_S_WuJiang.GetEntity(placement.f_wujiangname) is { f_isdead: false } holder ? holder : null;
        item.f_params_int = [.. placement.f_params_int];
        item.f_params_str = [.. placement.f_params_str];
        foreach (var bonus in M_G_BaoWuDetail.FindEntities(row => row.f_baowuname == placement.f_baowu.f_name))
        {
            var line = M_S_BaoWuDetail.NewEntity();
            line.f_name = ID.create();
            line.f_baowu = item;
            line.f_attrname = bonus.f_attrname;
            line.f_value = bonus.f_value;
            line.f_iszhushuxing = bonus.f_iszhushuxing;
        }
        return item;
    }
}
