namespace Fenggu.Game;

/// <summary>What a blow costs, on plain numbers: for the battles on the grid and for the sieges that nobody watches.</summary>
public static class BlowFormulas
{
    /// <summary>What is left of a blow: struck back, against a wall that is manned, and of arrows shot at those who man it.</summary>
    public const float _反击比例 = 0.65f, _有守军攻城比例 = 0.35f, _守城弓箭比例 = 0.2f;

    const float WidestFront = 40;

    /// <summary>How much of its strength an army brings to bear at its morale.</summary>
    public static float MoraleFactor(float morale) => morale switch
    {
        > 70 => (morale - 70) * 0.005f + 0.85f,
        > 20 => (morale - 20) * 0.007f + 0.45f,
        _ => morale * 0.01f + 0.2f,
    };

    /// <summary>The soldiers that a strike takes. Strengths are counted with their morale.</summary>
    public static float SoldierDamage(float attack, int attackers, float defence, int defenders, bool isMelee)
    {
        var guard = Math.Max(40, defence);
        var betterArms = Math.Max(0, Mathf.FloorToInt((attack * attack - guard * guard) / 300));
        var greaterNumbers = Math.Max(0, (attackers - defenders) / 2000);
        var force = (isMelee ? MathF.Sqrt(960) : 0) + betterArms + greaterNumbers + 50;
        var own = Weight(attack, attackers);
        var other = Weight(defence, defenders);
        var advantage = Mathf.FloorToInt(own * 100 / (own + other) - 50);
        var front = Math.Min(MathF.Sqrt(attackers / 4), WidestFront);
        return force * 10 * (advantage + 50) * front * 0.00047619044f + attackers / 200;
    }

    /// <summary>The durability that a strike takes from a wall.</summary>
    /// <param name="share">What of the strike gets through. It is the first factor: one that comes last can round otherwise.</param>
    public static float WallDamage(float destruction, int attackers, float share = 1)
    {
        var root = MathF.Sqrt(attackers);
        return share * (root + attackers / 25 + destruction * Math.Min(root, WidestFront) * 0.025819888f) * 0.8f;
    }

    /// <summary>The morale that a loss costs: the more, the more of the army has fallen before.</summary>
    public static float MoraleLoss(float damage, int soldiers, int soldiersAtStart) =>
        damage / soldiersAtStart * 100 * ((soldiersAtStart - soldiers) * 3.3f / soldiersAtStart + 0.1f);

    static float Weight(float strength, int soldiers) => (strength + 50) * (strength + 50) * (soldiers / 100 + 300) * 0.01f;
}
