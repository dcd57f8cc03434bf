namespace Fenggu.Game;

/// <summary>One of the five ratings or thirty sub-abilities, and the column that holds it.</summary>
[Table]
public sealed partial class M_G_Attribute
{
    /// <summary>Caption.</summary>
    public partial string f_showname { get; set; }
    /// <summary>Its column: of the person for a rating, of his ability row for a sub-ability.</summary>
    [Indexed] public partial string f_dbname { get; set; }
    /// <summary>The rating that it is or belongs to.</summary>
    public partial MissionAttr f_type { get; set; }
    /// <summary>A rating, not a sub-ability.</summary>
    public partial bool f_ismain { get; set; }
    /// <summary>The person's column of experience toward the rating's next point.</summary>
    public partial string f_dbexpname { get; set; }
}
