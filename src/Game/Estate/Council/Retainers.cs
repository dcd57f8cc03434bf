namespace Fenggu.Game;

/// <summary>
/// 门客: the retainers of the council hall. They are counted, not named: hired, sent out for a year, and paid for on return.
/// </summary>
public static class Retainers
{
    public const int Price = 20;
    const float GoodHousekeeping = 1.2f;

    public static M_S_FuDiSheShi Hall => Mansion.Facility(Mansion.Council);

    public static int Kept => Hall.f_value_int;

    public static int Capacity => Hall.f_params_int[0];

    public static int Idle => Kept - M_S_MenKeRenWu.All.Where(task => task.f_issend).Sum(task => task.f_renshu_qty);

    /// <summary>The year is over and its rewards wait. Finished and open tasks never stand together.</summary>
    public static bool AreBack => M_S_MenKeRenWu.All is [{ f_isfinish: true }, ..];

    /// <summary>The one task that takes any number of hands and pays by the head.</summary>
    public static M_S_MenKeRenWu? PaidWork => M_S_MenKeRenWu.FindEntity(task => !task.f_isrenwu);

    public static List<M_S_MenKeRenWu> Tasks =>
        [.. M_S_MenKeRenWu.All.OrderBy(task => task.f_isrenwu).ThenByDescending(task => task.f_rare)];

    public static bool Hire(int count)
    {
        if (ZhuJue.f_gold < count * Price)
        {
            GameResult.Say("资金不足", ResultType.BAD);
            return false;
        }
        ZhuJue.f_gold -= count * Price;
        Hall.f_value_int += count;
        return true;
    }

    public static bool Send(M_S_MenKeRenWu task)
    {
        if (Idle < task.f_renshu_qty)
        {
            GameResult.Say("门客人数不足", ResultType.BAD);
            return false;
        }
        task.f_issend = true;
        return true;
    }

    public static void Employ(M_S_MenKeRenWu work, int hands)
    {
        work.f_renshu_qty = Math.Clamp(hands, 0, work.f_maxrenshu);
        work.f_rewardqty = work.f_renshu_qty * work.f_eachqty;
        work.f_issend = work.f_renshu_qty > 0;
    }

    /// <summary>Pays for finished tasks. With the last of them the hall deals new ones.</summary>
    public static void Collect(IEnumerable<M_S_MenKeRenWu> tasks)
    {
        var finished = M_S_MenKeRenWu.All.Intersect(tasks).Where(task => task.f_isfinish).Reverse().ToList();
        if (finished.Count == 0) return;
        GameResult.Begin();
        var isHelped = SpouseHelp.Announce("精打细算");
        (isHelped ? SE.OK2 : SE.OK1).Play();
        foreach (var task in finished)
        {
            Pay(task, isHelped ? Mathf.CeilToInt(task.f_rewardqty * GoodHousekeeping) : task.f_rewardqty);
            task.Delete();
        }
        if (M_S_MenKeRenWu.CountEntities == 0) YiShiTingManager.RandomRenWu();
    }

    static void Pay(M_S_MenKeRenWu task, int amount)
    {
        if (task.f_iszijin) ZhuJue.f_gold += amount;
        else CangKu.AddCaiLiao(task.f_cailiao!.f_name, amount);
        GameResult.Append(task.f_iszijin ? $"获得资金{amount}" : $"获得「{task.f_cailiao!.f_showname}」×{amount}", ResultType.GOOD);
    }
}
