namespace Fenggu.Game;

/// <summary>How a stratagem has turned out.</summary>
public enum JudgeResult { 失败 = 0, 成功 = 1, 大成功 = 2 }

/// <summary>
/// Rates the player and up to three officers for a proposal: its first ability earns coins, its second the chance of each coin.
/// </summary>
public sealed class XianCeJudge
{
    public const int MostOfficers = 3, CoinsForSuccess = 3, CoinsForTriumph = 5;
    const float PlayersWeight = 0.2f, SharePerToken = 0.125f;
    const int ChancePerDemerit = 12, MostHelpedChance = 90;

    static readonly float[] CoinWeights = [0.83f, 0.28f, 0.22f], ChanceWeights = [0.66f, 0.20f, 0.16f];

    public XianCeJudge(M_S_XianCe xianCe, List<M_S_WuJiang> wuJiangs)
    {
        var template = xianCe.f_xiance;
        var officers = wuJiangs.ConvertAll(officer => officer.GetNengLi());
        var player = ZhuJue.I.GetNengLi();
        coinsQty = GetCoinsQty(template.CoinAbility(), officers, player);
        onePercent = GetOnePercent(template.ChanceAbility(), officers, player);
        day = wuJiangs.Count switch { 3 => 15, 2 => 20, _ => 30 };
        coinType = template.f_attr1;
    }

    /// <summary>The chance of one coin.</summary>
    public int onePercent { get; init; }

    public int coinsQty { get; init; }

    /// <summary>How the coins fell; empty before the roll.</summary>
    public List<bool> result { get; } = [];

    public JudgeResult judgeResult { get; set; }

    /// <summary>The days that the work takes.</summary>
    public int day { get; }

    /// <summary>The name of the coins' picture.</summary>
    public string coinType { get; }

    /// <summary>The coins that can't fail.</summary>
    public int SureCoins => Math.Min(coinsQty, onePercent switch { >= 90 => 3, >= 80 => 2, >= 65 => 1, _ => 0 });

    /// <summary>How likely it is to succeed, as the coins are going to be thrown.</summary>
    public int SuccessPercent => Percent(CoinsForSuccess);

    public static int GetCoinsQty(M_G_Attribute attr, List<CharacterNengLi> nengLis, CharacterNengLi taishouNengLi) =>
        Weigh(attr, nengLis, taishouNengLi, CoinWeights) switch { >= 120 => 6, >= 90 => 5, >= 60 => 4, >= 30 => 3, _ => 2 };

    public static int GetOnePercent(M_G_Attribute attr, List<CharacterNengLi> nengLis, CharacterNengLi taishouNengLi) =>
        Math.Min(100, Mathf.RoundToInt(Weigh(attr, nengLis, taishouNengLi, ChanceWeights)));

    public static JudgeResult Verdict(int coinsWon) =>
        coinsWon >= CoinsForTriumph ? JudgeResult.大成功 : coinsWon >= CoinsForSuccess ? JudgeResult.成功 : JudgeResult.失败;

    /// <summary>The chance as it is thrown: fortune leans toward a player who has demerits, or lags behind his year's target.</summary>
    public int HelpedChance()
    {
        var chance = onePercent + ChancePerDemerit * ZhuJue.I.f_guo + HelpForLagging(Option.I.f_use_zhengling);
        return Math.Min(chance, onePercent < MostHelpedChance ? MostHelpedChance : 100);
    }

    /// <summary>The odds as they are shown: 100 only where nothing can go wrong.</summary>
    public int Percent(int coinsWon) => Odds(coinsWon) is < 1 and var odds ? Math.Min(99, Mathf.RoundToInt(odds * 100)) : 100;

    /// <summary>How likely at least so many coins are won.</summary>
    public float Odds(int coinsWon)
    {
        var chance = HelpedChance() / 100f;
        float Of(int wanted, int coins) =>
            wanted <= 0 ? 1 : coins < wanted ? 0 : chance * Of(wanted - 1, coins - 1) + (1 - chance) * Of(wanted, coins - 1);
        return Of(coinsWon - SureCoins, coinsQty - SureCoins);
    }

    internal void Roll()
    {
        var chance = HelpedChance();
        var open = Enumerable.Range(0, coinsQty).ToList();
        for (var sure = 0; sure < SureCoins; sure++) RandomA.Take(open);
        for (var coin = 0; coin < coinsQty; coin++) result.Add(!open.Contains(coin) || RandomA.Range(0, 100) < chance);
        judgeResult = Verdict(result.Count(won => won));
    }

    static float Weigh(M_G_Attribute ability, List<CharacterNengLi> officers, CharacterNengLi player, float[] weights) =>
        officers.Select(officer => officer.Get(ability.f_dbname).workValue).OrderDescending().Zip(weights)
            .Aggregate(PlayersWeight * player.Get(ability.f_dbname).total, (sum, rank) => sum + rank.Second * rank.First);

    static int HelpForLagging(int tokensSpent)
    {
        var grade = M_G_GuanJie.Of(ZhuJue.I.IsRuler() ? GuanJie.一品 : ZhuJue.I.f_guanjie);
        var earned = ZhuJue.I.f_niangongxian;
        var floor = YearsDirection.Pay(grade);
        bool Lags(int goal) => earned < goal && (float)(earned - floor) / (goal - floor) < tokensSpent * SharePerToken;
        return tokensSpent * (Lags(grade.f_mubiao) ? 7 : Lags(grade.f_ligong) ? 3 : 0);
    }
}
