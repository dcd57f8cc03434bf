namespace Fenggu.Game;

/// <summary>特长: a speciality of the player or his spouse. The rules ask for it by the row's name.</summary>
[Table]
public sealed partial class M_G_TeChang
{
    /// <summary>Caption.</summary>
    public partial string f_showname { get; set; }
    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Colour of the badge, and how seldom a spouse has it.</summary>
    public partial TeChangRare f_rare { get; set; }
    /// <summary>Can be drawn for a spouse.</summary>
    public partial bool f_is_peiou { get; set; }
}
