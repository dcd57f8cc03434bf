namespace Fenggu.Game;

/// <summary>体察所得: one good that a month of a survey yields.</summary>
[Table]
public sealed partial class M_S_YiShiTingRecordDetail
{
    /// <summary>The month it belongs to.</summary>
    public partial M_S_YiShiTingRecord f_record { get; set; }

    /// <summary>The material.</summary>
    [Vital] public partial M_G_CaiLiao f_cailiao { get; set; }

    /// <summary>Units.</summary>
    public partial int f_qty { get; set; }
}
