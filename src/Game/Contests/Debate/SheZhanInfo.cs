namespace Fenggu.Game;

/// <summary>The debate that is being shown.</summary>
public sealed class SheZhanInfo : OpeningWords
{
    public List<SheZhanLunDian> lunDians = [];
}

/// <summary>An argument in the course of one debate, with all it did there.</summary>
public sealed class SheZhanLunDian(int id, bool isPlayer, ILunDian argument, int dmg)
{
    public readonly int id = id, maxhp = argument.HP, cd = argument.S, targetQty = argument.Q, dmg = dmg;
    public readonly bool isPlayer = isPlayer;
    public readonly string lunDianName = argument.LunDianName;
    public readonly Rare rare = argument.rare;
    public readonly List<LunDianHuihe> lunDianHuihes = [];

    public int hp = argument.HP;

    /// <summary>What is left of it when the debate is over.</summary>
    public int lasthp = argument.HP;
}

/// <summary>What an argument did in one round.</summary>
public sealed record LunDianHuihe(int round, List<LunDianAttack> attacks);

/// <summary>One hit on an argument of the other side.</summary>
public sealed record LunDianAttack(SheZhanLunDian target, int damage, bool isKill);
