namespace Fenggu.Game;

/// <summary>官阶: what an official grade asks and gives.</summary>
[Table]
public sealed partial class M_G_GuanJie
{
    /// <summary>The grade it describes.</summary>
    public partial GuanJie f_guanjie { get; set; }

    /// <summary>功: merits that complete the grade.</summary>
    public partial int f_gong { get; set; }

    /// <summary>过: demerits that end the player's career.</summary>
    public partial int f_guo { get; set; }

    /// <summary>惩罚: below this contribution the memo warns of a demerit.</summary>
    public partial int f_chengfa { get; set; }

    /// <summary>目标: the yearly contribution that avoids a demerit.</summary>
    public partial int f_mubiao { get; set; }

    /// <summary>立功: the yearly contribution that earns a merit.</summary>
    public partial int f_ligong { get; set; }

    /// <summary>Lowest merit score of a scenario sheet that gives this grade.</summary>
    public partial int f_gongji13min { get; set; }

    /// <summary>The first score beyond it.</summary>
    public partial int f_gongji13max { get; set; }

    /// <summary>俸禄: yearly salary.</summary>
    public partial int f_fenglu { get; set; }

    /// <summary>带兵: soldiers its holder may lead.</summary>
    public partial int f_daibing { get; set; }

    /// <summary>City missions that the earlier mission system draws.</summary>
    public partial int f_missionqty { get; set; }

    /// <summary>The highest earns none: there is nothing to rise to.</summary>
    public bool EarnsMerits => f_guanjie < GuanJie.一品;

    public static M_G_GuanJie Of(GuanJie grade) =>
        FindEntity(row => row.f_guanjie == grade) ?? throw new InvalidOperationException($"No row for the grade {grade}.");
}
