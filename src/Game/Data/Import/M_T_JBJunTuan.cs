namespace Fenggu.Game;

/// <summary>军团: a corps as the scenario builder is given it. One that is named after its ruler founds the faction.</summary>
[Table]
public sealed partial class M_T_JBJunTuan
{
    /// <summary>Name of the corps.</summary>
    public partial string f_juntuanname { get; set; }
    /// <summary>Ruler of its faction.</summary>
    public partial string f_shili { get; set; }
}
