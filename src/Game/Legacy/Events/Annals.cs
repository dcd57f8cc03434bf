namespace Fenggu.Game;

/// <summary>What the older events ask of the world and do to it, by the names of its rows. A missing row fails every test.</summary>
static class Annals
{
    const int FullMorale = 100, Walls = 1000;

    public static M_S_WuJiang? Person(string name) => M_S_WuJiang.GetEntity(name);

    public static bool YearIs(int first, int last) => Option.I.f_nian >= first && Option.I.f_nian <= last;

    public static bool Alive(params string[] persons) => persons.All(name => Person(name) is { f_isdead: false });

    /// <summary>They live and belong to the faction; the empty name means to none.</summary>
    public static bool Serve(string faction, params string[] persons) =>
        Alive(persons) && persons.All(name => Person(name)!.f_shili == faction);

    public static bool Stand(params string[] factions) => factions.All(name => M_S_ShiLi.GetEntity(name) is { f_isfinished: false });

    public static bool Holds(string faction, params string[] cities) => cities.All(name => M_S_City.GetEntity(name)?.f_shili == faction);

    public static bool Waits(string eventName) => M_S_LiShiEvent.GetEntity(eventName)?.f_status == LiShiEventStatus.未发生;

    public static bool Runs(string eventName) => M_S_LiShiEvent.GetEntity(eventName)?.f_status == LiShiEventStatus.发生中;

    public static bool IsOver(string eventName) => M_S_LiShiEvent.GetEntity(eventName)?.f_status == LiShiEventStatus.已完成;

    public static void Enlist(M_S_WuJiang person, string faction, string city)
    {
        person.f_shili = faction;
        person.f_suoshu = city;
        person.f_suozai = city;
    }

    /// <summary>Sets the friendliness of two factions, both ways.</summary>
    public static void Relate(string one, string other, int friendliness)
    {
        foreach (var (from, to) in new[] { (one, other), (other, one) })
            M_S_ShiLiGuanXi.FindEntity(row => row.f_shili1?.f_name == from && row.f_shili2?.f_name == to)?.f_youhao = friendliness;
    }

    /// <summary>A siege that is only shown: history has settled its outcome.</summary>
    public static void Besiege(string name, Host attacker, Host defender)
    {
        var battle = M_S_Battle.NewEntity();
        battle.f_showname = name;
        battle.f_islishi = true;
        battle.f_attack_city = Mobilise(attacker.City);
        battle.f_attack_shibing = attacker.Soldiers;
        battle.f_attack_wujiang = attacker.Generals;
        battle.f_defence_city = Mobilise(defender.City);
        battle.f_defen_shibing = defender.Soldiers;
        battle.f_defen_wujiang = defender.Generals;
        battle.f_attack_shiqi = FullMorale;
        battle.f_defen_shiqi = FullMorale;
        battle.f_defen_naijiu = Walls;
    }

    public static M_S_Battle? Siege(string name) => M_S_Battle.FindEntity(battle => battle.f_showname == name);

    static M_S_City Mobilise(string name)
    {
        var city = M_S_City.Require(name);
        city.f_fangzhen = FangZhen.无为而治;
        city.f_status = CityStatus.战时;
        return city;
    }

    public sealed record Host(string City, string General, int Soldiers)
    {
        public List<M_S_WuJiang> Generals => Person(General) is { } general ? [general] : [];
    }
}
