namespace Fenggu.Game;

/// <summary>舌战: the debate scene. Callers go through <see cref="SideTrip.Debate"/>, which tells them the outcome.</summary>
public sealed partial class SheZhanManager : ContestScene
{
    /// <summary>Who speaks for the player's side.</summary>
    public static M_S_WuJiang PlayerWuJiang { get => Bout.Player; set => Bout.Player = value; }

    public static M_S_WuJiang EnemyWuJiang { get => Bout.Enemy; set => Bout.Enemy = value; }

    public static FightResult Result => Bout.Result;

    public static int UseTili => Bout.Stake;

    internal static DebateBout Bout => Session.State<DebateBout>();
}
