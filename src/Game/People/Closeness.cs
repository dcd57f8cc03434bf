namespace Fenggu.Game;

/// <summary>亲密: how close a person is to the player, from 0 to 100.</summary>
public static class Closeness
{
    public const int Most = 100, Friendship = 60;

    /// <returns>By how much it rose.</returns>
    public static int addQinMi(M_S_WuJiang person, int add)
    {
        var before = person.f_qinmi;
        person.f_qinmi += Math.Clamp(Most - before, 0, add);
        if (before < Friendship && person.f_qinmi >= Friendship) GameChengJiu.Up(ChengJiu.好友);
        return person.f_qinmi - before;
    }
}
