namespace Fenggu.Game;

/// <summary>通缉: a wanted man is found in his hiding place, and may be arrested in a duel.</summary>
[Talk("通缉", Roles = "zhujue fanren weibing", Servants = "weibing", Variables = "start zhujuechenghu weixiandu fanrenxingming",
    Keys = "daibu")]
public sealed class D_TongJi : DialogueInfo
{
    public D_TongJi(M_S_WuJiang wuJiang)
    {
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        WuJiangs["fanren"] = wuJiang.f_name;
        WuJiangs["weibing"] = WuGuanManager.CampGuard;
        variables["start"] = 0;
        variables["zhujuechenghu"] = ZhuJue.I.GetChengHu();
        variables["weixiandu"] = WantedMen.Danger(wuJiang).Text;
        variables["fanrenxingming"] = wuJiang.FullName();
        actions["daibu"] = () => SideTrip.Duel(ZhuJue.I, Criminal, isQieCuo: false, daibuback);
    }

    M_S_WuJiang Criminal => M_S_WuJiang.Require(WuJiangs["fanren"]);

    void daibuback(FightOutcome outcome)
    {
        outcome.PayStamina();
        if (outcome.IsWon)
        {
            WantedMen.Arrest(Criminal);
            CityManager.ShowMap();
        }
        else Readiness.AnnounceIllness();
        DB.Save();
    }
}
