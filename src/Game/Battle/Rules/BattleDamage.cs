using static Fenggu.Game.AttackType;
using static Fenggu.Game.BlowFormulas;

namespace Fenggu.Game;

/// <summary>Who strikes in an attack on this ground, and what each strike costs both sides.</summary>
public sealed partial class BattleDamage(BattleGrid grid)
{
    const int _合围概率 = 65, _连射概率 = 50, _突击概率 = 30;
    const float _先登伤害比例 = 0.4f, StrayArrows = 0.2f;
    const float ArrowDelay = 0.15f, CounterDelay = 0.5f;
    const int ShockOfWall = 20, ShockOfArmy = 10;

    /// <summary>Forgets every run-up.</summary>
    public void Clear()
    {
        foreach (var army in grid._Armies) army.p = 1;
    }

    /// <summary>A charge hits the harder, the longer its run-up.</summary>
    public static void SetPath(Army army, BattleCell startPoint, BattleCell endPoint) =>
        army.p = army.Has("冲锋") ? 1 + 0.05f * startPoint.GetDistance(endPoint) : 1;

    public AttackResult GetBattleAttack(Army? targetArmy, Army? cityArmy, Army attacker, AttackType attackType)
    {
        var roll = RandomA.Range(0, 100);
        var plan = new AttackResult(targetArmy, cityArmy, [new(attacker, attackType, 0, isMain: true)]);
        if (attackType == 近战 && attacker.Has("合围") && roll < _合围概率)
            plan.attacks.AddRange(Accomplices(attacker, plan.defender).Select(joiner => new BattleAttack(joiner, 近战, 0, isMain: false)));
        else if (attackType == 弓箭 && attacker.Has("连射") && roll < _连射概率)
            plan.attacks.Add(new(attacker, 弓箭, 1, isMain: false));
        return plan;
    }

    /// <summary>Carries out one stage of an attack. Each army that it hurt is named once, with all it lost.</summary>
    public List<DamageResult> Strike(AttackResult plan, int round)
    {
        List<DamageResult> losses =
        [
            .. plan.damages.Where(strike => strike.round == round)
                .SelectMany(strike => DamageCount(strike.targetArmy, strike.cityArmy, strike.attacker, strike.attackType))
                .GroupBy(loss => loss.army)
                .Select(all => new DamageResult(all.Key, all.Sum(loss => loss.damage), all.Min(loss => loss.delay)))
                .OrderBy(loss => loss.delay),
        ];
        foreach (var loss in losses.Where(loss => !loss.army.IsAlive)) Shock(loss.army);
        return losses;
    }

    /// <summary>One strike. Those who have fallen meanwhile neither strike nor are struck.</summary>
    public List<DamageResult> DamageCount(Army? targetArmy, Army? cityArmy, Army attacker, AttackType attackType) =>
        (attacker.IsAlive ? attackType : 待命, Standing(targetArmy), Standing(cityArmy)) switch
        {
            (弓箭, { } target, var wall) => Shoot(attacker, target, wall is null ? 1 : _守城弓箭比例),
            (近战, { } target, { } wall) => Storm(attacker, target, wall),
            (近战, null, { } wall) => [Batter(wall, getDamage(attacker, wall, 近战, IsStubborn(wall) ? 0.85f : 1))],
            (近战, { } target, null) => Clash(attacker, target),
            _ => [],
        };

    static Army? Standing(Army? army) => army is { IsAlive: true } ? army : null;

    static DamageResult Batter(Army wall, int damage)
    {
        wall.BeHurt(damage);
        return new(wall, damage, 0);
    }

    /// <summary>A counter-attack costs no morale.</summary>
    static DamageResult Counter(Army defender, Army attacker, int damage)
    {
        attacker.BeHurt(damage);
        defender.MakeDamge(damage);
        return new(attacker, damage, CounterDelay);
    }

    List<DamageResult> Shoot(Army attacker, Army target, float share)
    {
        DamageResult Volley(Army struck, float part) => Hit(attacker, struck, 弓箭, getDamage(attacker, struck, 弓箭, part));
        var bystanders = attacker.Has("箭雨") ? grid.Beside(target.Cell, target.isAttacker) : [];
        return [Volley(target, share), .. bystanders.Select(bystander => Volley(bystander, StrayArrows))];
    }

    List<DamageResult> Storm(Army attacker, Army garrison, Army wall)
    {
        var exposure = (garrison.Has("铁壁") ? 0.75f : 1) - (IsStubborn(wall) ? 0.15f : 0);
        var breach = getDamage(attacker, wall, 近战, exposure * _有守军攻城比例);
        var counter = getDamage(garrison, attacker, 近战, (garrison.Has("坚守") ? 1.25f : 1) * _反击比例);
        List<DamageResult> scaling = attacker.Has("先登") ? [Hit(attacker, garrison, 近战, getDamage(attacker, garrison, 近战, _先登伤害比例))] : [];
        return [Batter(wall, breach), Counter(garrison, attacker, counter), .. scaling];
    }

    List<DamageResult> Clash(Army attacker, Army target)
    {
        var damage = getDamage(attacker, target, 近战, 1);
        var counter = getDamage(target, attacker, 近战, _反击比例);
        return [Hit(attacker, target, 近战, damage), Counter(target, attacker, counter)];
    }

    DamageResult Hit(Army attacker, Army target, AttackType type, int damage)
    {
        target.ShiQi -= getShiQiDamage(attacker, target, type, damage);
        target.BeHurt(damage);
        attacker.MakeDamge(damage);
        return new(target, damage, type == 弓箭 ? ArrowDelay : 0);
    }

    /// <summary>A fall disheartens one side and heartens the other, up to 100; who came with more keeps it.</summary>
    void Shock(Army fallen)
    {
        var shock = fallen.IsWall ? ShockOfWall : ShockOfArmy;
        foreach (var army in grid._Armies.Where(army => army != fallen && !army.IsWall))
            army.ShiQi = army.Opposes(fallen) ? Math.Max(army.ShiQi, Math.Min(100, army.ShiQi + shock)) : Math.Max(0, army.ShiQi - shock);
    }

    bool IsStubborn(Army wall) => grid._Armies.Exists(army => !army.Opposes(wall) && army.isZhuJue()) && TeChang.Contains("墨守成规");

    List<Army> Accomplices(Army attacker, Army defender) =>
        grid.Beside(defender.Cell, attacker.isAttacker).FindAll(army => army != attacker);
}
