namespace Fenggu.Game;

/// <summary>阵形: a battle formation; its modifiers are added to the ratings of the troops.</summary>
[Table]
public sealed partial class M_G_ZhenXing
{
    /// <summary>The formation it describes.</summary>
    public partial ZhenXing f_zhenxing { get; set; }

    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }

    /// <summary>The skills it brings into battle when a general of the army has learned them.</summary>
    public partial List<M_G_Skill> f_skills { get; set; }

    /// <summary>The ground it suits, where it marches and fights better.</summary>
    public partial ZhenXingType f_type { get; set; }

    /// <summary>The name shown.</summary>
    public partial string f_showname { get; set; }

    /// <summary>攻击: attack.</summary>
    public partial int f_gongji { get; set; }

    /// <summary>守备: defence.</summary>
    public partial int f_shoubei { get; set; }

    /// <summary>射击: shooting.</summary>
    public partial int f_sheji { get; set; }

    /// <summary>破坏: strength against walls.</summary>
    public partial int f_pohuai { get; set; }

    /// <summary>机动: mobility.</summary>
    public partial int f_jidong { get; set; }

    /// <summary>The flag column of the ability tables that says who knows it.</summary>
    public partial string f_dbname { get; set; }

    public static M_G_ZhenXing Of(ZhenXing formation) =>
        FindEntity(row => row.f_zhenxing == formation) ?? throw new InvalidOperationException($"No row for the formation {formation}.");
}
