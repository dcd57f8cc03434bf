namespace Fenggu.Game;

/// <summary>A siege of this year, with the strength of both sides as of its declaration.</summary>
[Table]
public sealed partial class M_S_Battle
{
    /// <summary>The attacking city.</summary>
    [Indexed] public partial M_S_City? f_attack_city { get; set; }
    /// <summary>The attacked city.</summary>
    [Indexed] public partial M_S_City? f_defence_city { get; set; }
    /// <summary>Attacking soldiers.</summary>
    public partial int f_attack_shibing { get; set; }
    /// <summary>Attacking morale, after the march.</summary>
    public partial int f_attack_shiqi { get; set; }
    /// <summary>Defending soldiers.</summary>
    public partial int f_defen_shibing { get; set; }
    /// <summary>Defending morale.</summary>
    public partial int f_defen_shiqi { get; set; }
    /// <summary>Unused.</summary>
    public partial int f_zhuchengnaijiu { get; set; }
    /// <summary>Unused.</summary>
    public partial int f_zhichengnaijiu { get; set; }
    /// <summary>Attacking generals.</summary>
    public partial List<M_S_WuJiang> f_attack_wujiang { get; set; }
    /// <summary>Defending generals.</summary>
    public partial List<M_S_WuJiang> f_defen_wujiang { get; set; }
    /// <summary>Durability of the walls.</summary>
    public partial int f_defen_naijiu { get; set; }
    /// <summary>The battlefield, once the player fights it.</summary>
    public partial M_S_MapPoint? f_mappoint { get; set; }
    /// <summary>A historical battle, which the year end does not resolve.</summary>
    public partial bool f_islishi { get; set; }
    /// <summary>Name of a historical battle.</summary>
    public partial string f_showname { get; set; }
}
