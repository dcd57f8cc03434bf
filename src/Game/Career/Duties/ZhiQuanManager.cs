namespace Fenggu.Game;

/// <summary>职权: the duties and rights of the player's office, passed on to the manager of his career. Only the military has one.</summary>
public static class ZhiQuanManager
{
    static bool IsMilitary => ZhuJue.I.f_wj_zhiye == ZhiYe.武官;

    /// <summary>Lays out the year's duties.</summary>
    [Step<YearStart>(YearStart.Duties)]
    public static void SeasonStart()
    {
        if (IsMilitary) WuGuanManager.SeasonStart();
    }

    /// <summary>Lays the duties out anew within a year, for an heir of another post or grade.</summary>
    public static void LayOut()
    {
        if (IsMilitary) WuGuanManager.LayOut();
    }

    /// <summary>What a ruler's office brings at the end of the year.</summary>
    public static void SeasonFinish()
    {
        if (IsMilitary) WuGuanManager.SeasonFinish();
    }

    /// <summary>The player takes up the duty that a point in a facility stands for.</summary>
    public static void Prepare(M_S_CityPoint cityPoint)
    {
        if (IsMilitary) WuGuanManager.Prepare(cityPoint);
    }

    /// <summary>随机势力商店: adds the year's goods to the faction's storehouse. The caller has emptied it.</summary>
    public static void RandomShiLiShop()
    {
        if (IsMilitary) WuGuanManager.RandomShiLiShop();
    }

    public static M_S_LessonII? GetMissionRewardLesson(GuanJie guanJie) => WuGuanManager.GetMissionRewardLesson(guanJie);

    public static string GetJunZhuShangJiao(M_S_City city, M_S_WuJiang taishou) => WuGuanManager.GetJunZhuShangJiao(city, taishou);
}
