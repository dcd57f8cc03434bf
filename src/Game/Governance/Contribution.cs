namespace Fenggu.Game;

/// <summary>贡献: what governing earns the player. A ruler's also counts toward his noble rank.</summary>
static class Contribution
{
    public static void Credit(int points)
    {
        ZhuJue.I.f_gongxian += points;
        ZhuJue.f_niangongxian += points;
        if (ZhuJue.I.IsRuler()) Option.f_junzhuexp += points;
    }
}
