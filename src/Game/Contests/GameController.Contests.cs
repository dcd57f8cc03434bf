namespace Fenggu.Game;

// The stamina that a contest costs.
public sealed partial class GameController
{
    public static void DanTiaoTiLi(M_S_WuJiang contestant, FightResult result, int useTili, bool isQieCuo) =>
        BoutFatigue.AfterDuel(contestant, result, useTili, isQieCuo);

    public static void SheZhanTiLi(M_S_WuJiang contestant, FightResult result, int useTili) =>
        BoutFatigue.AfterDebate(contestant, result, useTili);
}
