namespace Fenggu.Game;

/// <summary>The cities that are not hostile, nearest first, with what a patrol there brings.</summary>
public sealed class XunChengListWindow : DutyListWindow
{
    public XunChengListWindow() : base("巡城", DutyTexts.Icon(WuGuanManager._巡城), WuGuanManager.PatrolDays, "城门",
        WuGuanManager.GetXunChengNormalReward(), "巡行街巷，除暴安良。百姓常以书籍、土产相谢，官阶越高，所得越厚；官阶低时，木、铁、粮只得一两样。")
    {
        var cities = M_S_City.FindEntities(city =>
            !Relations.IsHostile(ZhuJue.I.f_shili, city.f_shili) && !CityPoints.IsBarred(WuGuanManager._巡城, city)).Nearest();
        ShowCities([.. cities.Select(city => new HuoDongCityInfo(city).SetReward(WuGuanManager.GetXunChengSpcialReward(city)))],
            (row, info) => row.initXunCheng(info, GoCity));
    }
}
