namespace Fenggu.Game;

/// <summary>遣散: how many soldiers of a unit are to be sent home.</summary>
public sealed class CityQianSanInfo(M_S_BuQu buQu)
{
    public M_S_BuQu buQu { get; } = buQu;

    public int qty { get; set; }
}
