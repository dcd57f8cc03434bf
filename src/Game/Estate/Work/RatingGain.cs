namespace Fenggu.Game;

/// <summary>Experience that somebody has gained in a main rating, and where he stood before.</summary>
public sealed record RatingGain(M_S_WuJiang Person, MissionAttr Kind, int Before, int ExperienceBefore, int Experience)
{
    public const int PerPoint = 100;
    const int Band = 10;
    const float Pace = 2.5f;

    public int After => RatingWith(Experience);

    public static RatingGain Give(M_S_WuJiang person, MissionAttr kind, int experience)
    {
        var gain = new RatingGain(person, kind, person.Rating(kind), person.Get<int>(kind.ExperienceColumn()), experience);
        person.Set(kind.RatingColumn(), gain.After);
        person.Set(kind.ExperienceColumn(), (gain.ExperienceBefore + experience) % PerPoint);
        return gain;
    }

    /// <summary>What a lesson is worth at a rating. The table has an entry for every ten points and reads 1 beyond its end.</summary>
    public static float Worth(int[] table, int rating)
    {
        int Entry(int band) => band < table.Length ? table[band] : 1;
        var (from, to) = (Entry(rating / Band), Entry(rating / Band + 1));
        return (from + rating % Band / (float)Band * (to - from)) * Pace;
    }

    public int RatingWith(int experience) => Before + (ExperienceBefore + experience) / PerPoint;
}
