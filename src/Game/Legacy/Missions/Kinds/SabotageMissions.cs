namespace Fenggu.Game;

/// <summary>放火: burns the treasury or the granary, as it happens.</summary>
public sealed class Msn_FangHuo() : SabotageWork("火计")
{
    protected override bool IsWorthIt(M_S_City neighbour) => neighbour is { f_zijin: > 3000, f_liangcao: > 35000 };

    protected override string Harm(M_S_City target, Attempt attempt)
    {
        var hitsGrain = RandomA.Range(0, 2) == 1;
        var loss = hitsGrain ? AtMost(Mathf.RoundToInt(attempt.Yield(1)), target.f_liangcao) : AtMost(attempt.Amount, target.f_zijin);
        if (hitsGrain) target.f_liangcao -= loss;
        else target.f_zijin -= loss;
        return Report(target, hitsGrain ? "粮草减少了" : "资金减少了", loss);
    }
}

/// <summary>破坏: damages the walls.</summary>
public sealed class Msn_PoHuai() : SabotageWork("破坏", weighsAll: true)
{
    protected override bool IsWorthIt(M_S_City neighbour) => neighbour.f_naijiu > 0.5f * neighbour.f_maxnaijiu;

    protected override string Harm(M_S_City target, Attempt attempt)
    {
        var loss = Bite(attempt.Amount, target.f_naijiu, rest: 1);
        target.f_naijiu -= loss;
        return Report(target, "城防耐久降低了", loss);
    }
}

/// <summary>煽动: stirs up the people.</summary>
public sealed class Msn_ShanDong() : SabotageWork("煽动")
{
    protected override string Harm(M_S_City target, Attempt attempt)
    {
        var loss = AtMost(attempt.Amount, target.f_fanrongdu);
        target.f_fanrongdu -= loss;
        return Report(target, "繁荣度下降了", loss);
    }
}

/// <summary>游说: talks soldiers into going home.</summary>
public sealed class Msn_YouShui() : SabotageWork("笼络")
{
    protected override bool IsWorthIt(M_S_City neighbour) => neighbour.Soldiers() > 0.4f * neighbour.f_maxbingli;

    protected override string Harm(M_S_City target, Attempt attempt)
    {
        var loss = Bite(attempt.Amount, target.Soldiers(), rest: 100);
        Desert(target, loss);
        return Report(target, "兵力减少了", loss);
    }

    /// <summary>From every unit by its size.</summary>
    static void Desert(M_S_City city, int deserters)
    {
        var soldiers = city.Soldiers();
        foreach (var unit in city.GetBuQus().Where(unit => unit.f_qty > 0))
        {
            var gone = (int)((long)deserters * unit.f_qty / soldiers);
            soldiers -= unit.f_qty;
            deserters -= gone;
            unit.Grow(-gone);
            unit.f_upgradenumbers = Math.Min(unit.f_upgradenumbers, unit.f_qty);
        }
    }
}

/// <summary>离间: shakes the loyalty of one general; the less his sense of duty, the more.</summary>
public sealed class Msn_LiJian() : SabotageWork("离间", weighsAll: true)
{
    protected override bool IsWorthIt(M_S_City neighbour) => Waverers(neighbour).Count > 0;

    protected override string Waiting(M_S_Mission mission) => $"奇怪的流言开始在{Marked(Target(mission).ShowName())}流传...";

    protected override string Harm(M_S_City target, Attempt attempt)
    {
        if (RandomA.Pick(Waverers(target)) is not { } victim) return $"{Marked(target.ShowName())}上下一心，流言不攻自破。";
        victim.f_zhongcheng -= AtMost(Mathf.CeilToInt(attempt.Yield() * ((1 - victim.f_yili) * 0.5f + 1)), victim.f_zhongcheng);
        return $"{Marked(target.ShowName())}的武将{Marked(victim.FullName())}忠诚下降了。";
    }

    static List<M_S_WuJiang> Waverers(M_S_City city) => M_S_WuJiang.By_suoshu(city.f_name)
        .FindAll(person => person is { f_npctype: NPCType.武将, f_shenfen: ShenFen.一般, f_yili: < 3 } && person.isDengChang());
}
