namespace Fenggu.Game;

/// <summary>One fighter's blow at the other, with the moves they have drawn for the round.</summary>
public static class Blow
{
    const float Plain = 12, Boosted = 20, TempoShift = 2, StyleShift = 1.1f, Composure = 1.2f;
    const int Wounded = 50, Desperate = 30, RageSpent = 10;

    /// <summary>Strikes, and tells how the defender stands afterwards.</summary>
    public static DanTiaoChar GetHuiHeZhuangTai(DanTiaoWj attacker, DanTiaoWj defender)
    {
        var (force, chance) = Aim(attacker, defender);
        var critical = chance > 1 && Roll() < chance - 1 ? attacker.trueZhaoShi.B : 1;
        var damage = Mathf.RoundToInt(critical * force * Penetration(attacker.trueZhaoShi.A, Guard(defender)));
        var rage = Rage(defender, damage);
        if (Roll() < chance) defender.hp -= damage;
        else rage *= 0.5f;

        defender.mp = defender.isboost
            ? Math.Max(defender.mp - RageSpent, 0)
            : Math.Min(defender.mp + Mathf.RoundToInt(rage), DanTiaoWj.FullRage);
        var isBoosted = defender.isboost ? defender.mp > 0 : defender.mp == DanTiaoWj.FullRage;
        return new(defender.zhaoShi.ZhaoShiName, defender.zhaoShi.rare, defender.hp, defender.mp, isBoosted, damage);
    }

    static float Roll() => RandomA.Range(0f, 1f);

    // A steady defender draws the chance to hit towards certainty, a daring attacker away from it; the force makes up for it.
    static (float Force, float Chance) Aim(DanTiaoWj attacker, DanTiaoWj defender)
    {
        var force = (attacker.isboost ? Boosted : Plain) + attacker.Stance.Fierceness + defender.Stance.Fierceness;
        if (attacker.Stance.IsHasty) force += TempoShift;
        if (attacker.Stance.IsPatient && !attacker.isboost) force -= TempoShift;
        var aim = (Force: force, Chance: attacker.trueZhaoShi.M + 1 - defender.trueZhaoShi.H);
        if (defender.Stance.IsSteady) aim = aim.Chance switch { < 0.9f => Surer(aim), > 1.1f => Harder(aim), _ => aim };
        if (attacker.Stance.IsDaring) aim = aim.Chance switch { < 0.9f => Harder(aim), > 1.1f => Surer(aim), _ => aim };
        return aim;
    }

    static (float, float) Surer((float Force, float Chance) aim) => (aim.Force / StyleShift, aim.Chance * StyleShift);

    static (float, float) Harder((float Force, float Chance) aim) => (aim.Force * StyleShift, aim.Chance / StyleShift);

    static float Guard(DanTiaoWj defender) =>
        defender is { WuJiang.f_npctype: NPCType.主角, hp: < Wounded } && TeChang.Contains("临危不惧")
            ? defender.trueZhaoShi.D * Composure
            : defender.trueZhaoShi.D;

    static float Penetration(float attack, float guard) => 1 + (guard > attack ? 0.025f : 0.05f) * Math.Clamp(attack - guard, -28, 60);

    static float Rage(DanTiaoWj defender, int damage) =>
        (defender.Stance.JieZou + 2) / 7f * damage * defender.trueZhaoShi.N
        * defender.hp switch { < Desperate => 2, < Wounded => 1.5f, _ => 1 };
}
