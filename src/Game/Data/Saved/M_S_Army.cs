namespace Fenggu.Game;

/// <summary>军队: an army, or a city wall, on a battlefield.</summary>
[Table]
public sealed partial class M_S_Army
{
    /// <summary>The battlefield.</summary>
    [Indexed] public partial M_S_MapPoint? f_zhanchang { get; set; }

    /// <summary>The leader's full name; "主城" or "支城" for a wall.</summary>
    public partial string f_showname { get; set; }

    /// <summary>The leader; none for a wall.</summary>
    public partial M_S_WuJiang? f_wujiang1 { get; set; }

    /// <summary>The first deputy.</summary>
    public partial M_S_WuJiang? f_wujiang2 { get; set; }

    /// <summary>The second deputy.</summary>
    public partial M_S_WuJiang? f_wujiang3 { get; set; }

    /// <summary>The faction it fights for in a siege.</summary>
    public partial M_S_ShiLi? f_shili { get; set; }

    /// <summary>The city it comes from in a siege.</summary>
    public partial M_S_City? f_suoshu { get; set; }

    /// <summary>Soldiers, or the wall's durability, at the start of the battle.</summary>
    public partial int f_binngli { get; set; }

    /// <summary>Morale, 0 to 100.</summary>
    public partial int f_shiqi { get; set; }

    /// <summary>Formation.</summary>
    public partial ZhenXing f_zhenxing { get; set; }

    /// <summary>Its side as the player sees it.</summary>
    public partial ArmyType f_armytype { get; set; }

    /// <summary>It belongs to the attackers.</summary>
    public partial bool f_isattacker { get; set; }

    /// <summary>Action points a turn.</summary>
    public partial int f_xingdongli { get; set; }

    /// <summary>Starting column, 0 to 4.</summary>
    public partial int f_x { get; set; }

    /// <summary>Starting row, 0 to 9.</summary>
    public partial int f_y { get; set; }

    /// <summary>The main army of its side in a siege.</summary>
    public partial bool f_iszhujiang { get; set; }

    /// <summary>Further retinue soldiers that the army lists add.</summary>
    public partial int f_buqu { get; set; }

    /// <summary>Morale of those retinue soldiers.</summary>
    public partial int f_buqushiqi { get; set; }

    /// <summary>Soldiers lost, or damage taken by the wall.</summary>
    public partial int f_dead { get; set; }

    /// <summary>The siege it was set up for.</summary>
    public partial M_S_Battle? f_battle { get; set; }

    /// <summary>"赤壁" marks an army on fire, which cannot act.</summary>
    public partial string f_special_param { get; set; }

    /// <summary>The units that carry its soldiers.</summary>
    public partial List<M_S_BuQu> f_buqus { get; set; }

    /// <summary>Enemy soldiers killed.</summary>
    public partial int f_kill { get; set; }
}
