namespace Fenggu.Game;

/// <summary>The cities of other factions, nearest first, with what a raid there brings.</summary>
public sealed class JieYingListWindow : DutyListWindow
{
    public JieYingListWindow() : base("劫营", DutyTexts.Icon(WuGuanManager._劫营), DutyFight.Days, "校场",
        WuGuanManager.GetJieYingNormalReward(), "率本部人马突袭别家军营，因粮于敌。一击之后，该营九十日内戒备森严。")
    {
        var points = CityPoints.OfDuty(WuGuanManager._劫营);
        var rows = from city in M_S_City.FindEntities(city => city.f_shili != ZhuJue.I.f_shili).Nearest()
                   let point = points.Find(point => point.f_city == city.f_name)
                   where point is not { f_ishide: true }
                   select new HuoDongCityInfo(city, point).SetReward(WuGuanManager.GetJieYingSpcialReward(city));
        ShowCities([.. rows], (row, info) => row.initXunCheng(info, GoCity));
    }
}
