namespace Fenggu.Game;

/// <summary>A person's place in the world: standing, kin, home.</summary>
public static class GeneralFacts
{
    public static bool IsPlayer(this M_S_WuJiang person) => person.f_npctype == NPCType.主角;

    /// <summary>A general or the player, alive and on stage.</summary>
    public static bool IsOfficer(this M_S_WuJiang person) => person.f_npctype.IsWuJiang() && person.isDengChang();

    /// <summary>A general other than the player, alive and on stage.</summary>
    public static bool IsGeneralInPlay(this M_S_WuJiang person) => person.f_npctype == NPCType.武将 && person.isDengChang();

    public static bool IsRuler(this M_S_WuJiang person) => person.f_shenfen == ShenFen.君主;

    public static bool IsGovernorOrRuler(this M_S_WuJiang person) => person.f_shenfen is ShenFen.太守 or ShenFen.君主;

    public static bool IsSubordinate(this M_S_WuJiang person) => person is { f_isteammate: true, f_teammate_type: TeammateType.下属 };

    /// <summary>The first of the shipped families that counts the person, in their order of succession; else nobody.</summary>
    public static IEnumerable<M_S_WuJiang> Clan(this M_S_WuJiang person) =>
        M_G_JiaZu.FindEntity(family => family.f_chengyuans.Contains(person.f_name))
            ?.f_chengyuans.Select(M_S_WuJiang.GetEntity).OfType<M_S_WuJiang>() ?? [];

    public static List<M_S_WuJiang> Officers(this M_S_ShiLi faction) => [.. M_S_WuJiang.By_shili(faction.f_name).Where(IsOfficer)];

    /// <summary>Makes a city the person's home, and puts him there.</summary>
    public static void MoveTo(this M_S_WuJiang person, M_S_City city)
    {
        person.f_suoshu = city.f_name;
        person.f_suozai = city.f_name;
    }

    public static M_S_City? HomeOrWhereabouts(this M_S_WuJiang person) => person.GetSuoShuCity() ?? M_S_City.GetEntity(person.f_suozai);
}
