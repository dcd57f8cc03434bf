namespace Fenggu.Game;

/// <summary>巩固: the besieged strengthen their walls.</summary>
public sealed class Msn_GongGu() : SiegeWork(new(MissionAttr.内政, "修筑"), weight: 85, importance: 110)
{
    protected override bool IsAttack(M_S_City city) => false;

    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        siege.Battle.f_defen_naijiu += attempt.Amount;
        return siege.Tell($"我方城防耐久提高了{Marked(attempt.Amount)}。");
    }
}

/// <summary>鼓舞: a doubter in the own ranks is won over, and the army with him.</summary>
public sealed class Msn_GuWu() : SiegeWork(new(MissionAttr.文才), weight: 85, importance: 80)
{
    protected override string Waiting(M_S_Mission mission) => "与军中将领讨论中...";

    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        siege.Strengthen(morale: attempt.Amount);
        return siege.Tell($"我军士气提升了{Marked(attempt.Amount)}。");
    }
}

/// <summary>戒备: sentries that the player posts himself foil one of the enemy's ruses.</summary>
public sealed class Msn_JieBei() : SiegeWork(new(MissionAttr.内政, "警备"), weight: 75, importance: 0)
{
    public const string TemplateName = "加强戒备";

    protected override bool IsCalledFor(M_S_City city, PendingSiege siege) =>
        city == ZhuJue.City && ZhuJue.I.f_guanjie >= M_G_Mission.GetEntity(TemplateName)?.f_guanjie[0];

    protected override string Waiting(M_S_Mission mission) => "岗哨布置中...";

    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        if (attempt.Performer?.IsPlayer() != true) return "";
        var ruses = M_S_Mission.FindEntities(row => row.f_city == siege.EnemyCity && row.f_mission?.f_attrtype == MissionAttr.谋略);
        if (RandomA.Pick(ruses) is not { } foiled) return siege.Tell("我军戒备森严，敌方无隙可乘。");
        var name = foiled.f_showname;
        foiled.Delete();
        return siege.Tell($"成功制止了敌方的{Marked(name)}之计。");
    }
}
