namespace Fenggu.Game;

/// <summary>军符: the player's tallies of one troop type.</summary>
[Table]
public sealed partial class M_S_ZhuJueBingZhong
{
    /// <summary>The troop type.</summary>
    [Indexed, Vital] public partial M_G_BingZhong f_bingzhong { get; set; }

    /// <summary>Tallies owned, 0 to 5.</summary>
    public partial int f_qty { get; set; }
}
