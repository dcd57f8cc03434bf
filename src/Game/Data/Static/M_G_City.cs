namespace Fenggu.Game;

/// <summary>A city of the realm, as it is in every life.</summary>
[Table]
public sealed partial class M_G_City
{
    /// <summary>The name shown; always the same as the row name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>The lower left of its 2 × 2 cells on the world map.</summary>
    public partial Vector2 f_pos { get; set; }

    /// <summary>The kind of city scene: "01" with a 马场, "02" with a 医馆, "03" with a 观星台.</summary>
    public partial string f_citytype { get; set; }

    /// <summary>Its region.</summary>
    public partial Zhou f_zhou { get; set; }

    /// <summary>特征: its academies, special facility and special troops.</summary>
    public partial List<string> f_tezhengs { get; set; }

    /// <summary>Its province or commandery; no rule reads it.</summary>
    public partial string f_othername { get; set; }

    /// <summary>No rule reads it.</summary>
    public partial string f_jianbing { get; set; }

    /// <summary>特产: its speciality material.</summary>
    public partial M_G_CaiLiao? f_techan { get; set; }

    /// <summary>图纸: the blueprints tied to it.</summary>
    [Names(typeof(M_S_ShengChanTuZhi))] public partial List<string> f_tuzhis_name { get; set; }

    /// <summary>名物: its famous goods.</summary>
    [Names(typeof(M_G_BaoWu))] public partial List<string> f_mingwus_name { get; set; }

    /// <summary>兵种比例: the garrison's first mix; read it through <see cref="TroopMix"/>.</summary>
    public partial List<int> f_bingzhongbili { get; set; }

    /// <summary>山贼: what the bandits near it are called.</summary>
    public partial string f_shanzei { get; set; }

    /// <summary>The four cells it covers.</summary>
    public Vector2[] Cells => [f_pos, f_pos + Vector2.UnitY, f_pos + Vector2.UnitX, f_pos + Vector2.One];

    /// <summary>The special facility that its kind of scene has, if any.</summary>
    public string? SpecialFacility => f_citytype switch { "01" => "马场", "02" => "医馆", "03" => "观星台", _ => null };

    /// <summary>The city that a city cell belongs to.</summary>
    public static M_G_City? At(Vector2 cell) => FindEntity(city => city.Claims(cell));

    /// <summary>Whether its anchor lies within one cell on both axes.</summary>
    public bool Claims(Vector2 cell) => MathF.Abs(f_pos.X - cell.X) <= 1 && MathF.Abs(f_pos.Y - cell.Y) <= 1;

    /// <summary>The straight distance from a cell to the nearest of its four.</summary>
    public float DistanceTo(Vector2 cell) => Vector2.Distance(cell, Vector2.Clamp(cell, f_pos, f_pos + Vector2.One));
}
