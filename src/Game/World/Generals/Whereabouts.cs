namespace Fenggu.Game;

/// <summary>Who is to be met where this year: clerks, dealers, wandering masters and generals.</summary>
public static class Whereabouts
{
    const int PlacesAtHome = 8, PlacesInFacility = 3;

    [Step<YearStart>(YearStart.Townspeople)]
    public static void PlaceTownspeople()
    {
        OpenOffices();
        MoveWanderer("华佗", "医师");
        MoveWanderer("左慈", "术士");
    }

    /// <summary>Decides which clerks and dealers of the cities receive the player, by his place in the faction.</summary>
    public static void OpenOffices()
    {
        var player = ZhuJue.I;
        foreach (var person in M_S_WuJiang.All.Where(person => person.f_npctype == NPCType.NPC))
        {
            var city = M_S_City.GetEntity(person.f_suozai);
            person.f_isdengchang = person.f_zhiye switch
            {
                "长史" => player.IsGovernorOrRuler() && city?.f_taishou == player.f_name,
                "校尉" => false,
                "主簿" => player.f_shenfen.isNormal() && person.f_suozai == player.f_suoshu,
                "主记" => city?.f_shili == player.f_shili,
                "米商" => player.IsGovernorOrRuler() && city?.f_shili == player.f_shili,
                _ => person.f_isdengchang,
            };
        }
    }

    /// <summary>Decides in which facility of his city each general is met this year; some are met in none.</summary>
    [Step<YearStart>(YearStart.Facilities)]
    public static void PlaceGenerals()
    {
        foreach (var city in M_G_City.All)
        {
            var places = MeetingPlaces(city);
            foreach (var general in M_S_WuJiang.By_suozai(city.f_name).Where(person => person.IsGeneralInPlay() && person.f_shili != ""))
                general.f_sheshi = general.IsGovernorOrRuler() ? "官署" : places.Count > 0 ? RandomA.Take(places) : "";
        }
    }

    static List<string> MeetingPlaces(M_G_City city) =>
    [
        .. Enumerable.Repeat("", PlacesAtHome),
        .. M_G_SheShi.All.Where(facility => facility.f_citytype == city.f_citytype && facility.f_sheshiname != "官邸")
            .SelectMany(facility => Enumerable.Repeat(facility.f_sheshiname, PlacesInFacility)),
    ];

    /// <summary>The famous master takes the place of one of his trade, who steps aside for the year.</summary>
    static void MoveWanderer(string name, string trade)
    {
        if (M_S_WuJiang.GetEntity(name) is not { } master) return;
        master.f_isknow = false;
        var colleagues = M_S_WuJiang.FindEntities(person => person.f_zhiye == trade && person != master);
        if (RandomA.Pick(colleagues.FindAll(person => person.f_isdengchang)) is not { } host) return;
        master.f_suozai = host.f_suozai;
        foreach (var colleague in colleagues) colleague.f_isdengchang = colleague.f_suozai != master.f_suozai;
    }
}
