namespace Fenggu.Game;

public static partial class JiaZu
{
    /// <summary>继承: the life goes on as this grown child.</summary>
    public static void JiCheng(M_S_WuJiang heir) => new Inheritance(heir).Settle();
}
