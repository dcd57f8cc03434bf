namespace Fenggu.Game;

/// <summary>巡城: begins a patrol at a city's gate.</summary>
public sealed class XunChengWindow() : DutyWindow("巡城", DutyTexts.Icon(WuGuanManager._巡城), WuGuanManager.PatrolDays)
{
    M_S_CityPoint _CityPoint = null!;

    public void init(M_S_CityPoint cityPoint)
    {
        _CityPoint = cityPoint;
        Description = $"在{Life.MingCi(cityPoint.City().ShowName())}执行巡城，为当地百姓除暴安良。";
        Terms.Add(new Field("体力", StaminaWords.After(WuGuanManager.PatrolDays)));
        Terms.Add(new Field("获得", WuGuanManager.GetXunChengReward(cityPoint.City())));
        var kinds = WuGuanManager.PatrolKinds;
        if (kinds < 3) Terms.Add(new Text($"木材、铁矿、粮食，此行只得其中{kinds}样。", Theme.Small, Theme.Faded));
    }

    public override void startAction()
    {
        WuGuanManager.StartXunCheng(_CityPoint);
        GameTutor.Next("执行巡城");
        Close();
    }
}
