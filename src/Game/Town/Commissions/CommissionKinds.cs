namespace Fenggu.Game;

/// <summary>The behaviours behind the rows of the commissions.</summary>
public static class CommissionKinds
{
    /// <summary>The row's kind, bound to the row.</summary>
    public static IEvent BoundTo(M_S_Event row)
    {
        var kind = row.f_eventg.EventObject();
        kind.Init(row);
        return kind;
    }
}
