namespace Fenggu.Game;

// The stamina that a contest costs.
public sealed partial class GameController
{
    public static void DanTiaoTiLi() => BoutFatigue.AfterDuel();

    public static void SheZhanTiLi() => BoutFatigue.AfterDebate();
}
