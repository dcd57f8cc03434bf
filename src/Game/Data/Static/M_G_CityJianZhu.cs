namespace Fenggu.Game;

/// <summary>城市建筑: a kind of city building and the policy it carries.</summary>
[Table]
public sealed partial class M_G_CityJianZhu
{
    /// <summary>The name shown.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Its category.</summary>
    public partial CityJianZhuType f_type { get; set; }

    /// <summary>Its tier, "0" to "4".</summary>
    public partial string f_desc { get; set; }

    /// <summary>Money (商业) or grain (农业) a season, or room for troops (兵舍).</summary>
    public partial int f_param { get; set; }

    /// <summary>Money to start building it.</summary>
    public partial int f_cost { get; set; }

    /// <summary>政策: the name of its policy.</summary>
    public partial string f_zhengce { get; set; }

    /// <summary>What the policy does.</summary>
    public partial string f_zhengce_desc { get; set; }

    /// <summary>The policy's grade.</summary>
    public partial Rare f_zhengce_rare { get; set; }

    /// <summary>参考: the ability that speeds up the official who builds it.</summary>
    [Names(typeof(M_G_Attribute))] public partial string f_cankao_attr { get; set; }

    /// <summary>The policy's strength; 0.1 is 10 %.</summary>
    public partial float f_zhengce_value { get; set; }

    /// <summary>Progress a year before all factors.</summary>
    public partial int f_build_percent { get; set; }

    /// <summary>The policy's name as shown.</summary>
    public partial string f_zhengce_showname { get; set; }
}
