namespace Fenggu.Game;

/// <summary>宝物属性: a fixed bonus line of an item that a scenario places.</summary>
[Table]
public sealed partial class M_G_BaoWuDetail
{
    /// <summary>The item it belongs to.</summary>
    [Names(typeof(M_G_BaoWu))] public partial string f_baowuname { get; set; }

    /// <summary>The ability it raises.</summary>
    [Names(typeof(M_G_Attribute))] public partial string f_attrname { get; set; }

    /// <summary>The amount added.</summary>
    public partial int f_value { get; set; }

    /// <summary>Raises one of the five main ratings.</summary>
    public partial bool f_iszhushuxing { get; set; }
}
