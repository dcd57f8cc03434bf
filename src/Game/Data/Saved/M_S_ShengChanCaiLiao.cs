namespace Fenggu.Game;

/// <summary>生产材料: one material that a blueprint consumes.</summary>
[Table]
public sealed partial class M_S_ShengChanCaiLiao
{
    /// <summary>The blueprint.</summary>
    [Indexed] public partial M_S_ShengChanTuZhi? f_tuzhi { get; set; }

    /// <summary>The material; the content build links it by its name.</summary>
    public partial M_G_CaiLiao f_cailiao { get; set; }

    /// <summary>Units for one item.</summary>
    public partial int f_qty { get; set; }

    /// <summary>The blueprint's name.</summary>
    [Names(typeof(M_S_ShengChanTuZhi))] public partial string f_tuzhiname { get; set; }

    /// <summary>The material's name.</summary>
    [Names(typeof(M_G_CaiLiao))] public partial string f_cailiaoname { get; set; }
}
