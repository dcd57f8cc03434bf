namespace Fenggu.Game;

/// <summary>Decides how many officers each city of a faction should have, and releases those it has too many.</summary>
static class Staffing
{
    public static List<M_S_City> Plan(M_S_ShiLi faction)
    {
        var player = ZhuJue.I;
        var (cities, officers) = (player.f_shili == faction.f_name ? player.f_shenfen : ShenFen.一般) switch
        {
            ShenFen.太守 => BesideGoverningPlayer(faction),
            ShenFen.君主 => UnderRulingPlayer(faction),
            _ => (faction.GetCities(), faction.Officers().Count),
        };
        SetQuotas(cities, officers);
        foreach (var city in cities) ReleaseSurplus(city);
        return cities;
    }

    /// <summary>Of a grade that may govern, and not governing yet.</summary>
    static bool IsDueForPost(M_S_WuJiang officer) => officer.f_guanjie >= GuanJie.五品 && officer.f_shenfen.isNormal();

    static List<M_S_WuJiang> OfficersOutside(M_S_ShiLi faction, List<M_S_City> cities) =>
        faction.Officers().FindAll(officer => !cities.Exists(city => city.f_name == officer.f_suoshu));

    static (List<M_S_City>, int) BesideGoverningPlayer(M_S_ShiLi faction)
    {
        var players = faction.GetCities().FindAll(city => city.IsGovernedByPlayer());
        var others = faction.GetCities().FindAll(city => !city.IsGovernedByPlayer());
        var officers = OfficersOutside(faction, players).Count;
        if (others.Count > 0) return (others, officers);
        if (players.Count < 2) return (players, faction.Officers().Count);
        var poorest = players.Where(city => city != ZhuJue.City).MinBy(city => city.f_fanrongdu)!;
        GiveUp(poorest, ZhuJue.City!);
        return ([poorest], officers);
    }

    static void GiveUp(M_S_City city, M_S_City home)
    {
        city.f_taishou = "";
        var lord = ZhuJue.ShiLi!.GetJunZhu()!.FullName();
        WarReports.Add($"[em2]{lord}[/em2]失了治所，移驻[em1]{city.ShowName()}[/em1]，此城不再归您治理。", Concern.Personal);
        foreach (var officer in city.GetWuJiangs())
        {
            officer.ServeIn(home);
            WarReports.Add($"您的下属{Posting.Named(officer)}被调任到您治下的[em1]{home.ShowName()}[/em1]赴任。", Concern.OwnSide);
        }
    }

    static (List<M_S_City>, int) UnderRulingPlayer(M_S_ShiLi faction)
    {
        if (ZhuJue.City is not { } seat) seat = SeatRulingPlayer(faction);
        var entrusted = faction.GetCities().FindAll(city => city.IsGovernedByAnother() && city.f_weiren_wujiang);
        var officers = OfficersOutside(faction, [.. faction.GetCities().Except(entrusted)]);
        if (entrusted.Count > 0) return (entrusted, officers.Count);
        foreach (var officer in officers) officer.ServeIn(seat);
        return ([], 0);
    }

    /// <summary>His seat has fallen: he takes the richest city left, one without a governor of its own if there is any.</summary>
    static M_S_City SeatRulingPlayer(M_S_ShiLi faction)
    {
        var seat = faction.GetCities().OrderBy(CityFacts.IsGovernedByAnother).ThenByDescending(city => city.f_fanrongdu).First();
        Posting.Send(ZhuJue.I, seat);
        return seat;
    }

    static void SetQuotas(List<M_S_City> cities, int officers)
    {
        if (cities.Count == 0) return;
        var left = officers;
        void Deal(List<M_S_City> to, int passes)
        {
            for (var pass = 0; pass < passes; pass++)
                foreach (var city in to.Take(left))
                {
                    city.f_temp_int++;
                    left--;
                }
        }
        foreach (var city in cities) city.f_temp_int = 0;
        var front = Relations.Front(cities);
        Deal(cities, 2);
        Deal(front, 3);
        Deal(Relations.Borderland(cities), Math.Min(5, officers / cities.Count) - 2);
        Deal(front, 5);
        while (left > 0) Deal(cities, 1);
    }

    static void ReleaseSurplus(M_S_City city)
    {
        var officers = city.GetWuJiangs().OrderBy(officer => officer.f_shenfen).ToList();
        if (city.f_taishou == "") officers.ForEach(Posting.Release);
        else if (officers.Count > city.f_temp_int)
        {
            while (officers.Count > Math.Max(1, city.f_temp_int)) ReleaseOne(officers);
        }
        else if (officers.Contains(ZhuJue.I) && IsDueForPost(ZhuJue.I)) Posting.Release(ZhuJue.I);
    }

    static void ReleaseOne(List<M_S_WuJiang> officers)
    {
        var due = officers.FindAll(IsDueForPost);
        var duePlayer = due.Find(officer => officer.IsPlayer());
        var leaving = duePlayer ?? RandomA.One(due.Count > 0 ? due : officers[1..]);
        if (leaving != duePlayer) leaving.f_shenfen = ShenFen.一般;
        Posting.Release(leaving);
        officers.Remove(leaving);
    }
}
