namespace Fenggu.Game;

/// <summary>城市建筑: one entry of a city's building plan, the same in every scenario.</summary>
[Table]
public sealed partial class M_JB_CityJianZhu
{
    /// <summary>The city.</summary>
    [Names(typeof(M_G_City)), Indexed] public partial string f_cityname { get; set; }
    /// <summary>The slot.</summary>
    [Names(typeof(M_S_CityJianZhu))] public partial string f_jianzhuname { get; set; }
    /// <summary>Size class of the slot.</summary>
    public partial CityGuiMo f_cityguimo { get; set; }
    /// <summary>Place in the plan; it stands from a prosperity of 100 times this.</summary>
    public partial int f_index { get; set; }
}
