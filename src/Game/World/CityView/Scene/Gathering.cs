namespace Fenggu.Game;

/// <summary>Who is to be met in a facility, and where each of them stands.</summary>
public static class Gathering
{
    public const int MostShown = 8;

    static readonly Vector2[] FewPlaces = [new(0, 3), new(-2, 2), new(2, 2), new(-2, 0), new(2, 0), new(0, 1)];
    static readonly Vector2[] ManyPlaces = [new(0, 3), new(-2, 3), new(2, 3), new(0, 1), new(-2, 1), new(2, 1), new(-2, -1), new(2, -1)];

    /// <summary>The town people, then the generals who serve a faction.</summary>
    public static List<M_S_WuJiang> In(string city, string facility)
    {
        var there = M_S_WuJiang.FindEntities(person => person.f_isdengchang && person.f_sheshi == facility);
        return
        [
            .. there.Where(person => person.f_npctype == NPCType.NPC && (person.f_suozai == city || person.f_suozai == CityPoints.Everywhere)),
            .. there.Where(person => person is { f_npctype: NPCType.武将, f_isdead: false, f_shili: not "" } && person.f_suozai == city),
        ];
    }

    /// <summary>Rulers and governors, then town people, then the others; within each the most notable first.</summary>
    public static List<M_S_WuJiang> Ordered(IEnumerable<M_S_WuJiang> persons) =>
        [.. persons.OrderBy(Precedence).ThenByDescending(person => person.f_rare)];

    /// <summary>In cells from the facility's own, for one of <paramref name="max"/> persons.</summary>
    public static Vector2 GetNPCPos(int index, int max) => (max <= FewPlaces.Length ? FewPlaces : ManyPlaces).ElementAtOrDefault(index);

    static int Precedence(M_S_WuJiang person) => person.IsGovernorOrRuler() ? 0 : person.f_npctype == NPCType.NPC ? 1 : 2;
}
