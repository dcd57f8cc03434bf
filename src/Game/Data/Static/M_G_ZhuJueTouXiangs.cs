namespace Fenggu.Game;

/// <summary>主角头像: a portrait for the player, his spouse or his children.</summary>
[Table]
public sealed partial class M_G_ZhuJueTouXiangs
{
    /// <summary>Key of the picture.</summary>
    public partial string f_touxiang { get; set; }
    /// <summary>Not used: every portrait is on offer.</summary>
    public partial bool f_isunlock { get; set; }
    /// <summary>Whose portrait it is.</summary>
    public partial Sex f_sex { get; set; }
    /// <summary>披甲: in armour, so not the face of one who is introduced as a beauty or a man of letters.</summary>
    public partial bool f_ispijia { get; set; }
    /// <summary>Last chosen on the creation page.</summary>
    [RunTime] public partial bool f_is_select { get; set; }
}
