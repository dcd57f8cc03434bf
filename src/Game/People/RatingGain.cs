namespace Fenggu.Game;

/// <summary>Experience that somebody has gained in a main rating, and where he stood before.</summary>
public sealed record RatingGain(M_S_WuJiang Person, MissionAttr Kind, int Before, int ExperienceBefore, int Experience)
{
    public const int PerPoint = 100;

    public int After => RatingWith(Experience);

    public int Points => After - Before;

    public static RatingGain Give(M_S_WuJiang person, MissionAttr kind, int experience)
    {
        var gain = new RatingGain(person, kind, person.Rating(kind), person.Get<int>(kind.ExperienceColumn()), experience);
        person.Set(kind.RatingColumn(), gain.After);
        person.Set(kind.ExperienceColumn(), (gain.ExperienceBefore + experience) % PerPoint);
        return gain;
    }

    public int RatingWith(int experience) => Before + (ExperienceBefore + experience) / PerPoint;
}
