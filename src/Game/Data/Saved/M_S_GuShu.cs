namespace Fenggu.Game;

/// <summary>古书: an ancient book that can be annotated in the library tower.</summary>
[Table]
public sealed partial class M_S_GuShu
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Grade, 上品 or higher; picks the tower's chance of the better yield.</summary>
    public partial Rare f_rare { get; set; }

    /// <summary>Subjects, for display.</summary>
    public partial List<MissionAttr> f_types { get; set; }

    /// <summary>Unlocked.</summary>
    public partial bool f_iscanread { get; set; }

    /// <summary>Difficulty, for display.</summary>
    public partial Difficult f_difficult { get; set; }

    /// <summary>Icon, in <see cref="PictureFolder.Items"/>.</summary>
    public partial string f_tupian { get; set; }

    /// <summary>Being annotated now.</summary>
    public partial bool f_isreading { get; set; }

    /// <summary>The year in which the annotation began, else 0.</summary>
    public partial int f_year { get; set; }

    /// <summary>The day on which the annotation began, else 0.</summary>
    public partial int f_day { get; set; }

    /// <summary>Days an annotation takes.</summary>
    public partial int f_maxday { get; set; }

    /// <summary>The ordinary yield and, of a higher grade, the better one.</summary>
    public partial List<M_G_BaoWu> f_chanchus { get; set; }

    /// <summary>Units of 文房四宝 that an annotation takes.</summary>
    public partial int f_cost { get; set; }
}
