namespace Fenggu.Game;

public static partial class ZhiQuanManager
{
    /// <summary>Renews the duties of the player's career.</summary>
    [Step<YearStart>(YearStart.Duties)]
    public static void SeasonStart()
    {
        if (ZhuJue.I.f_wj_zhiye == ZhiYe.武官) WuGuanManager.SeasonStart();
    }
}
