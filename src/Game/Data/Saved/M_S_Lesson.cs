namespace Fenggu.Game;

/// <summary>课程: a fixed course of study.</summary>
[Table]
public sealed partial class M_S_Lesson
{
    /// <summary>Caption of the course book.</summary>
    public partial string f_lessonname { get; set; }

    /// <summary>Subject; picks the book's picture.</summary>
    public partial MissionAttr f_type { get; set; }

    /// <summary>The sub-abilities it raises.</summary>
    [Names(typeof(M_G_Attribute))] public partial List<string> f_attr_names { get; set; }

    /// <summary>The lowest gain of each.</summary>
    public partial List<int> f_attr_mins { get; set; }

    /// <summary>The highest gain of each.</summary>
    public partial List<int> f_attr_maxs { get; set; }

    /// <summary>The value below which each still gains.</summary>
    public partial List<int> f_attr_limit { get; set; }

    /// <summary>Can be learnt.</summary>
    public partial bool f_canlearn { get; set; }

    /// <summary>What unlocks it, in words.</summary>
    public partial string f_unlockdesc { get; set; }

    /// <summary>Days it takes.</summary>
    public partial int f_day { get; set; }

    /// <summary>Its fee.</summary>
    public partial int f_cost { get; set; }

    /// <summary>The item that unlocks it.</summary>
    public partial M_G_BaoWu? f_unlock_item { get; set; }

    /// <summary>Chosen in a list.</summary>
    public partial bool f_isselected { get; set; }
}
