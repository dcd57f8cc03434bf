namespace Fenggu.Game;

/// <summary>访客: a visitor who waits in the council hall this year.</summary>
[Table]
public sealed partial class M_S_FangKe
{
    /// <summary>The visitor.</summary>
    public partial M_S_WuJiang? f_wujiang { get; set; }

    /// <summary>The matter: "拜访", "送礼" or a kind of question.</summary>
    public partial string f_shijian { get; set; }

    /// <summary>For a gift: the name of its item template.</summary>
    public partial List<string> f_param_str { get; set; }

    /// <summary>The question he asks.</summary>
    public partial string f_question { get; set; }

    /// <summary>Up to three choices, in the order shown.</summary>
    public partial List<string> f_answers { get; set; }

    /// <summary>The right choice.</summary>
    public partial string f_true_answer { get; set; }

    /// <summary>The sentence that states the right answer.</summary>
    public partial string f_zhengquedaan { get; set; }
}
