namespace Fenggu.Game;

/// <summary>A line or a choice of an event.</summary>
[Table]
public sealed partial class M_S_GameEventDetail
{
    /// <summary>The event it belongs to.</summary>
    [Indexed] public partial string f_eventname { get; set; }
    /// <summary>Line number within the event, from 1.</summary>
    public partial int f_index { get; set; }
    /// <summary>Speaker: a person's name or a role of the event.</summary>
    public partial string f_wujiang { get; set; }
    /// <summary>Side of the portrait.</summary>
    public partial TouXiangWeiZhi f_weizhi { get; set; }
    /// <summary>Text, or the caption of a choice.</summary>
    public partial string f_dialogue { get; set; }
    /// <summary>Line numbers of the choices offered under this line.</summary>
    public partial List<int> f_menus { get; set; }
    /// <summary>Marks a choice, for authors.</summary>
    public partial bool f_is_menu { get; set; }
    /// <summary>The keyword a choice hands to the behaviour class.</summary>
    public partial string f_menu_msg { get; set; }
    /// <summary>0 the following line, -1 the end, else a line number.</summary>
    public partial int f_next { get; set; }
}
