namespace Fenggu.Game;

/// <summary>The rolls of the rules, all from the session's dice.</summary>
public static class RandomA
{
    /// <summary>From min up to but without max.</summary>
    public static int Range(int min, int max) => Session.Dice.Range(min, max);

    /// <summary>From min to max, both included.</summary>
    public static float Range(float min, float max) => Session.Dice.Range(min, max);

    /// <summary>True so many times in a hundred.</summary>
    public static bool Percent(int chance) => Range(0, 100) < chance;

    /// <summary>One of the items, of which there must be some.</summary>
    public static T One<T>(IReadOnlyList<T> items) => Session.Dice.One(items);

    /// <summary>One of the items, or the default when there is none.</summary>
    public static T? Pick<T>(IReadOnlyList<T> items) => Session.Dice.Pick(items);

    /// <summary>Draws one item out of a list that is not empty.</summary>
    public static T Take<T>(List<T> items)
    {
        var index = Range(0, items.Count);
        var item = items[index];
        items.RemoveAt(index);
        return item;
    }

    /// <summary>
    /// 对手: mostly the best candidate by a column, now and then the second or third, the likelier the closer he comes.
    /// Leaves the list sorted, best first.
    /// </summary>
    public static M_S_WuJiang? DuiShou(List<M_S_WuJiang> duishous, string attr)
    {
        var ranked = duishous.OrderByDescending(person => person.Get<int>(attr)).ToList();
        duishous.Clear();
        duishous.AddRange(ranked);
        for (var place = Math.Min(2, ranked.Count - 1); place > 0; place--)
        {
            int best = ranked[0].Get<int>(attr), own = ranked[place].Get<int>(attr);
            if (Range(0, 100) * (best + own) < 50 * own) return ranked[place];
        }
        return ranked.FirstOrDefault();
    }

    /// <summary>The elements in random order. The list given is left empty.</summary>
    public static List<T> TakeAll<T>(List<T> list)
    {
        var shuffled = new List<T>(list.Count);
        while (list.Count > 0) shuffled.Add(Take(list));
        return shuffled;
    }
}
