namespace Fenggu.Game;

/// <summary>君主等级: one step of a ruling player's noble ranks.</summary>
[Table]
public sealed partial class M_G_JunZhuLevel
{
    /// <summary>Number of the step, from 0.</summary>
    public partial int f_lv { get; set; }
    /// <summary>Experience that leads to the next step.</summary>
    public partial int f_exp { get; set; }
    /// <summary>Name of the rank.</summary>
    public partial string f_showlv { get; set; }
    /// <summary>The last step.</summary>
    public partial bool f_is_max { get; set; }

    public static M_G_JunZhuLevel Of(int level) =>
        FindEntity(row => row.f_lv == level) ?? throw new InvalidOperationException($"No row for the lord level {level}.");
}
