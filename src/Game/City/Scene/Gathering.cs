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
        IEnumerable<M_S_WuJiang> There(string place) =>
            M_S_WuJiang.By_suozai(place).Where(person => person.f_isdengchang && person.f_sheshi == facility);
        var townspeople = There(city).Concat(There(CityPoints.Everywhere))
            .Where(person => person.f_npctype is NPCType.NPC or NPCType.事件);
        var generals = There(city).Where(person => person is { f_npctype: NPCType.武将, f_isdead: false, f_shili: not "" });
        return [.. townspeople.OrderBy(person => person.Index), .. generals];
    }

    /// <summary>Rulers and governors, then town people, then the others; within each the most notable first.</summary>
    public static List<M_S_WuJiang> SortSheShiWuJiang(IEnumerable<M_S_WuJiang> persons) =>
        [.. persons.OrderBy(Precedence).ThenByDescending(person => person.f_rare)];

    /// <summary>In cells from the facility's own, for one of <paramref name="max"/> persons.</summary>
    public static Vector2 GetNPCPos(int index, int max) => (max <= FewPlaces.Length ? FewPlaces : ManyPlaces).ElementAtOrDefault(index);

    static int Precedence(M_S_WuJiang person) => person.IsGovernorOrRuler() ? 0 : person.f_npctype == NPCType.NPC ? 1 : 2;
}
