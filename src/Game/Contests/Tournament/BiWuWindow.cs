namespace Fenggu.Game;

/// <summary>比武: enters the tournament at a city's inn.</summary>
public sealed class BiWuWindow() : DutyWindow("比武大赛", DutyTexts.Icon(WuGuanManager._比武), Tournament.Days)
{
    M_S_CityPoint _CityPoint = null!;

    public void init(M_S_CityPoint cityPoint)
    {
        _CityPoint = cityPoint;
        Description = $"参加{Life.MingCi(cityPoint.City().ShowName())}的比武大赛，进行共四轮的角逐。落败会折损体魄。";
        Terms.Add(
            new Field("对手", $"武艺约 {string.Join("、", Tournament._WuYis)}（我方 {ZhuJue.I.GetNengLi().f_r_wuyi.total}）"),
            new Field("奖品", new Grid(2, 8) { WuGuanManager.GetBiWuReward(cityPoint).Split(" · \n").Select(prize => new Text(prize)) }),
            new Field("挑选", Enumerable.Range(1, Tournament._WuYis.Count).Select(Pick).Join("　")));
    }

    public override void startAction()
    {
        Close();
        Tournament.Start(_CityPoint);
    }

    static string Pick(int roundsWon)
    {
        var (_, prizes, best) = Tournament.RewardFor(roundsWon);
        return $"{roundsWon.ChnNumber()}胜{$"{best}".DarkRareColorText(best)}{prizes}件";
    }
}

/// <summary>The cities that hold a tournament, nearest first, with their prizes.</summary>
public sealed class BiWuListWindow : DutyListWindow
{
    public BiWuListWindow() : base("比武大赛", DutyTexts.Icon(WuGuanManager._比武), Tournament.Days, "酒馆",
        "闯过的轮数越多，图纸越好，在该城的影响力也越高。", "一州武人齐聚擂台，连战四轮，对手一轮强过一轮。")
    {
        var points = CityPoints.OfDuty(WuGuanManager._比武).ToDictionary(point => point.City());
        var hosts = points.Keys.ToList().Nearest();
        ShowCities([.. hosts.Select(city => new HuoDongCityInfo(city, points[city]).SetReward(Prizes(points[city])))],
            (row, info) => row.initBiWu(info, GoCity));
    }

    static string Prizes(M_S_CityPoint point) =>
        '\n' + string.Join('·', BiWuRewardWindow.Blueprints(point).Select(prize => prize.f_showname.DarkRareColorText(prize.f_rare)));
}
