namespace Fenggu.Game;

/// <summary>设施: a facility in one kind of city scene.</summary>
[Table]
public sealed partial class M_G_SheShi
{
    /// <summary>The kind of city scene that has it.</summary>
    [Indexed] public partial string f_citytype { get; set; }

    /// <summary>Its name, by which the rest of the game refers to it.</summary>
    [Indexed] public partial string f_sheshiname { get; set; }

    /// <summary>坐标: its cell in the scene; those present stand around it.</summary>
    public partial Vector2 f_zuobiao { get; set; }

    /// <summary>The cells the player walks when entering; he stays on the last.</summary>
    public partial List<Vector2> f_enterpath { get; set; }

    public static M_G_SheShi? Of(string citytype, string sheshiname) => By_citytype(citytype).Find(row => row.f_sheshiname == sheshiname);
}
