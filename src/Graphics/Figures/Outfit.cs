namespace Fenggu.Graphics.Icons;

enum Hat { Topknot, Chignon, Scarf, Helmet, Plumed, Fur, Rattan, Feathers }

enum Weapon { None, Sabre, Spear, Halberd, Axe, Bow, Crossbow }

/// <summary>What a small figure wears, carries and rides.</summary>
sealed record Outfit(Color Cloth, Hat Hat, Weapon Weapon)
{
    public Color? Armour { get; init; }

    public Color? Cape { get; init; }

    public Color? Shield { get; init; }

    public Coat? Mount { get; init; }

    /// <summary>Somebody's own head, in place of the common one under its hat.</summary>
    public Motif? Head { get; init; }

    /// <summary>Somebody's own weapon, upright and gripped at the origin. It is wielded as the common one would be.</summary>
    public Motif? Arm { get; init; }

    public bool IsBarded { get; init; }

    /// <summary>Down to the shins, not the knees.</summary>
    public bool HasLongRobe { get; init; }
}
