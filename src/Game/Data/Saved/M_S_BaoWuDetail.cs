namespace Fenggu.Game;

/// <summary>One bonus line of an item. Lines whose item is gone stay and belong to nobody.</summary>
[Table]
public sealed partial class M_S_BaoWuDetail
{
    /// <summary>The item; none once its holder was deleted with all that he carried.</summary>
    [Indexed, Vital] public partial M_S_BaoWu? f_baowu { get; set; }
    /// <summary>The ability it raises: a row name of the ability catalogue.</summary>
    public partial string f_attrname { get; set; }
    /// <summary>Bonus points.</summary>
    public partial int f_value { get; set; }
    /// <summary>The ability is a main rating.</summary>
    public partial bool f_iszhushuxing { get; set; }
}
