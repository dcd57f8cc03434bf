namespace Fenggu.Game;

/// <summary>The calendar of a life. Time never passes by itself: actions spend days, which are booked at once.</summary>
public static partial class Option
{
    /// <summary>Whether a life is built or loaded.</summary>
    public static bool Exists => M_S_Option.CountEntities > 0;

    public static M_S_Option I => Exists ? M_S_Option.All[0] : throw new InvalidOperationException("No life is being played.");

    /// <summary>The day of the year. Each write moves the season on by one step at most.</summary>
    public static int f_day
    {
        get => I.f_day;
        set
        {
            I.f_day = value;
            if (SeasonLags) BeginNextSeason();
            MainUI.UpdateDay(I);
        }
    }

    static bool SeasonLags => I.f_jijie < JiJie.冬 && I.f_day / GameDay.DaysInSeason > (int)I.f_jijie;

    /// <summary>The city the player is in; none on the map.</summary>
    public static M_S_City? GetCurrentCity() => M_S_City.GetEntity(I.f_city);

    /// <param name="time">Seconds for which the HUD counts the days up. Days that are shown running pass through every season.</param>
    /// <param name="isSave">Save when the count-up ends, by when the caller has done the rest of its action. Needs a time.</param>
    public static void DayPass(int addday, float time, bool isSave = false)
    {
        var day = f_day;
        var stamina = ZhuJue.f_tili;
        Pass(addday, time);
        if (time > 0) MainUI.ShowDaysRunning(day, stamina, time, isSave ? DB.Save : null);
    }

    /// <summary>As <see cref="DayPass"/>, for days that tire the player and may make him ill.</summary>
    public static void DayPassAndTiLi(int addday, float time, bool isSave = false)
    {
        var day = f_day;
        var stamina = ZhuJue.f_tili;
        ZhuJue.Tire(addday);
        Pass(addday, time);
        ZhuJue.CheckTiLi();
        if (time > 0) MainUI.ShowDaysRunning(day, stamina, time, isSave ? DB.Save : null);
    }

    static void Pass(int days, float time)
    {
        var last = f_day + days;
        if (time > 0)
            for (var day = NextSeasonStart(); day < last && I.f_jijie < JiJie.冬; day = NextSeasonStart())
                f_day = day;
        f_day = last;
        if (I.f_diaodong_cd > 0) I.f_diaodong_cd = Math.Max(0, I.f_diaodong_cd - days);
    }

    /// <summary>Today, when the season lags behind.</summary>
    static int NextSeasonStart() => Math.Max(f_day, ((int)I.f_jijie + 1) * GameDay.DaysInSeason);

    static void BeginNextSeason()
    {
        I.f_jijie++;
        CityManager.ChangeSeason();
        CamaraManager.ChangeSeason();
        if (I.f_jijie != JiJie.秋) return;
        CitySettlement.HarvestPaddies();
        GameJiYaoManager.CheckJiYao();
    }
}
