namespace Fenggu.Game;

/// <summary>城池: the state of a city, named like its `M_G_City`.</summary>
[Table]
public sealed partial class M_S_City
{
    /// <summary>The owning faction's name; empty for a city without owner.</summary>
    [Indexed] public partial string f_shili { get; set; }

    /// <summary>The governor's person name, or empty.</summary>
    public partial string f_taishou { get; set; }

    /// <summary>The static city.</summary>
    public partial M_G_City f_city { get; set; }

    /// <summary>Funds in the treasury.</summary>
    public partial int f_zijin { get; set; }

    /// <summary>Grain in the stores.</summary>
    public partial int f_liangcao { get; set; }

    /// <summary>Troops as the scenario gives them; the live strength is the sum of the city's units.</summary>
    public partial int f_bingli { get; set; }

    /// <summary>Population.</summary>
    public partial int f_renkou { get; set; }

    /// <summary>Size; it never shrinks.</summary>
    public partial CityGuiMo f_guimo { get; set; }

    /// <summary>The scenario's figure for the income of funds.</summary>
    public partial int f_zijinshouru { get; set; }

    /// <summary>The scenario's figure for the income of grain.</summary>
    public partial int f_liangcaoshouru { get; set; }

    /// <summary>Morale, 0 to 100.</summary>
    public partial int f_shiqi { get; set; }

    /// <summary>Ceiling of the garrison.</summary>
    public partial int f_maxbingli { get; set; }

    /// <summary>Durability of the walls.</summary>
    public partial int f_naijiu { get; set; }

    /// <summary>Ceiling of the durability.</summary>
    public partial int f_maxnaijiu { get; set; }

    /// <summary>Peace or war this year.</summary>
    public partial CityStatus f_status { get; set; }

    /// <summary>Prosperity, 0 to 1000.</summary>
    public partial int f_fanrongdu { get; set; }

    /// <summary>The maximum shown beside the prosperity; it limits nothing.</summary>
    public partial int f_fanrongdumax { get; set; }

    /// <summary>This year's direction.</summary>
    public partial FangZhen f_fangzhen { get; set; }

    /// <summary>The name of the city it attacks this year, or empty.</summary>
    public partial string f_fangzhentarget { get; set; }

    /// <summary>Just taken: safe from attack until the next year end.</summary>
    public partial bool f_ismianzhan { get; set; }

    /// <summary>Working quota while a faction's officers are shared out.</summary>
    public partial int f_temp_int { get; set; }

    /// <summary>Will to attack, a chance in percent. It starts above 0, so that the first year can see a war.</summary>
    [Default(35)] public partial int f_jingongyuwang { get; set; }

    /// <summary>The player's influence here.</summary>
    public partial int f_guanxi { get; set; }

    /// <summary>The grain dealer's rate: grain for 100 funds.</summary>
    public partial float f_mijia { get; set; }

    /// <summary>The grain dealer's grain.</summary>
    public partial int f_mishang_liangshi { get; set; }

    /// <summary>The grain dealer's funds.</summary>
    public partial int f_mishang_zijin { get; set; }

    /// <summary>Troop shares in tenths: infantry, cavalry, archers, special.</summary>
    public partial List<int> f_bingzhongbili { get; set; }

    /// <summary>The owner at the start of the scenario.</summary>
    public partial string f_guanxia { get; set; }

    /// <summary>The player has fixed this year's direction.</summary>
    public partial bool f_fangzhen_confirm { get; set; }

    /// <summary>The development a ruling player asks of the governor.</summary>
    public partial CityWeiRenFaZhen f_weiren_fangzhen { get; set; }

    /// <summary>A ruling player lets the governor go to war on his own.</summary>
    public partial bool f_weiren_battle { get; set; }

    /// <summary>A ruling player lets the yearly redistribution move the city's generals.</summary>
    public partial bool f_weiren_wujiang { get; set; }
}
