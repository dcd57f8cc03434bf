namespace Fenggu.Game;

/// <summary>名: a given name for made-up persons; the row's name is the given name.</summary>
[Table]
public sealed partial class M_G_Ming
{
    /// <summary>Who may bear it.</summary>
    public partial Sex f_sex { get; set; }
}
