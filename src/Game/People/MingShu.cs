namespace Fenggu.Game;

/// <summary>命数: each year favours one activity and warns of another; doing either moves the player's fate.</summary>
public static class MingShu
{
    public static void Random()
    {
        var activities = Enum.GetValues<XingWei>().Where(activity => activity != XingWei.论道).ToList();
        Option.I.f_ming_yi = RandomA.Take(activities);
        Option.I.f_ming_ji = RandomA.Take(activities);
    }

    public static void Do(XingWei xingWei)
    {
        var least = ZhuJue.f_old switch { < 30 => 1, < 45 => 2, < 60 => 3, _ => 4 };
        var amount = RandomA.Range(least, least + 3);
        var life = Option.I;
        if (xingWei == life.f_ming_yi) life.f_mingshu = Math.Min(life.f_mingshu + amount, 100);
        else if (xingWei == life.f_ming_ji) life.f_mingshu = Math.Max(life.f_mingshu - amount, 0);
    }
}
