namespace Fenggu.Game;

/// <summary>字: one character of a made-up courtesy name; the row's name is the character.</summary>
[Table]
public sealed partial class M_G_Zi
{
    /// <summary>Opens a courtesy name; otherwise it closes one.</summary>
    public partial bool f_isfront { get; set; }
    /// <summary>Who may bear it.</summary>
    public partial Sex f_sex { get; set; }
}
