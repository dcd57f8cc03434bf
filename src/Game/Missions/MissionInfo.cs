namespace Fenggu.Game;

/// <summary>What the windows tell of a mission before it begins.</summary>
public sealed class MissionInfo
{
    /// <summary>How hard it is for the player as he is now.</summary>
    public MissionDifficult? difficult;

    public int day;

    /// <summary>Companions taken along.</summary>
    public int helpQty;

    /// <summary>Skills that help.</summary>
    public List<M_G_Skill> skills = [];

    /// <summary>The contribution of a plain success and of the best there can be.</summary>
    public (int Least, int Most) pay;
}
