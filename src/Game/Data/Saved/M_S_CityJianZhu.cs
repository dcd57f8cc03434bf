namespace Fenggu.Game;

/// <summary>城市建筑: a building slot of a city, named city + "_" + index.</summary>
[Table]
public sealed partial class M_S_CityJianZhu
{
    /// <summary>The city it belongs to.</summary>
    [Indexed, Names(typeof(M_G_City))] public partial string f_cityname { get; set; }

    /// <summary>The smallest city size at which it can be built.</summary>
    public partial CityGuiMo f_guimo { get; set; }

    /// <summary>Its number in the city: small slots from 0, medium from 6, large from 12.</summary>
    public partial int f_Index { get; set; }

    /// <summary>The name of the building kind.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_jianzhuname { get; set; }

    /// <summary>Always 0; the price comes from the building kind.</summary>
    public partial int f_cost { get; set; }

    /// <summary>Not built, under construction or built.</summary>
    public partial BuildStatus f_status { get; set; }

    /// <summary>Progress while under construction.</summary>
    public partial int f_buildpercent { get; set; }

    /// <summary>The building kind.</summary>
    public partial M_G_CityJianZhu f_jianzhu { get; set; }

    /// <summary>The general in charge of the construction.</summary>
    public partial M_S_WuJiang? f_fuzeren { get; set; }

    /// <summary>The building's policy is in force.</summary>
    public partial bool f_is_zhengce_active { get; set; }
}
