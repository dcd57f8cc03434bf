namespace Fenggu.Game;

/// <summary>临时仓库: goods from a survey that wait to be moved into the storehouse.</summary>
[Table]
public sealed partial class M_S_LinShiCangKu
{
    /// <summary>The material.</summary>
    [Vital] public partial M_G_CaiLiao f_cailiao { get; set; }

    /// <summary>Units waiting.</summary>
    public partial int f_qty { get; set; }
}
