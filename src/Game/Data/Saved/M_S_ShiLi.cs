namespace Fenggu.Game;

/// <summary>势力: a faction, named for good after its founder. Destroyed factions keep their rows.</summary>
[Table]
public sealed partial class M_S_ShiLi
{
    /// <summary>Name of the present ruler.</summary>
    [Indexed] public partial string f_junzhu { get; set; }
    /// <summary>Colour of its flags.</summary>
    public partial Color f_color { get; set; }
    /// <summary>State title; may be empty.</summary>
    public partial string f_guohao { get; set; }
    /// <summary>Unused: cities keep their own will to attack.</summary>
    public partial int f_jingongyuwang { get; set; }
    /// <summary>Destroyed.</summary>
    public partial bool f_isfinished { get; set; }
}
