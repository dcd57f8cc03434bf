namespace Fenggu.Tools;

// Gives the cities their academies and special troops, and the staff that goes with them.
static partial class TestTemp
{
    /// <summary>The academies, each with the subject its teacher is named after.</summary>
    public static readonly IReadOnlyList<(string Name, string Subject)> Academies =
        [("军事学堂", "军事"), ("内政学堂", "内政"), ("谋略学堂", "谋略"), ("武艺学堂", "武学"), ("文才学堂", "文学")];

    static readonly Dictionary<string, string> TroopsByCamp = new()
    {
        ["虎豹营"] = "虎豹骑", ["铁骑营"] = "西凉铁骑", ["藤甲兵营"] = "藤甲兵", ["无当军营"] = "无当飞军",
        ["青州兵营"] = "青州兵", ["丹阳兵营"] = "丹阳兵", ["白马军营"] = "白马义从",
        ["大戟士营"] = "大戟士", ["陷阵营"] = "陷阵士", ["突骑营"] = "幽州突骑", ["连弩营"] = "连弩兵", ["蛮兵营"] = "南蛮兵",
    };

    /// <summary>Two academies for each city without features, from a pool that keeps the kinds even.</summary>
    public static void RandomCityXueTang()
    {
        var pool = new List<int>();
        foreach (var city in M_G_City.FindEntities(city => city.f_tezhengs.Count == 0))
        {
            if (pool.Count < 2) pool = [.. Enumerable.Range(0, Academies.Count)];
            int[] drawn = [RandomA.Take(pool), RandomA.Take(pool)];
            city.f_tezhengs = [.. drawn.Order().Select(index => Academies[index].Name)];
        }
        LogAcademies();
    }

    /// <summary>Logs the academies that a city and its neighbours lack, then how many of each there are.</summary>
    public static void LogAcademies()
    {
        foreach (var city in M_G_City.All)
        {
            var near = M_CityPath.By_startpoint(city).Select(leg => leg.f_endpoint!).Prepend(city).SelectMany(other => other.f_tezhengs);
            foreach (var lacking in Academies.Select(academy => academy.Name).Except(near)) Log.Info($"{city.f_showname}:{lacking}");
        }
        foreach (var (name, _) in Academies)
            Log.Info($"{name}:{M_G_City.All.Sum(city => city.f_tezhengs.Count(feature => feature == name))}");
    }

    public static void BuChongTeZheng()
    {
        foreach (var slot in M_S_CityJianZhu.FindEntities(slot => TroopsByCamp.ContainsKey(slot.f_jianzhuname)))
        {
            Log.Info(slot.f_jianzhuname);
            M_G_City.GetEntity(slot.f_cityname)?.f_tezhengs.Add(TroopsByCamp[slot.f_jianzhuname]);
        }
    }

    public static void CreateJiaoGuan()
    {
        foreach (var city in M_G_City.All)
            foreach (var (_, subject) in city.f_tezhengs.SelectMany(feature => Academies.Where(academy => academy.Name == feature)))
                new TownJob(subject, "博士", "学舍", "3").HireIn(city);
    }

    public static void CreateShangRen() => new TownJob("商", "人", "市集", "2").HireEverywhere();

    public static void CreateXiaoWei() => new TownJob("校", "尉", "校场", "1").HireEverywhere();
}
