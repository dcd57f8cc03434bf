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

    public static List<M_G_Attribute> Ratings => FindEntities(row => row.f_ismain);

    public static List<M_G_Attribute> SubAbilities => FindEntities(row => !row.f_ismain);

    public static M_G_Attribute Main(MissionAttr kind) => Require(kind.ToString());

    public static List<M_G_Attribute> Subs(MissionAttr kind) => FindEntities(row => !row.f_ismain && row.f_type == kind);

    /// <summary>Its bare value in a row that has its column: a person for a rating, an ability row for a sub-ability.</summary>
    public int In(Row row) => row.Get<int>(f_dbname);
}
