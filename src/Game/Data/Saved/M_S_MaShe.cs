namespace Fenggu.Game;

/// <summary>马舍: a foal in the player's stable.</summary>
[Table]
public sealed partial class M_S_MaShe
{
    /// <summary>The breed it grows into.</summary>
    [Vital] public partial M_G_MaType f_type { get; set; }

    /// <summary>The year in which raising began.</summary>
    public partial int f_year { get; set; }

    /// <summary>The day on which raising began.</summary>
    public partial int f_day { get; set; }

    /// <summary>Days until it is grown.</summary>
    public partial int f_maxday { get; set; }

    /// <summary>The class it was bought as, or that it was bred.</summary>
    public partial MaType f_lingyang_type { get; set; }
}
