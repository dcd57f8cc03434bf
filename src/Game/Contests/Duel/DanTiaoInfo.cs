namespace Fenggu.Game;

/// <summary>The duel that is being shown.</summary>
public sealed class DanTiaoInfo : OpeningWords
{
    public string id = ID.create();
    public List<DanTiaoHuiHe> huiHes = [];
}

/// <summary>回合: both fighters after a round.</summary>
public sealed record DanTiaoHuiHe(DanTiaoChar player, DanTiaoChar enemy)
{
    public bool IsLast => player.HasFallen || enemy.HasFallen;
}

/// <summary>A fighter after a round: the move he was seen to use, his health and rage, and the blow aimed at him, hit or not.</summary>
public sealed record DanTiaoChar(string skill, Rare skillRare, int hp, int mp, bool isboost, int damage)
{
    public bool HasFallen => hp < 1;
}
