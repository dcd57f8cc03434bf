namespace Fenggu.Game;

/// <summary>劫营: begins a raid on the drill ground of another faction's city.</summary>
public sealed class JieYingWindow() : DutyWindow("劫营", DutyTexts.Icon(WuGuanManager._劫营), DutyFight.Days)
{
    M_S_CityPoint _CityPoint = null!;

    public void init(M_S_CityPoint cityPoint)
    {
        var city = cityPoint.City();
        _CityPoint = cityPoint;
        Description = $"袭击{Life.MingCi(city.ShowName())}的军营，抢夺敌军物资。";
        Terms.Add(
            new Field("守军", $"{WuGuanManager.GuardArmies * WuGuanManager.GetJieYingShouJun(city)}人"),
            new Field("部曲", $"{DutyFight.OwnSoldiers}人"),
            new Field("获得", WuGuanManager.GetJieYingReward(city)));
    }

    public override void startAction()
    {
        Close();
        if (DutyFight.CheckTroops()) WuGuanManager.StartJieYing(_CityPoint);
    }
}
