namespace Fenggu.Game;

/// <summary>政策: one demand that a policy makes on a city's aides; the rows of a policy share its name.</summary>
[Table]
public sealed partial class M_G_ZhengCe
{
    /// <summary>The post counted, 郡尉 or 郡丞.</summary>
    public partial ShenFen f_shenfen { get; set; }

    /// <summary>How many of them are needed.</summary>
    public partial int f_qty { get; set; }

    /// <summary>The ability tested.</summary>
    [Names(typeof(M_G_Attribute))] public partial string f_attr { get; set; }

    /// <summary>The least each must have of it.</summary>
    public partial int f_value { get; set; }
}
