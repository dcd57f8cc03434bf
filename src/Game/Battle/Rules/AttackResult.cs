namespace Fenggu.Game;

/// <summary>What a number over an army stands for: soldiers lost, soldiers regained, damage to a wall.</summary>
public enum DamageType { 损失, 恢复, 城防 }

/// <summary>One strike of an attack. Only the acting army's first strike is the main one.</summary>
public sealed record BattleAttack(Army attacker, AttackType type, int round, bool isMain);

/// <summary>A strike as the rules count it, against both the army and the wall of the cell.</summary>
public sealed record AttackDamage(Army? targetArmy, Army? cityArmy, Army attacker, AttackType attackType, int round);

/// <summary>The plan of an attack on the army and the wall of one cell: its strikes, in one stage or two.</summary>
public sealed record AttackResult(Army? targetArmy, Army? cityArmy, List<BattleAttack> attacks)
{
    public IEnumerable<AttackDamage> damages =>
        attacks.Select(strike => new AttackDamage(targetArmy, cityArmy, strike.attacker, strike.type, strike.round));

    public int totalround => attacks[^1].round + 1;

    public Army defender => targetArmy ?? cityArmy!;
}

/// <summary>A loss that a strike has caused, and how long after the strike it is shown.</summary>
public sealed record DamageResult(Army army, int damage, float delay)
{
    public DamageType type => army.IsWall ? DamageType.城防 : DamageType.损失;
}
