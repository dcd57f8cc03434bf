namespace Fenggu.Game;

/// <summary>书籍: a book to read in the study, and the copies the player holds.</summary>
[Table]
public sealed partial class M_S_LessonII
{
    /// <summary>Display name.</summary>
    public partial string f_lessonname { get; set; }

    /// <summary>Subject: the main rating that reading raises.</summary>
    public partial MissionAttr f_type { get; set; }

    /// <summary>Grade; a study of level L reads grades up to L − 1.</summary>
    public partial Rare f_rare { get; set; }

    /// <summary>Icon, in <see cref="PictureFolder.Items"/>.</summary>
    public partial string f_icon { get; set; }

    /// <summary>The sub-abilities it teaches.</summary>
    [Names(typeof(M_G_Attribute))] public partial List<string> f_attrs { get; set; }

    /// <summary>Volumes: the pages of one reading.</summary>
    public partial int f_juanshu { get; set; }

    /// <summary>It teaches a sub-ability only below this value.</summary>
    public partial int f_limit { get; set; }

    /// <summary>Copies held.</summary>
    public partial int f_qty { get; set; }

    /// <summary>Days one copy takes.</summary>
    public partial int f_day { get; set; }

    /// <summary>Contribution that a copy costs in the faction's storehouse.</summary>
    public partial int f_cost { get; set; }

    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }
}
