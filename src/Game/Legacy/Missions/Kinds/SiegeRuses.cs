namespace Fenggu.Game;

/// <summary>攻心: enemy soldiers come over.</summary>
public sealed class Msn_GongXin() : SiegeWork(new(MissionAttr.谋略, "笼络"), weight: 75, importance: 100)
{
    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        var defectors = siege.CutSoldiers(attempt.Amount);
        siege.Strengthen(soldiers: defectors);
        return siege.Tell($"有{Marked(defectors)}敌方士兵倒向我方。");
    }
}

/// <summary>火攻: fire costs the enemy soldiers and morale.</summary>
public sealed class Msn_HuoGong() : SiegeWork(new(MissionAttr.谋略, "火计"), weight: 75, importance: 100)
{
    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        siege.CutSoldiers(attempt.Amount);
        siege.CutMorale(Mathf.RoundToInt(attempt.Yield(1)));
        return siege.Tell("敌方的兵力和士气下降了。");
    }
}

/// <summary>流言: rumours cost the enemy morale.</summary>
public sealed class Msn_LiuYan() : SiegeWork(new(MissionAttr.谋略, "煽动"), weight: 75, importance: 100)
{
    protected override string Support(PendingSiege siege, Attempt attempt) =>
        siege.Tell($"敌军士气下降了{Marked(siege.CutMorale(attempt.Amount))}。");
}

/// <summary>挖掘: the besiegers undermine the walls.</summary>
public sealed class Msn_WaJue() : SiegeWork(new(MissionAttr.谋略, "破坏"), weight: 85, importance: 100)
{
    protected override bool IsAttack(M_S_City city) => true;

    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        var loss = Bite(attempt.Amount, siege.Battle.f_defen_naijiu, rest: 100);
        siege.Battle.f_defen_naijiu -= loss;
        return siege.Tell($"敌方的城防耐久下降了{Marked(loss)}。");
    }
}

/// <summary>伪报: a false report calls a general away, with up to half of the soldiers.</summary>
public sealed class Msn_WeiBao() : SiegeWork(new(MissionAttr.谋略, "伪报"), weight: 75, importance: 60)
{
    protected override bool IsCalledFor(M_S_City city, PendingSiege siege) => siege.Enemies.Count > FewGenerals;

    protected override string Waiting(M_S_Mission mission) => "敌军确定情报中...";

    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        var gullible = siege.Enemies.FindAll(general => general.f_shenfen == ShenFen.一般 && !general.IsPlayer());
        if ((RandomA.Pick(gullible) ?? siege.Enemies.FirstOrDefault()) is not { } leaver) return siege.Tell("敌方已无将可调。");
        siege.Remove(leaver);
        siege.CutSoldiers(Math.Min(siege.EnemySoldiers / 2, attempt.Amount));
        return siege.Tell($"敌方武将{Marked(leaver.FullName())}带兵离开了战场。");
    }
}
