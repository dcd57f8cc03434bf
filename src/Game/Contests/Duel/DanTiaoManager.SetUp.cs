namespace Fenggu.Game;

/// <summary>单挑: the duel scene. Callers go through <see cref="SideTrip.Duel"/>, which tells them the outcome.</summary>
public sealed partial class DanTiaoManager : ContestScene
{
    /// <summary>切磋: a friendly bout.</summary>
    public static bool isQieCuo { get => Bout.IsFriendly; set => Bout.IsFriendly = value; }

    /// <summary>Who fights on the player's side: he himself, or a champion.</summary>
    public static M_S_WuJiang PlayerWuJiang { get => Bout.Player; set => Bout.Player = value; }

    public static M_S_WuJiang EnemyWuJiang { get => Bout.Enemy; set => Bout.Enemy = value; }

    public static FightResult Result => Bout.Result;

    public static int UseTili => Bout.Stake;

    internal static DuelBout Bout => Session.State<DuelBout>();
}
