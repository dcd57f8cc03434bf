namespace Fenggu.Game;

/// <summary>The year start of the cities.</summary>
public static class CityRefresh
{
    /// <summary>Makes every city ready for a new year.</summary>
    [Step<YearStart>(YearStart.Cities)]
    public static void Run()
    {
        foreach (var city in M_S_City.All)
        {
            if (city is { f_ismianzhan: false, f_shiqi: < 100, f_liangcao: > 0 }) city.f_shiqi = 100;
            GrowCitySize(city);
            ResetCityCeilings(city);
            ResetCityYear(city);
            Tallies.Unlock(city);
            ReshuffleAides(city);
            ZhengCe.UpdateZhengCe(city.f_name);
        }
    }

    static void GrowCitySize(M_S_City city)
    {
        if (city is { f_fanrongdu: >= 600, f_guimo: < CityGuiMo.大 })
        {
            city.f_guimo = CityGuiMo.大;
            city.f_fanrongdumax = 1000;
        }
        else if (city is { f_fanrongdu: >= 300, f_guimo: < CityGuiMo.中 })
        {
            city.f_guimo = CityGuiMo.中;
            city.f_fanrongdumax = 600;
        }
    }

    static void ResetCityCeilings(M_S_City city)
    {
        var (troops, walls) = city.f_guimo switch
        {
            CityGuiMo.小 => (40000, 500),
            CityGuiMo.中 => (55000, 800),
            _ => (75000, 1200),
        };
        city.f_maxnaijiu = walls + city.Buildings(CityJianZhuType.农业).Sum(kind => kind.f_param);
        troops += city.Buildings(CityJianZhuType.兵舍).Sum(kind => kind.f_param);

        var garrison = new Garrison(city);
        var planFits = troops == city.f_maxbingli && garrison.PlannedTotal != 0;
        var planIsPlayers = city.IsPlayersSeat() && garrison.Plan.f_is_init;
        if (!planFits && !planIsPlayers) garrison.Replan(troops);
        city.f_maxbingli = troops;
    }

    static void ResetCityYear(M_S_City city)
    {
        city.f_fangzhen = FangZhen.待制定;
        city.f_fangzhentarget = "";
        city.f_status = CityStatus.平常;
        city.f_mishang_liangshi = 60000;
        city.f_mishang_zijin = 30000;
        city.f_mijia = RandomA.Range(15, 26) * 10;
    }

    static void ReshuffleAides(M_S_City city)
    {
        if (!RandomA.Percent(50) || city.IsPlayersSeat()) return;
        var playerChanged = RandomA.Percent(50) ? city.ResetAllZuoGuan() : city.AddNewZuoGuan();
        if (playerChanged) GameTaiShous.NewShenFen(ZhuJue.I.f_shenfen);
    }
}
