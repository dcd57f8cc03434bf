namespace Fenggu.Tools;

/// <summary>Each achievement can be earned in one life by an officer who sets his mind on it and wins his merit every year.</summary>
sealed class CheckEarnable : IContentCheck
{
    const int YearsOfService = 40, DaysABout = 20, DaysToALair = 90;

    public void Check(ContentBuild build)
    {
        var years = Career();
        var most = Enum.GetValues<ChengJiu>().ToDictionary(kind => $"{kind}", kind => Most(kind, years));
        foreach (var row in M_S_ChengJiu.All.Where(row => row.f_zhiye == ZhiYe.武官 && most.ContainsKey(row.f_type)))
        {
            var target = row.f_type == nameof(ChengJiu.官阶) ? row.f_lv + 1 : row.f_maxvalue;
            build.Expect(row, target <= most[row.f_type], $"cannot be earned: a life comes to {most[row.f_type]} at most");
        }
    }

    /// <summary>The prospects of each year: a grade is held for as many years as it takes merits.</summary>
    static List<Prospects> Career() =>
    [
        .. Prospects.ByGrade()
            .SelectMany(at => Enumerable.Repeat(at, at.Grade == GuanJie.一品 ? YearsOfService : M_G_GuanJie.Of(at.Grade).f_gong))
            .Take(YearsOfService),
    ];

    static int Most(ChengJiu kind, List<Prospects> years) => kind switch
    {
        ChengJiu.官阶 => (int)years[^1].Grade,
        ChengJiu.单挑 or ChengJiu.舌战 => years.Count * (GameDay.DaysInYear / DaysABout),
        // Only the bandits' lairs are there every year, whether or not the faction is at war.
        ChengJiu.战斗 => years.Count(at => at.Grade >= GuanJie.四品) * (GameDay.DaysInYear / DaysToALair),
        ChengJiu.任务 => years.Sum(at => M_G_GuanJie.Of(at.Grade).f_missionqty),
        ChengJiu.好友 => M_JB_JuBen.All.Select(Contemporaries).DefaultIfEmpty().Min(),
        ChengJiu.资金 => years.Sum(Income) + Prizes(),
        ChengJiu.宝物 =>
            M_G_BaoWu.All.Any(item => !item.f_isunique) ? years.Count * TradeStanding.All.Min(standing => standing.Wares.Min) : 0,
        ChengJiu.锻造 => years.Sum(Forgings),
        ChengJiu.育马 => years.SkipLast(1).Sum(at => at.CapacityOf("马舍")),
        ChengJiu.集注 => years.Sum(Annotations),
        ChengJiu.部曲 => years[^1].CapacityOf("练武场"),
        _ => 0,
    };

    static int Contemporaries(M_JB_JuBen scenario) =>
        M_JB_WuJiang.All.Count(person => person.f_juben == scenario.f_name && person.f_shili != "");

    static int Income(Prospects at) =>
        M_G_GuanJie.Of(at.Grade).f_fenglu + at.Tasks().Select(task => task.f_maxrenshu * task.f_eachqty).DefaultIfEmpty().Max();

    /// <summary>What the achievements of grade and of missions pay, which come with the career itself.</summary>
    static int Prizes() => M_S_ChengJiuReward.All.Where(reward =>
        reward is { f_type: BuildCost.Money, f_chengjiu: { f_zhiye: ZhiYe.武官, f_type: nameof(ChengJiu.官阶) or nameof(ChengJiu.任务) } })
        .Sum(reward => reward.f_qty);

    /// <summary>One in the own workshop, from the year's blueprint, and what the year's income buys from a craftsman.</summary>
    static int Forgings(Prospects at) =>
        (M_S_ShengChanTuZhi.All.Any(blueprint => at.CanWorkFrom(blueprint) && Prospects.Needs(blueprint).All(at.HasSource)) ? 1 : 0)
        + M_S_ShengChanTuZhi.All.Select(blueprint => Income(at) / Math.Max(1, blueprint.f_gongjiangcost)).DefaultIfEmpty().Max();

    static int Annotations(Prospects at)
    {
        var ink = at.Tasks().Where(task => task.f_cailiaos.Any(material => material.f_name == Annotation.Stationery))
            .Sum(task => task.f_rewardqty);
        return M_S_GuShu.All.Where(book => book.f_iscanread)
            .Select(book => Math.Min(GameDay.DaysInYear / Math.Max(1, book.f_maxday), ink / Math.Max(1, book.f_cost))).DefaultIfEmpty()
                .Max();
    }
}
