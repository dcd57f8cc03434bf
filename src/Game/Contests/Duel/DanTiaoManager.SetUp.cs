namespace Fenggu.Game;

/// <summary>单挑: the duel scene. Callers go through <see cref="SideTrip.Duel"/>, and read the outcome here when they go on.</summary>
public sealed partial class DanTiaoManager : ContestScene
{
    /// <summary>切磋: a friendly bout.</summary>
    public static bool isQieCuo { get => Bout.IsFriendly; set => Bout.IsFriendly = value; }

    /// <summary>Who fights on the player's side: he himself, or a champion.</summary>
    public static M_S_WuJiang PlayerWuJiang { get => Bout.Player; set => Bout.Player = value; }

    public static M_S_WuJiang EnemyWuJiang { get => Bout.Enemy; set => Bout.Enemy = value; }

    public static FightResult Result { get => Bout.Result; set => Bout.Result = value; }

    /// <summary>The stamina that the player's side staked. The scene takes none: the caller charges his share of it.</summary>
    public static int UseTili { get => Bout.Stake; set => Bout.Stake = value; }

    static DuelBout Bout => Session.State<DuelBout>();

    sealed class DuelBout : Bout
    {
        public bool IsFriendly;
    }
}
