namespace Fenggu.Game;

/// <summary>武官: the duties and rights of a military official.</summary>
public static partial class WuGuanManager
{
    /// <summary>Tribute that the ruler has not accepted is delivered anyway; then his cities send this year's.</summary>
    public static void SeasonFinish()
    {
        Tribute.DeliverAll();
        Tribute.MakeOrders();
    }
}
