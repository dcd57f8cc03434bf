namespace Fenggu.Game;

/// <summary>材料: a material that the storehouse can hold.</summary>
[Table]
public sealed partial class M_G_CaiLiao
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }

    /// <summary>Icon, in <see cref="PictureFolder.Items"/>.</summary>
    public partial string f_tupian { get; set; }

    /// <summary>Grade.</summary>
    public partial Rare f_rare { get; set; }

    /// <summary>Contribution that one unit costs in the faction's storehouse.</summary>
    public partial int f_cost { get; set; }

    /// <summary>The cities that produce it, joined by "，".</summary>
    public partial string f_chandi { get; set; }

    /// <summary>The same cities as rows; the content build fills them in.</summary>
    public partial List<M_G_City> f_chandis { get; set; }

    /// <summary>Kind, matched by commissions that pay in material.</summary>
    public partial CaiLiaoType f_type { get; set; }

    /// <summary>A note of the author.</summary>
    public partial string f_shanzei { get; set; }
}
