namespace Fenggu.Tools;

// What a city offers: its speciality, the blueprints of its smith, and the lines of its pop-up.
static partial class OtherToDB
{
    static readonly Dictionary<Zhou, string[]> RegionalBlueprints = new()
    {
        [Zhou.河北] = ["环首刀", "眉尖刀", "檀弓", "貊弓", "凤嘴刀", "三尖两刃刀"],
        [Zhou.中原] = ["环首刀", "眉尖刀", "三丈矛", "枣木槊", "精钢剑", "松纹剑"],
        [Zhou.西凉] = ["环首刀", "三丈矛", "檀弓", "枣木槊", "凤嘴刀", "衠钢槊"],
        [Zhou.巴蜀] = ["青铜剑", "三丈矛", "檀弓", "斩马刀", "枣木槊", "衠钢槊"],
        [Zhou.荆楚] = ["青铜剑", "三丈矛", "环首刀", "斩马刀", "凤嘴刀", "铁胎弓"],
        [Zhou.吴越] = ["青铜剑", "眉尖刀", "檀弓", "貊弓", "精钢剑", "吴钩"],
    };

    static readonly Dictionary<string, string> FamousBlueprints = new()
    {
        ["成都"] = "神刀", ["邺"] = "百辟刀", ["洛阳"] = "玉具剑", ["建业"] = "古剑", ["长沙"] = "断蒙刀",
        ["襄阳"] = "赤血刀", ["许昌"] = "铁脊蛇矛", ["汉中"] = "禹王槊", ["长安"] = "宝雕弓", ["北平"] = "鹊画弓",
    };

    public static IEnumerable<string> ForgedBlueprints =>
        RegionalBlueprints.Values.SelectMany(names => names).Union(FamousBlueprints.Values);

    public static IEnumerable<string> FamousForges => FamousBlueprints.Keys;

    /// <summary>A city that several materials name keeps the last as its speciality.</summary>
    public static void SetCityCailiao()
    {
        foreach (var material in M_G_CaiLiao.FindEntities(material => material.f_chandi != ""))
        {
            var cities = new List<M_G_City>();
            foreach (var name in material.f_chandi.Split('，'))
                if (M_G_City.GetEntity(name) is { } city) cities.Add(city);
                else Log.Info(name + "ERROR");
            foreach (var city in cities) city.f_techan = material;
            material.f_chandis = cities;
        }
    }

    /// <summary>A misspelled material costs its own line alone; a check names it.</summary>
    public static void SetShengChanCaiLiao() => M_S_ShengChanCaiLiao.ForEachEntity(need =>
    {
        if (M_G_CaiLiao.GetEntity(need.f_cailiaoname) is { } material) need.f_cailiao = material;
    });

    public static void CreateCityTuZhi()
    {
        foreach (var city in M_G_City.All)
        {
            foreach (var blueprint in RegionalBlueprints[city.f_zhou]) CreateOffer(city, blueprint);
            if (FamousBlueprints.TryGetValue(city.f_name, out var famous)) CreateOffer(city, famous);
        }
    }

    public static void CreateCityTeZheng()
    {
        foreach (var city in M_G_City.All)
        {
            var features = FeaturesOf(city).DistinctBy(feature => feature.Text).ToList();
            foreach (var (text, rare) in features) CreateTeZheng(city, text, rare);
            Log.Info($"{city.f_showname}:{features.Count}");
        }
    }

    public static void CreateTeZheng(M_G_City city, string text, Rare rare)
    {
        var feature = M_G_CityTeZheng.NewEntity();
        feature.f_name = ID.create();
        feature.f_city = city;
        feature.f_showname = text;
        feature.f_rare = rare;
    }

    /// <summary>Logs how many famous goods and blueprints of each grade a city has.</summary>
    public static void CheckCityReward()
    {
        foreach (var city in M_G_City.All)
        {
            var counts = Enum.GetValues<Rare>().Select(rare => GoodsOf(city).Count(good => good.Rare == rare));
            Log.Info($"{city.f_showname}:{string.Join(',', counts)}");
        }
    }

    static IEnumerable<(string Text, Rare Rare)> FeaturesOf(M_G_City city)
    {
        if (city.SpecialFacility is { } facility) yield return (facility, Rare.下品);
        if (city.f_techan is { } material) yield return (material.f_showname, material.f_rare);
        foreach (var good in GoodsOf(city)) yield return good;
        if (M_G_BingZhong.By_city(city).OrderBy(troop => troop.f_lv).ToList() is [var lowest, ..] troops)
            yield return (lowest.f_jianzhuname, troops[^1].f_lv == 3 ? Rare.珍品 : Rare.逸品);
    }

    /// <summary>Famous goods, then blueprints. An unknown name is left out here and reported by the content check.</summary>
    static IEnumerable<(string Text, Rare Rare)> GoodsOf(M_G_City city) =>
    [
        .. city.f_mingwus_name.Select(M_G_BaoWu.GetEntity).OfType<M_G_BaoWu>().Select(item => (item.f_showname, item.f_rare)),
        .. city.f_tuzhis_name.Select(M_S_ShengChanTuZhi.GetEntity).OfType<M_S_ShengChanTuZhi>()
            .Select(plan => (plan.f_showname, plan.f_rare)),
    ];

    static void CreateOffer(M_G_City city, string blueprint)
    {
        var offer = M_G_DuanZao.NewEntity();
        offer.f_name = ID.create();
        offer.f_city = city;
        offer.f_tuzhi = M_S_ShengChanTuZhi.GetEntity(blueprint);
    }
}
