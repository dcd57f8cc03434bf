namespace Fenggu.Game;

/// <summary>部曲: a troop unit of one type: part of a garrison, a general's retinue, or lent to an army for one battle.</summary>
[Table]
public sealed partial class M_S_BuQu
{
    /// <summary>The general whose retinue it is.</summary>
    [Indexed] public partial M_S_WuJiang? f_wujiang { get; set; }
    /// <summary>The city whose garrison it is, or was drawn from.</summary>
    [Indexed] public partial M_S_City? f_city { get; set; }
    /// <summary>Troop type.</summary>
    [Vital] public partial M_G_BingZhong f_bingzhong { get; set; }
    /// <summary>Soldiers present.</summary>
    public partial int f_qty { get; set; }
    /// <summary>Established strength.</summary>
    public partial int f_maxqty { get; set; }
    /// <summary>Experience not yet turned into promotions.</summary>
    public partial int f_exp { get; set; }
    /// <summary>Soldiers ready for promotion.</summary>
    public partial int f_upgradenumbers { get; set; }
    /// <summary>Made for one battle and deleted after it.</summary>
    public partial bool f_istemp { get; set; }

    /// <summary>A new unit of a general's retinue, at full strength.</summary>
    public static M_S_BuQu Create(M_S_WuJiang owner, M_G_BingZhong bingzhong, int qty) => Create(owner, null, bingzhong, qty);

    /// <summary>A new unit of a city's garrison, at full strength.</summary>
    public static M_S_BuQu Create(M_S_City owner, M_G_BingZhong bingzhong, int qty) => Create(null, owner, bingzhong, qty);

    static M_S_BuQu Create(M_S_WuJiang? person, M_S_City? city, M_G_BingZhong bingzhong, int qty)
    {
        var unit = NewEntity();
        unit.f_name = ID.create();
        unit.f_wujiang = person;
        unit.f_city = city;
        unit.f_bingzhong = bingzhong;
        unit.f_qty = qty;
        unit.f_maxqty = qty;
        return unit;
    }
}
