namespace Fenggu.Game;

/// <summary>锻造: a blueprint on offer at the forge of a city.</summary>
[Table]
public sealed partial class M_G_DuanZao
{
    /// <summary>The city.</summary>
    public partial M_G_City? f_city { get; set; }

    /// <summary>The blueprint, in the state it has in the running life.</summary>
    public partial M_S_ShengChanTuZhi? f_tuzhi { get; set; }
}
