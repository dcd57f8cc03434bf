namespace Fenggu.Game;

/// <summary>宝物: the template of an item: weapon, book, horse, gift or elixir.</summary>
[Table]
public sealed partial class M_G_BaoWu
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Kind: decides its stat, its equipment slot and which rules draw it.</summary>
    public partial ItemType f_itemtype { get; set; }

    /// <summary>A value for the author's use; prices follow from grade and kind.</summary>
    public partial int f_jiazhi { get; set; }

    /// <summary>One of a kind: placed by the scenario, never drawn, handed on instead of deleted.</summary>
    public partial bool f_isunique { get; set; }

    /// <summary>Icon, in <see cref="PictureFolder.Items"/>.</summary>
    public partial string f_tupian { get; set; }

    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }

    /// <summary>Grade.</summary>
    public partial Rare f_rare { get; set; }

    /// <summary>Tint of the icon, or the coat of a horse.</summary>
    public partial BaoWuColor f_color { get; set; }

    /// <summary>Can be equipped, and has its stats rolled when made in play.</summary>
    public partial bool f_isequipment { get; set; }

    /// <summary>Attack of a weapon: from the first entry up to but without the second.</summary>
    public partial List<int> f_gongji { get; set; }

    /// <summary>Defence of a weapon, as a range like the attack.</summary>
    public partial List<int> f_fangyu { get; set; }

    /// <summary>Learning of a 文集, as a range like the attack.</summary>
    public partial List<int> f_zhishi { get; set; }

    /// <summary>Speed of a horse in thousandths of the base speed, as a range like the attack.</summary>
    public partial List<int> f_yidongli { get; set; }
}
