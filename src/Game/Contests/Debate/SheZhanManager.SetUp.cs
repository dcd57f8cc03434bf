namespace Fenggu.Game;

/// <summary>舌战: the debate scene. Callers go through <see cref="SideTrip.Debate"/>, and read the outcome here when they go on.</summary>
public sealed partial class SheZhanManager : ContestScene
{
    /// <summary>Who speaks for the player's side.</summary>
    public static M_S_WuJiang PlayerWuJiang { get => Bout.Player; set => Bout.Player = value; }

    public static M_S_WuJiang EnemyWuJiang { get => Bout.Enemy; set => Bout.Enemy = value; }

    public static FightResult Result { get => Bout.Result; set => Bout.Result = value; }

    /// <summary>The stamina that the player's side staked. The scene takes none: the caller charges his share of it.</summary>
    public static int UseTili { get => Bout.Stake; set => Bout.Stake = value; }

    static Bout Bout => Session.State<Bout>();
}
