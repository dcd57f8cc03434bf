namespace Fenggu.Game;

/// <summary>能力判定: an ability sets the chance of each coin, and the rating it belongs to how many are thrown.</summary>
public sealed class CoinCheck
{
    public const string Alone = "单人", Best = "队伍最大", Average = "队伍平均";
    public const int MostCoins = 6;
    const float HelpersShare = 0.2f;

    readonly List<M_S_WuJiang> companions;
    readonly string mode;

    /// <summary>The good coins that each outcome needs, the best outcome first; the last needs none.</summary>
    readonly List<int> needed;

    public CoinCheck(M_G_MissionIIQA answer, List<M_S_WuJiang> companions)
    {
        var (_, words, numbers, _) = answer.Main();
        this.companions = companions;
        mode = words[1];
        needed = answer.f_main_deal_next.Count switch { 3 => [numbers[2], numbers[1], 0], 2 => [numbers[1], 0], _ => [0] };
        Ability = M_G_Attribute.Require(words[0]);
        Chance = Mathf.RoundToInt(Math.Min(100, ValueOf(Ability) * 100 / numbers[0]));
        Coins = GetNengLiCoin(ValueOf(M_G_Attribute.Main(Ability.f_type)));
    }

    public M_G_Attribute Ability { get; }

    /// <summary>Of each coin, in percent.</summary>
    public int Chance { get; }

    public int Coins { get; }

    /// <summary>The likelihood of anything but the worst outcome.</summary>
    public double SuccessOdds => needed.Count == 1 ? 1 : Odds()[..^1].Sum();

    public static int GetNengLiCoin(float rating) => rating switch { >= 100 => MostCoins, >= 85 => 5, >= 70 => 4, >= 50 => 3, _ => 2 };

    /// <summary>The place, among the answer's questions, of the one that so many good coins lead to.</summary>
    public int Outcome(int hits) => needed.FindIndex(least => hits >= least);

    /// <summary>The likelihood of each outcome.</summary>
    public double[] Odds()
    {
        var odds = new double[needed.Count];
        var good = Chance / 100.0;
        var ways = 1.0;
        for (var hits = 0; hits <= Coins; hits++)
        {
            odds[Outcome(hits)] += ways * Math.Pow(good, hits) * Math.Pow(1 - good, Coins - hits);
            ways = ways * (Coins - hits) / (hits + 1);
        }
        return odds;
    }

    public MissionIIPlus.QAJudgeInfo Throw() => new()
    {
        attr = Ability.f_type,
        attrName = Ability.f_showname,
        onePrecent = Chance,
        results = [.. Enumerable.Range(0, Coins).Select(_ => RandomA.Percent(Chance))],
        successQty = needed.Count > 1 ? needed[^2] : 0,
        bigSuccessQty = needed.Count > 2 ? needed[0] : 0,
    };

    float ValueOf(M_G_Attribute ability)
    {
        var values = companions.Prepend(ZhuJue.I).Select(person => (float)person.GetNengLi().Get(ability.f_dbname).total).ToList();
        return mode switch
        {
            Alone => values[0] + HelpersShare * values.ElementAtOrDefault(1),
            Best => values.Max(),
            Average => values.Average(),
            _ => 0,
        };
    }
}
