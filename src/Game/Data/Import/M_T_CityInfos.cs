namespace Fenggu.Game;

/// <summary>A city's building slots: the authored ones, and how many the content build is to fill.</summary>
[Table]
public sealed partial class M_T_CityInfos
{
    /// <summary>The city.</summary>
    [Names(typeof(M_G_City))] public partial string f_cityname { get; set; }

    /// <summary>规模: its size in words; no tool reads it.</summary>
    public partial string f_guimo { get; set; }

    /// <summary>Small slots wanted.</summary>
    public partial int f_qty1 { get; set; }

    /// <summary>Medium slots wanted.</summary>
    public partial int f_qty2 { get; set; }

    /// <summary>Large slots wanted.</summary>
    public partial int f_qty3 { get; set; }

    /// <summary>商业: a city of trade.</summary>
    public partial bool f_ishangye { get; set; }

    /// <summary>农业: a city of farming.</summary>
    public partial bool f_isnongye { get; set; }

    /// <summary>城塞: a fortress.</summary>
    public partial bool f_ischengsai { get; set; }

    /// <summary>Its special troops in words; no tool reads it.</summary>
    public partial string f_teshubingzhong { get; set; }

    /// <summary>Its troop types in words; no tool reads it.</summary>
    public partial List<string> f_bingzhongs { get; set; }

    /// <summary>Small slot 1.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_s1 { get; set; }

    /// <summary>Small slot 2.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_s2 { get; set; }

    /// <summary>Small slot 3.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_s3 { get; set; }

    /// <summary>Small slot 4.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_s4 { get; set; }

    /// <summary>Small slot 5.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_s5 { get; set; }

    /// <summary>Small slot 6.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_s6 { get; set; }

    /// <summary>Medium slot 1.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_m1 { get; set; }

    /// <summary>Medium slot 2.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_m2 { get; set; }

    /// <summary>Medium slot 3.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_m3 { get; set; }

    /// <summary>Medium slot 4.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_m4 { get; set; }

    /// <summary>Medium slot 5.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_m5 { get; set; }

    /// <summary>Medium slot 6.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_m6 { get; set; }

    /// <summary>Large slot 1.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l1 { get; set; }

    /// <summary>Large slot 2.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l2 { get; set; }

    /// <summary>Large slot 3.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l3 { get; set; }

    /// <summary>Large slot 4.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l4 { get; set; }

    /// <summary>Large slot 5.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l5 { get; set; }

    /// <summary>Large slot 6.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l6 { get; set; }

    /// <summary>Large slot 7.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l7 { get; set; }

    /// <summary>Large slot 8.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l8 { get; set; }

    /// <summary>Large slot 9.</summary>
    [Names(typeof(M_G_CityJianZhu))] public partial string f_l9 { get; set; }
}
