namespace Fenggu.Game;

/// <summary>方针: what each city sets out to do this year, war included.</summary>
public static class Directions
{
    /// <summary>The factions open this year's sieges, the larger ones first; every other city gets a direction and may build.</summary>
    public static void Decide()
    {
        YearsDirection.DropOffers();
        var owned = M_S_City.FindEntities(city => city.HasOwner());
        var sizes = owned.CountBy(city => city.f_shili).ToDictionary();
        var cities = owned.OrderByDescending(city => sizes[city.f_shili]).ToList();
        var rivals = sizes.Keys.ToDictionary(faction => faction, Relations.Rival);
        foreach (var city in cities)
        {
            city.f_fangzhen_confirm = false;
            if (IsUndecided(city) && MayAttack(city)) ConsiderAttack(city, rivals[city.f_shili]);
        }
        foreach (var city in cities.Where(IsUndecided)) new CityPlan(city, RulersInstruction(city)).CarryOut();
        foreach (var city in M_S_City.FindEntities(city => !city.HasOwner() && IsUndecided(city))) city.f_fangzhen = FangZhen.无为而治;
    }

    /// <summary>The direction a city would choose by itself. Changes nothing.</summary>
    public static FangZhen OwnChoice(M_S_City city) => new CityPlan(city, CityWeiRenFaZhen.均衡).DrawDirection();

    /// <summary>Whether the officers of a city that the player runs are for an attack this year.</summary>
    public static bool FavoursAttack(M_S_City city)
    {
        var player = ZhuJue.I;
        var rival = Relations.Rival(city.f_shili);
        var weakest = M_S_City.All
            .Where(own => player.f_shenfen == ShenFen.太守 ? own.IsGovernedByPlayer() : own.f_shili == player.f_shili)
            .SelectMany(own => own.Neighbours())
            .Where(other => other.f_shili != city.f_shili && other.f_status == CityStatus.平常 && IsPrey(other, rival))
            .MinBy(other => CityStrength.Led(other, true));
        return weakest != null && CityStrength.Led(weakest, true) < CityStrength.Led(city, false) && RandomA.Percent(50);
    }

    static bool IsUndecided(M_S_City city) => city.f_fangzhen == FangZhen.待制定 && !city.IsPlayersSeat();

    static bool IsPrey(M_S_City city, string rival) => !city.HasOwner() || city.f_shili == rival;

    static bool IsRuledByPlayer(M_S_City city) => city.f_shili == ZhuJue.I.f_shili && ZhuJue.I.IsRuler();

    static bool MayAttack(M_S_City city) =>
        IsRuledByPlayer(city) ? city.IsGovernedByAnother() && city.f_weiren_battle : !city.IsGovernedByPlayer();

    static CityWeiRenFaZhen RulersInstruction(M_S_City city) =>
        IsRuledByPlayer(city) && city.IsGovernedByAnother() ? city.f_weiren_fangzhen : CityWeiRenFaZhen.均衡;

    static void ConsiderAttack(M_S_City city, string rival)
    {
        var target = city.Neighbours()
            .Where(other => IsPrey(other, rival) && other is { f_fangzhen: FangZhen.待制定, f_ismianzhan: false })
            .MinBy(other => CityStrength.Of(other, true));
        if (target is null) return;
        if (CityStrength.Of(target, true) < CityStrength.Of(city, false) && RandomA.Percent(city.f_jingongyuwang)) Sieges.Declare(city, target);
        else city.f_jingongyuwang += Ambition(city.GetShiLi()?.GetJunZhu()) + Ambition(city.GetTaiShou());
    }

    static int Ambition(M_S_WuJiang? person) => person?.f_yexin ?? 2;
}
