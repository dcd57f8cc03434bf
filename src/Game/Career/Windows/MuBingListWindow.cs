namespace Fenggu.Game;

/// <summary>Where to recruit: the nearest cities, and for one who may stake weapons every city with troops of its own.</summary>
public sealed class MuBingListWindow : DutyListWindow
{
    const int NearestShown = 7;

    public MuBingListWindow() : base("募兵", DutyTexts.Icon(WuGuanManager._募兵), WuGuanManager.RecruitingDays, "农场",
        $"部曲空额：{MuBingWindow.RoomText}", "竖起招军旗，自有吃粮人。官至五品，还可以兵器为筹码，招来各地精兵。")
    {
        var special = M_G_BingZhong.FindEntities(type => MuBingWindow.MayStakeWeapons && type.StartsSpecialLine)
            .ConvertAll(type => M_S_City.Require(type.f_city!.f_name));
        var rows = special.Concat(M_S_City.All.Except(special).Nearest().Take(NearestShown)).Nearest().Select(city =>
            new HuoDongCityInfo(city).SetReward(special.Contains(city) ? "特殊兵种：" + GetReward(city.f_city) : "基础兵种：步兵·弓兵·骑兵"));
        ShowCities([.. rows], (row, info) => row.initMuBing(info, GoCity));
    }

    public static string GetReward(M_G_City city) => M_G_BingZhong.By_city(city).Select(MuBingWindow.ColoredName).Join("·");
}
