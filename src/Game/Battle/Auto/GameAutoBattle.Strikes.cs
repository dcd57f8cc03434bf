using static Fenggu.Game.BlowFormulas;

namespace Fenggu.Game;

public static partial class GameAutoBattle
{
    public const float _反击比例 = BlowFormulas._反击比例;
    public const float _有守军攻城比例 = BlowFormulas._有守军攻城比例;
    public const float _守城弓箭比例 = BlowFormulas._守城弓箭比例;

    /// <summary>One strike; in a melee the other side strikes back with the strength it had before.</summary>
    public static void MakeAttack(Army attacker, Army defender)
    {
        var type = GetArmyLikeAttackType(attacker, defender);
        var damage = getDamage(attacker, defender, type, false);
        var counter = type == AttackType.近战 && defender.bingli > 0 ? getDamage(defender, attacker, type, true) : 0;
        if (!HitsWall(defender, type)) shiQiDamage(defender, type, damage);
        hurt(defender, damage, type, attacker);
        hurt(attacker, counter, type, defender);
    }

    public static AttackType GetArmyLikeAttackType(Army attacker, Army defender) =>
        defender.bingli * 0.15f > attacker.bingli || attacker.sheji >= attacker.att ? AttackType.弓箭 : AttackType.近战;

    /// <summary>The soldiers, or the durability, that a strike takes.</summary>
    public static int getDamage(Army attacker, Army defender, AttackType type, bool isCounter)
    {
        if (HitsWall(defender, type))
        {
            var share = defender.bingli > 0 ? _有守军攻城比例 : 1;
            var breach = WallDamage(attacker.pohuai * getShiQiPercent(attacker), attacker.bingli, share);
            return Math.Min(defender.naijiu, Mathf.FloorToInt(breach));
        }
        var isMelee = type == AttackType.近战;
        var factor = type == AttackType.弓箭 && defender.naijiu > 0 ? _守城弓箭比例 : isCounter ? _反击比例 : 1;
        var attack = (isMelee ? attacker.att : attacker.sheji) * getShiQiPercent(attacker);
        var defence = defender.def * getShiQiPercent(defender);
        var damage = factor * SoldierDamage(attack, attacker.bingli, defence, defender.bingli, isMelee);
        return Math.Min(defender.bingli, Mathf.FloorToInt(damage));
    }

    /// <summary>An army loses heart the faster, the more of it has already fallen.</summary>
    public static void shiQiDamage(Army defender, AttackType type, float damage)
    {
        if (defender.maxbingli < 1) return;
        var loss = MoraleLoss(damage, defender.bingli, defender.maxbingli);
        defender.shiqi -= Mathf.RoundToInt(Math.Min(defender.shiqi, type == AttackType.近战 ? loss : loss / 2));
    }

    public static void hurt(Army army, int dmg, AttackType attackType, Army attacker)
    {
        if (HitsWall(army, attackType))
        {
            army.naijiu -= dmg;
            return;
        }
        army.bingli -= dmg;
        army.deadbingli += dmg;
        attacker.MakeDamge(dmg);
    }

    public static float getShiQiPercent(Army army) => MoraleFactor(army.shiqi);

    static bool HitsWall(Army struck, AttackType type) => struck.naijiu > 0 && type == AttackType.近战;
}
