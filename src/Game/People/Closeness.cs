namespace Fenggu.Game;

/// <summary>亲密: how close a person is to the player.</summary>
public static class Closeness
{
    public const int Friend = 60, Most = 100;

    /// <summary>As the player reads it: snubs and adventures can carry it past either end.</summary>
    public static int Shown(M_S_WuJiang person) => Math.Clamp(person.f_qinmi, 0, Most);

    /// <summary>A plain gain, whatever the two characters; a new friend counts towards the achievement.</summary>
    public static void Raise(M_S_WuJiang person, int gain)
    {
        var wasFriend = person.f_qinmi >= Friend;
        person.f_qinmi = Math.Min(Most, person.f_qinmi + gain);
        if (!wasFriend && person.f_qinmi >= Friend) GameChengJiu.Up(ChengJiu.好友);
    }
}
