namespace Fenggu.Game;

// The stamina that a contest costs.
public sealed partial class GameController
{
    public static void DanTiaoTiLi() => DanTiaoManager.Bout.Outcome.PayStamina();

    public static void SheZhanTiLi() => SheZhanManager.Bout.Outcome.PayStamina();
}
