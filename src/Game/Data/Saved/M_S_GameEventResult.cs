namespace Fenggu.Game;

/// <summary>A change that a historical event makes to the world.</summary>
[Table]
public sealed partial class M_S_GameEventResult
{
    /// <summary>The event it belongs to.</summary>
    [Indexed] public partial string f_eventname { get; set; }
    /// <summary>The kind of change.</summary>
    public partial GameEventResultType f_result_type { get; set; }
    /// <summary>First subject: a person, ruler or city.</summary>
    public partial string f_param_str1 { get; set; }
    /// <summary>Second subject: a person, ruler, city or title.</summary>
    public partial string f_param_str2 { get; set; }
    /// <summary>Percentage, goodwill or points, by kind.</summary>
    public partial int f_param_int1 { get; set; }
    /// <summary>Unused.</summary>
    public partial int f_param_int2 { get; set; }
    /// <summary>The ending it belongs to.</summary>
    public partial SpecialFinishType f_finish_type { get; set; }
    /// <summary>The rulers named stand for their families.</summary>
    public partial bool f_is_jiazu { get; set; }
    /// <summary>A condition group that must hold; empty for none.</summary>
    public partial string f_panduan_tiaojian { get; set; }
}
