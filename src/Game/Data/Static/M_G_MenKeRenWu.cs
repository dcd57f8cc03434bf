namespace Fenggu.Game;

/// <summary>门客任务: a kind of task that the council hall gives its retainers.</summary>
[Table]
public sealed partial class M_G_MenKeRenWu
{
    /// <summary>Display names, of which one is drawn.</summary>
    public partial List<string> f_shownames { get; set; }

    /// <summary>Grade.</summary>
    public partial Rare f_rare { get; set; }

    /// <summary>The one level of the hall at which it is drawn.</summary>
    public partial int f_lv { get; set; }

    /// <summary>Pays money instead of a material.</summary>
    public partial bool f_iszijin { get; set; }

    /// <summary>Materials, of which one is drawn as the reward.</summary>
    public partial List<M_G_CaiLiao> f_cailiaos { get; set; }

    /// <summary>Retainers it takes.</summary>
    public partial int f_renshu { get; set; }

    /// <summary>Money or units of material it pays.</summary>
    public partial int f_rewardqty { get; set; }

    /// <summary>The task slots it can fill, counted from 1.</summary>
    public partial List<int> f_slots { get; set; }

    /// <summary>A fixed task; otherwise paid work for any number of retainers.</summary>
    public partial bool f_isrenwu { get; set; }

    /// <summary>Paid work: the most retainers it takes.</summary>
    public partial int f_maxrenshu { get; set; }

    /// <summary>Paid work: money for each retainer.</summary>
    public partial int f_eachqty { get; set; }
}
