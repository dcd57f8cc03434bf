namespace Fenggu.Game;

/// <summary>库藏: the player's stock of one material.</summary>
[Table]
public sealed partial class M_S_CangKu
{
    /// <summary>The material.</summary>
    [Indexed, Vital] public partial M_G_CaiLiao f_cailiao { get; set; }

    /// <summary>Units held.</summary>
    public partial int f_qty { get; set; }
}
