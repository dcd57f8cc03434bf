namespace Fenggu.Game;

/// <summary>马种: a breed of horse.</summary>
[Table]
public sealed partial class M_G_MaType
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>The horse that a foal grows into; its grade is the breed's.</summary>
    public partial M_G_BaoWu f_baowu { get; set; }

    /// <summary>Coat of the foal.</summary>
    public partial MaColor f_color { get; set; }
}
