namespace Fenggu.Game;

/// <summary>学宫: something the academy can research, and the points in hand to train generals with.</summary>
[Table]
public sealed partial class M_S_XueGongNengLi
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>The lowest lord level at which it is listed.</summary>
    public partial int f_junzhu_lv { get; set; }

    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }

    /// <summary>Points in hand.</summary>
    public partial int f_qty { get; set; }

    /// <summary>Days a research takes.</summary>
    public partial int f_day { get; set; }

    /// <summary>Money a research costs.</summary>
    public partial int f_zijin { get; set; }

    /// <summary>Wood a research costs.</summary>
    public partial int f_mucai { get; set; }

    /// <summary>Iron ore a research costs.</summary>
    public partial int f_tiekuang { get; set; }

    /// <summary>A further material it costs; empty for none.</summary>
    [Names(typeof(M_G_CaiLiao))] public partial string f_cailiao1_name { get; set; }

    /// <summary>Units of that material.</summary>
    public partial int f_cailiao1_qty { get; set; }

    /// <summary>A second further material; empty for none.</summary>
    [Names(typeof(M_G_CaiLiao))] public partial string f_cailiao2_name { get; set; }

    /// <summary>Units of the second material.</summary>
    public partial int f_cailiao2_qty { get; set; }

    /// <summary>Trains abilities, skills or a formation.</summary>
    public partial XueGongNengLiType f_type { get; set; }

    /// <summary>Generals who must take part in a research.</summary>
    public partial int f_renshu { get; set; }

    /// <summary>The main rating that each of them needs.</summary>
    public partial int f_yaoqiu { get; set; }

    /// <summary>The formation that they must know and that training teaches.</summary>
    [Names(typeof(M_G_ZhenXing))] public partial string f_zhenxing { get; set; }

    /// <summary>The subject of the abilities or skills.</summary>
    public partial MissionAttr f_nengli { get; set; }

    /// <summary>Abilities: the cap of the main rating, then that of its sub-abilities.</summary>
    public partial List<int> f_max { get; set; }

    /// <summary>Skills: the level of those it teaches.</summary>
    public partial int f_skilllv { get; set; }
}
