namespace Fenggu.Game;

/// <summary>门客任务: a task on offer in the council hall this year, or its paid work.</summary>
[Table]
public sealed partial class M_S_MenKeRenWu
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Grade.</summary>
    public partial Rare f_rare { get; set; }

    /// <summary>The material it pays; none when it pays money.</summary>
    [Vital] public partial M_G_CaiLiao? f_cailiao { get; set; }

    /// <summary>Pays money.</summary>
    public partial bool f_iszijin { get; set; }

    /// <summary>Money or units of material it pays.</summary>
    public partial int f_rewardqty { get; set; }

    /// <summary>Retainers it takes, or retainers put to the paid work.</summary>
    public partial int f_renshu_qty { get; set; }

    /// <summary>The retainers have been sent.</summary>
    public partial bool f_issend { get; set; }

    /// <summary>The year has ended and the reward waits.</summary>
    public partial bool f_isfinish { get; set; }

    /// <summary>Paid work: money for each retainer.</summary>
    public partial int f_eachqty { get; set; }

    /// <summary>Paid work: the most retainers it takes.</summary>
    public partial int f_maxrenshu { get; set; }

    /// <summary>A fixed task; otherwise the paid work.</summary>
    public partial bool f_isrenwu { get; set; }
}
