namespace Fenggu.Game;

/// <summary>职权: the duties and rights of the player's office, passed on to the manager of his career.</summary>
public static partial class ZhiQuanManager
{
    /// <summary>What a ruler's office brings at the end of the year.</summary>
    public static void SeasonFinish()
    {
        if (ZhuJue.I.f_wj_zhiye == ZhiYe.武官) WuGuanManager.SeasonFinish();
    }
}
