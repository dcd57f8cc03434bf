namespace Fenggu.Game;

/// <summary>One growing ability of a child that has not come of age.</summary>
[Table]
public sealed partial class M_S_ChildAttribute
{
    /// <summary>The child.</summary>
    [Indexed] public partial M_S_WuJiang? f_child { get; set; }
    /// <summary>The ability.</summary>
    [Vital] public partial M_G_Attribute f_attribute { get; set; }
    /// <summary>How much of the potential has grown.</summary>
    public partial int f_current { get; set; }
    /// <summary>The potential.</summary>
    public partial int f_max { get; set; }
    /// <summary>Bonus from raisings.</summary>
    public partial int f_add { get; set; }
    /// <summary>The player may see the value.</summary>
    public partial bool f_isshow { get; set; }
}
