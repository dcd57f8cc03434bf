namespace Fenggu.Game;

/// <summary>Changes one side's armies on the battlefield of the player's city. No city offers it, and it never completes.</summary>
public abstract class BattlefieldPlus(bool isEnemy) : MissionPlus
{
    const float MostSoldiers = 0.1f;
    const int LeastMorale = 5, MostMorale = 10;

    int Sign => isEnemy ? -1 : 1;

    /// <summary>Changes the armies, and says how.</summary>
    protected abstract string Change(List<M_S_Army> armies);

    protected override string Affect(M_S_Mission mission)
    {
        var home = ZhuJue.City!;
        // After its ground, a battlefield names the attacking and the defending city.
        var role = home.f_fangzhen == FangZhen.攻城略地 ? 1 : 2;
        var field = M_S_MapPoint.FindEntity(point =>
            point.f_type == MapPointType.战场 && point.f_param.ElementAtOrDefault(role) == home.f_name);
        if (field == null) return "";
        var armies = M_S_Army.By_zhanchang(field)
            .FindAll(army => isEnemy ? army.f_armytype == ArmyType.敌军 : army.f_armytype is ArmyType.自军 or ArmyType.友军);
        return $"{Marked(field.f_showname)}中{Change(armies)}";
    }

    /// <returns>The soldiers who came or went.</returns>
    protected int ChangeSoldiers(List<M_S_Army> armies)
    {
        var before = armies.Sum(army => army.f_binngli);
        foreach (var army in armies) army.f_binngli += Sign * Mathf.RoundToInt(RandomA.Range(0, MostSoldiers) * army.f_binngli);
        return Math.Abs(armies.Sum(army => army.f_binngli) - before);
    }

    protected string ChangeMorale(List<M_S_Army> armies, string news)
    {
        foreach (var army in armies) army.f_shiqi += Sign * RandomA.Range(LeastMorale, MostMorale + 1);
        return news;
    }
}

/// <summary>兵力: the player's side gains soldiers.</summary>
public sealed class BattleFriendBingLiPlus() : BattlefieldPlus(isEnemy: false)
{
    protected override string Change(List<M_S_Army> armies) => $"我军兵力增加了{ChangeSoldiers(armies)}。";
}

/// <summary>兵力: the enemy loses soldiers.</summary>
public sealed class BattleEnemyBingLiPlus() : BattlefieldPlus(isEnemy: true)
{
    protected override string Change(List<M_S_Army> armies) => $"敌军兵力减少了{ChangeSoldiers(armies)}。";
}

/// <summary>士气: the player's side gains morale.</summary>
public sealed class BattleFriendShiQiPlus() : BattlefieldPlus(isEnemy: false)
{
    protected override string Change(List<M_S_Army> armies) => ChangeMorale(armies, "我军士气提升了。");
}

/// <summary>士气: the enemy loses morale.</summary>
public sealed class BattleEnemyShiQiPlus() : BattlefieldPlus(isEnemy: true)
{
    protected override string Change(List<M_S_Army> armies) => ChangeMorale(armies, "敌军士气下降了。");
}
