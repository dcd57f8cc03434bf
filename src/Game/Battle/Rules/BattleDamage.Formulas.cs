using static Fenggu.Game.BattleGroundTileType;
using static Fenggu.Game.BlowFormulas;

namespace Fenggu.Game;

public sealed partial class BattleDamage
{
    /// <summary>How much of its strength an army brings to bear at its morale.</summary>
    public static float getShiQiPercent(Army army) => MoraleFactor(army.ShiQi);

    public float getAtt(Army attacker, AttackType type)
    {
        var terrain = grid.Footing(attacker.Cell);
        var (melee, shooting) = terrain switch
        {
            水 => (attacker.Att_Water, attacker.Sht_Water),
            主城 or 支城 => (attacker.Att_City, attacker.Sht_City),
            _ => (attacker.Att_Ground, attacker.Sht_Ground),
        };
        var strength = type == AttackType.近战 ? melee : shooting;
        return strength * ZhenXingManager.FormationFactor(attacker.ZhenXing, terrain) * getShiQiPercent(attacker);
    }

    public float getDef(Army defender)
    {
        var terrain = grid.Footing(defender.Cell);
        var guard = terrain switch { 水 => defender.Def_Water, 主城 or 支城 => defender.Def_City, _ => defender.Def_Ground };
        var chained = terrain == 水 && defender.Has("铁索连环") ? grid.Beside(defender.Cell, defender.isAttacker).Count : 0;
        return guard * getShiQiPercent(defender) * ZhenXingManager.FormationFactor(defender.ZhenXing, terrain) + 20 * chained;
    }

    public float getPoHuai(Army attacker) =>
        (Terrain(attacker) == 水 ? attacker.Ruin_Water : attacker.Ruin_Ground) * getShiQiPercent(attacker);

    /// <summary>The soldiers, or the durability, that a strike takes: at least one, and no more than there are.</summary>
    public int getDamage(Army attacker, Army defender, AttackType type, float percent)
    {
        var damage = defender.IsWall
            ? WallDamage(getPoHuai(attacker), attacker.ShiBing) * percent
            : SoldierDamage(attacker, defender, type, percent);
        return Math.Max(1, Math.Min(defender.ShiBing, Mathf.FloorToInt(damage)));
    }

    /// <summary>An army loses heart the faster, the more of it has fallen and the closer it is beset.</summary>
    public int getShiQiDamage(Army attacker, Army defender, AttackType type, float damage)
    {
        var loss = MoraleLoss(damage, defender.ShiBing, defender.MaxShiBing);
        var fright = type == AttackType.近战 ? Fright(attacker, defender) : 0.5f;
        if (defender.isZhuJue() && TeChang.Contains("胆识")) fright *= 0.75f;
        return Mathf.RoundToInt(Math.Min(defender.ShiQi, loss * fright));
    }

    BattleGroundTileType Terrain(Army army) => grid[army.Cell].f_tile_type;

    float Fright(Army attacker, Army defender) =>
        1 + (defender.Has("奋战") ? 0 : Accomplices(attacker, defender).Count) + (attacker.Has("奇袭") && Terrain(attacker) == 树林 ? 2 : 0);

    float SoldierDamage(Army attacker, Army defender, AttackType type, float percent)
    {
        var attack = getAtt(attacker, type);
        var defence = getDef(defender);
        if (RandomA.Percent(_突击概率) && attacker.Has("突击") && Terrain(defender) is 平地 or 道路) attack += attack;
        var isMelee = type == AttackType.近战;
        var damage = BlowFormulas.SoldierDamage(attack, attacker.ShiBing, defence, defender.ShiBing, isMelee);
        return (isMelee ? attacker.p : 1) * (damage * percent);
    }
}
