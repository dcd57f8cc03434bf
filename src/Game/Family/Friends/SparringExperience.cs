namespace Fenggu.Game;

/// <summary>What a 武痴 learns from a bout: more from a strong opponent, and less the better he is himself.</summary>
static class SparringExperience
{
    public static int Gain(int own, int opponents) => ExperienceCurves.OfExercise(own, opponents);

    public static void Earn(M_S_WuJiang opponent, bool isWin)
    {
        var player = ZhuJue.I;
        var gain = Gain(player.f_r_wuyi, opponent.f_r_wuyi);
        var points = RatingGain.Give(player, MissionAttr.武艺, isWin ? gain : Mathf.CeilToInt(gain * 0.5f)).Points;
        GameResult.Append("武艺经验增加了", ResultType.GOOD);
        if (points > 0) GameResult.Append($"武艺+{points}", ResultType.GOOD);
    }
}
