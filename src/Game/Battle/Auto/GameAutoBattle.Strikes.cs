namespace Fenggu.Game;

public static partial class GameAutoBattle
{
    public const float _反击比例 = 0.65f;
    public const float _有守军攻城比例 = 0.35f;
    public const float _守城弓箭比例 = 0.2f;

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
        if (HitsWall(defender, type)) return Math.Min(defender.naijiu, WallDamage(attacker, isManned: defender.bingli > 0));
        var factor = type == AttackType.弓箭 && defender.naijiu > 0 ? _守城弓箭比例 : isCounter ? _反击比例 : 1;
        return Math.Min(defender.bingli, Mathf.FloorToInt(factor * SoldierDamage(attacker, defender, type == AttackType.近战)));
    }

    /// <summary>An army loses heart the faster, the more of it has already fallen.</summary>
    public static void shiQiDamage(Army defender, AttackType type, float damage)
    {
        if (defender.maxbingli < 1) return;
        var loss = damage / defender.maxbingli * 100 * ((defender.maxbingli - defender.bingli) * 3.3f / defender.maxbingli + 0.1f);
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

    public static float getShiQiPercent(Army army) => army.shiqi switch
    {
        <= 20 => 0.2f + 0.01f * army.shiqi,
        <= 70 => 0.45f + 0.007f * (army.shiqi - 20),
        _ => 0.85f + 0.005f * (army.shiqi - 70),
    };

    static bool HitsWall(Army struck, AttackType type) => struck.naijiu > 0 && type == AttackType.近战;

    static int WallDamage(Army attacker, bool isManned)
    {
        var root = MathF.Sqrt(attacker.bingli);
        var engines = attacker.pohuai * getShiQiPercent(attacker) * Math.Min(root, 40) * 0.025819888f;
        return Mathf.FloorToInt((isManned ? _有守军攻城比例 : 1) * (root + attacker.bingli / 25 + engines) * 0.8f);
    }

    static float SoldierDamage(Army attacker, Army defender, bool isMelee)
    {
        var attack = (isMelee ? attacker.att : attacker.sheji) * getShiQiPercent(attacker);
        var defence = defender.def * getShiQiPercent(defender);
        var guard = Math.Max(40, defence);
        var betterArms = Math.Max(0, Mathf.FloorToInt((attack * attack - guard * guard) / 300));
        var greaterNumbers = Math.Max(0, (attacker.bingli - defender.bingli) / 2000);
        var force = (isMelee ? MathF.Sqrt(960) : 0) + betterArms + greaterNumbers + 50;
        var (own, other) = (Weight(attack, attacker.bingli), Weight(defence, defender.bingli));
        var advantage = Mathf.FloorToInt(own * 100 / (own + other) - 50);
        var front = Math.Min(MathF.Sqrt(attacker.bingli / 4), 40);
        return force * 10 * (advantage + 50) * front * 0.00047619044f + attacker.bingli / 200;
    }

    static float Weight(float strength, int soldiers) => (strength + 50) * (strength + 50) * (soldiers / 100 + 300) * 0.01f;
}
