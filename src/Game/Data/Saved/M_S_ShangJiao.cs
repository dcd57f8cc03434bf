namespace Fenggu.Game;

/// <summary>上交: a city's yearly tribute to the ruling player.</summary>
[Table]
public sealed partial class M_S_ShangJiao
{
    /// <summary>The year at whose end it was ordered.</summary>
    public partial int f_year { get; set; }

    /// <summary>The paying city.</summary>
    public partial M_S_City f_city { get; set; }

    /// <summary>Its governor at that time.</summary>
    public partial M_S_WuJiang? f_taishou { get; set; }
}
