namespace Fenggu.Game;

/// <summary>官位: an official post.</summary>
[Table]
public sealed partial class M_G_GuanWei
{
    /// <summary>The title; always the same as the row name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Its career.</summary>
    public partial ZhiYe f_zhiye { get; set; }

    /// <summary>Its grade.</summary>
    public partial GuanJie f_guanjie { get; set; }

    /// <summary>A faction has one place of it.</summary>
    public partial bool f_isunique { get; set; }

    /// <summary>部曲: soldiers in its holder's retinue.</summary>
    public partial int f_buquqty { get; set; }
}
