namespace Fenggu.Game;

/// <summary>What a 武痴 learns from a bout: more from a strong opponent, and less the better he is himself.</summary>
static class SparringExperience
{
    const int PerPoint = 100;

    /// <summary>By the opponent's least rating; then by tens of the player's.</summary>
    static readonly (int Least, int[] ByTens)[] Table =
    [
        (100, [80, 75, 70, 65, 60, 55, 50, 40, 30, 20, 10, 5, 1]),
        (90, [75, 70, 65, 60, 55, 50, 40, 30, 20, 10, 5, 3, 1]),
        (75, [70, 65, 60, 55, 50, 40, 30, 20, 10, 5, 3, 2, 1]),
        (60, [65, 60, 55, 50, 40, 30, 20, 10, 5, 3, 3, 1, 1]),
        (int.MinValue, [60, 55, 50, 40, 30, 20, 10, 5, 3, 3, 1, 1, 1]),
    ];

    public static int Gain(int own, int opponents)
    {
        var row = Table.First(line => opponents >= line.Least).ByTens;
        int At(int tens) => tens < row.Length ? row[tens] : 1;
        var (below, above) = (At(own / 10), At(own / 10 + 1));
        return Mathf.RoundToInt((below + own % 10 / 10f * (above - below)) * 2.5f);
    }

    public static void Earn(M_S_WuJiang opponent, bool isWin)
    {
        var player = ZhuJue.I;
        var gain = Gain(player.f_r_wuyi, opponent.f_r_wuyi);
        var (points, rest) = Math.DivRem(player.f_exp_wuyi + (isWin ? gain : Mathf.CeilToInt(gain * 0.5f)), PerPoint);
        player.f_exp_wuyi = rest;
        player.f_r_wuyi += points;
        GameResult.Append("武艺经验增加了", ResultType.GOOD);
        if (points > 0) GameResult.Append($"武艺+{points}", ResultType.GOOD);
    }
}
