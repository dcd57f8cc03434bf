namespace Fenggu.Game;

/// <summary>武官: the duties and rights of a military official.</summary>
public static partial class WuGuanManager
{
    /// <summary>The duties, as their points and prizes name them: patrol, tournament, recruiting, camp raid, wanted men, bandits.</summary>
    public const string _巡城 = "巡城", _比武 = "比武", _募兵 = "募兵", _劫营 = "劫营", _通缉 = "通缉", _剿匪 = "剿匪";

    /// <summary>The grade from which a duty is laid out at the start of a year.</summary>
    public static GuanJie OpensAt(string duty) => duty switch
    {
        _比武 => GuanJie.八品,
        _募兵 or _通缉 => GuanJie.七品,
        _劫营 => GuanJie.六品,
        _剿匪 => GuanJie.四品,
        _ => GuanJie.九品,
    };

    public static bool IsOpen(string duty) => ZhuJue.I.f_guanjie >= OpensAt(duty);

    /// <summary>The person's entry of nine values, one a grade. A ruler gets the last, one without a grade the first.</summary>
    public static int GetValueByGuanJie(M_S_WuJiang person, int[] values) =>
        person.IsRuler() ? values[^1] : values[person.f_guanjie == GuanJie.无 ? 0 : (int)person.f_guanjie];

    /// <summary>A cool-down that reaches into the new year goes on by its calendar.</summary>
    public static void SeasonStart()
    {
        foreach (var point in M_S_CityPoint.FindEntities(point => point.f_in_cd && IsOpen(point.f_param_str)))
            point.f_cd_finishday -= GameDay.DaysInYear;
        LayOut();
    }

    /// <summary>Shows the duties that the player's grade allows, where they can be done, and draws their prizes.</summary>
    public static void LayOut()
    {
        var faction = ZhuJue.I.f_shili;
        M_S_ZhiQuanReward.ForEachEntity(prize => prize.Delete());
        RefreshPoints(_巡城, owner => Relations.IsHostile(faction, owner));
        RefreshPoints(_比武, _ => false);
        RefreshPoints(_募兵, _ => false);
        RefreshPoints(_劫营, owner => owner == faction);
        if (IsOpen(_比武)) DutyPrizes.StockTournaments();
        if (IsOpen(_通缉)) WantedMen.Renew();
        if (IsOpen(_剿匪)) Lairs.Renew();
    }

    public static void Prepare(M_S_CityPoint cityPoint)
    {
        switch (cityPoint.f_param_str)
        {
            case _巡城: GameWindow.ShowXunChengWindow().init(cityPoint); break;
            case _比武: GameWindow.ShowBiWuWindow().init(cityPoint); break;
            case _募兵: GameWindow.ShowMuBingWindow().init(cityPoint); break;
            case _劫营: GameWindow.ShowJieYingWindow().init(cityPoint); break;
        }
    }

    public static void StartBiWu(M_S_CityPoint point) => Tournament.Start(point);

    /// <summary>The blueprints to be won at a tournament.</summary>
    public static string GetBiWuReward(M_S_CityPoint point) =>
        DutyPrizes.Of(_比武, point.f_name).Select(prize => prize.ColoredName()).Join(" · \n");

    public static int RandomZhenXing() => (int)Skirmish.RandomZhenXing();

    internal static M_S_City City(this M_S_CityPoint point) => M_S_City.Require(point.f_city);

    /// <summary>The chronicle's line for a duty done in a city.</summary>
    static void Record(string duty, M_S_City city, string gains) =>
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}在{Life.MingCi(city.ShowName())}进行了{Life.MingCi(duty)}，获得了{gains}。");

    static int ByGrade(int[] values) => GetValueByGuanJie(ZhuJue.I, values);

    static void RefreshPoints(string duty, Func<string, bool> isHiddenUnder)
    {
        if (!IsOpen(duty)) return;
        foreach (var point in CityPoints.OfDuty(duty)) point.f_ishide = isHiddenUnder(M_S_City.GetEntity(point.f_city)?.f_shili ?? "");
    }
}
