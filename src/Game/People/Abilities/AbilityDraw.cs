namespace Fenggu.Game;

/// <summary>
/// How a rating becomes six sub-abilities: they average 40 % of it plus a quarter of a percent a point, and up to 10 % more.
/// </summary>
public static class AbilityDraw
{
    public const int SubsPerRating = 6;
    const int FullAbove = 94;

    /// <summary>Draws the sum of the six sub-abilities under a rating.</summary>
    public static int RandomValue(int shuxing)
    {
        var bonus = shuxing * 0.025f / 10;
        return Mathf.RoundToInt(Session.Dice.Range(bonus + 0.4f, bonus + 0.5f) * shuxing) * SubsPerRating;
    }

    /// <summary>A value moved by -10 to +9, kept within 1 to 100.</summary>
    public static int RandomNengli(int value) => Math.Clamp(value + Session.Dice.Range(0, 20) - 10, 1, 100);

    /// <summary>Deals points to slots in small steps. A slot above the limit takes no more; what they can't hold is dropped.</summary>
    public static int[] Spread(int total, int fullAbove = FullAbove, int count = SubsPerRating)
    {
        var slots = new int[count];
        for (var left = Math.Min(total, count * (fullAbove + 1)); left > 0;)
        {
            var step = Math.Min(left, Session.Dice.Range(1, 8));
            var slot = Session.Dice.Range(0, count);
            if (slots[slot] > fullAbove) continue;
            slots[slot] += step;
            left -= step;
        }
        return slots;
    }

    /// <summary>Draws all thirty sub-abilities of a person, historical or in play, into his ability row.</summary>
    public static void RandomShuXing(Row person, Row abilities)
    {
        foreach (var rating in M_G_Attribute.Ratings)
            foreach (var (sub, value) in M_G_Attribute.Subs(rating.f_type).Zip(Spread(RandomValue(rating.In(person)))))
                abilities.Set(sub.f_dbname, value);
    }
}
