namespace Fenggu.Game;

/// <summary>势力: a faction at the start of a scenario. Other scenario rows name it by its ruler.</summary>
[Table]
public sealed partial class M_JB_ShiLi
{
    /// <summary>The scenario.</summary>
    [Names(typeof(M_JB_JuBen)), Indexed] public partial string f_juben { get; set; }
    /// <summary>The ruler.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_junzhu { get; set; }
    /// <summary>Colour on maps.</summary>
    public partial Color f_color { get; set; }
    /// <summary>Name of the state; without one the ruler's name stands for it.</summary>
    public partial string f_guohao { get; set; }
    /// <summary>Aggression; not used.</summary>
    public partial int f_jingongyuwang { get; set; }
    /// <summary>Offered first on the creation page.</summary>
    public partial bool f_is_default { get; set; }
    /// <summary>Where a player of this faction starts.</summary>
    [Names(typeof(M_G_City))] public partial string f_default_city { get; set; }
    /// <summary>Can be chosen.</summary>
    public partial bool f_is_unlock { get; set; }
    /// <summary>Event recorded when a life starts in it.</summary>
    public partial string f_ds_event { get; set; }
    /// <summary>The player is warned that it may fall soon.</summary>
    public partial bool f_is_alert { get; set; }
    /// <summary>The player is warned that it has few generals.</summary>
    public partial bool f_is_hard { get; set; }
}
