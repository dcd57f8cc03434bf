namespace Fenggu.Game;

/// <summary>投宿: days at the inn, which restore twice the stamina of days at home.</summary>
public static class Lodging
{
    public const int PriceADay = 10;
    const int StaminaADay = 10;

    public static int DaysToFull => Mathf.CeilToInt((100 - ZhuJue.f_tili) / (float)StaminaADay);

    public static void Stay(int days)
    {
        if (Readiness.IsOutOfDays()) return;
        SE.Coin.Play();
        ZhuJue.f_gold -= days * PriceADay;
        Option.DayPass(days, 1);
        ZhuJue.f_tili = Math.Min(100, ZhuJue.f_tili + days * StaminaADay);
        var isCured = ZhuJue.f_isshengbing && ZhuJue.f_tili >= ZhuJue.CuredFrom;
        if (isCured) ZhuJue.f_isshengbing = false;
        DB.Save();
        GameResult.ShowProgress("休息中...", () =>
        {
            GameResult.Say("体力恢复了", ResultType.GOOD);
            if (!isCured) return;
            SE.OK1.Play();
            GameResult.Append("你的身体已恢复健康", ResultType.GOOD);
        });
    }
}
