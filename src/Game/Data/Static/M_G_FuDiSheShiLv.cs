namespace Fenggu.Game;

/// <summary>府邸设施等级: one level of a facility of the player's mansion.</summary>
[Table]
public sealed partial class M_G_FuDiSheShiLv
{
    /// <summary>Row name of the facility.</summary>
    [Indexed, Names(typeof(M_S_FuDiSheShi))] public partial string f_sheshiname { get; set; }

    /// <summary>The level, from 1.</summary>
    public partial int f_lv { get; set; }

    /// <summary>What the level gives; for the 将军府 "[v1]" is the first parameter and "[v0]" one less.</summary>
    public partial string f_lvdesc { get; set; }

    /// <summary>The facility's numbers at this level.</summary>
    public partial List<int> f_params_int { get; set; }

    /// <summary>The facility's texts at this level.</summary>
    public partial List<string> f_params_str { get; set; }

    /// <summary>升级资金: money to reach it.</summary>
    public partial int f_shengjizijin { get; set; }

    /// <summary>Wood to reach it.</summary>
    public partial int f_shengjimucai { get; set; }

    /// <summary>Iron ore to reach it.</summary>
    public partial int f_shengjitiekuang { get; set; }

    /// <summary>Grain to reach it.</summary>
    public partial int f_shengjiliangshi { get; set; }

    /// <summary>A further material to reach it.</summary>
    [Names(typeof(M_G_CaiLiao))] public partial string f_shengjiteshucailiao { get; set; }

    /// <summary>How much of that material.</summary>
    public partial int f_shengjiteshucailiaoqty { get; set; }

    /// <summary>The grade it asks for; 无 asks for a level of the main building instead.</summary>
    public partial GuanJie f_needguanjie { get; set; }

    /// <summary>That level of the main building.</summary>
    public partial int f_needzhengtinglv { get; set; }

    /// <summary>正厅 only: achievement points at which it rises from this level.</summary>
    public partial int f_shengjipoints { get; set; }

    public static M_G_FuDiSheShiLv? Of(string sheshiname, int lv) => By_sheshiname(sheshiname).Find(row => row.f_lv == lv);
}
