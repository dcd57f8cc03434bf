namespace Fenggu.Game;

/// <summary>委任: what a ruler tells a governor: what to develop, whether he may attack, and whether he may move generals.</summary>
public readonly record struct Mandate(CityWeiRenFaZhen Development, bool MayFight, bool MayStaff)
{
    public static Mandate Of(M_S_City city) => new(city.f_weiren_fangzhen, city.f_weiren_battle, city.f_weiren_wujiang);
}

/// <summary>任命太守: a ruler gives his other cities governors, or keeps them in his own hand.</summary>
public static class Governors
{
    public static List<M_S_WuJiang> Candidates(M_S_City city) => city.GetWuJiangs().FindAll(person => person.f_guanjie >= GuanJie.五品);

    /// <summary>Nobody, where the player governs it himself.</summary>
    public static M_S_WuJiang? DeputyOf(M_S_City city) => city.IsGovernedByAnother() ? city.GetTaiShou() : null;

    public static void Appoint(M_S_City city, M_S_WuJiang? governor, Mandate mandate)
    {
        DeputyOf(city)?.f_shenfen = ShenFen.一般;
        governor?.f_shenfen = ShenFen.太守;
        city.f_taishou = (governor ?? ZhuJue.I).f_name;
        (city.f_weiren_fangzhen, city.f_weiren_battle, city.f_weiren_wujiang) = governor == null ? default : mandate;
        ZhengCe.UpdateZhengCe(city.f_name);
        ZhengTingManager.ResetCityPoints();
        Whereabouts.OpenOffices();
    }
}
