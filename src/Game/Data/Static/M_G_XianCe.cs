namespace Fenggu.Game;

/// <summary>献策: the template of a stratagem that officers propose to their governor.</summary>
[Table]
public sealed partial class M_G_XianCe
{
    /// <summary>The ability that decides how many coins are thrown; also names the coin picture.</summary>
    [Names(typeof(M_G_Attribute))] public partial string f_attr1 { get; set; }

    /// <summary>The ability that decides the chance of each coin.</summary>
    [Names(typeof(M_G_Attribute))] public partial string f_attr2 { get; set; }

    /// <summary>The behaviour class that makes and completes its proposals.</summary>
    public partial string f_classname { get; set; }

    /// <summary>The pool it is drawn from.</summary>
    public partial XianCeType f_type { get; set; }

    /// <summary>Description of the proposal, with placeholders.</summary>
    public partial string f_desc { get; set; }

    /// <summary>What the proposing officer says, with placeholders.</summary>
    public partial string f_talk { get; set; }

    /// <summary>Money taken from the city's funds.</summary>
    public partial int f_cost { get; set; }

    /// <summary>Skills that help.</summary>
    [Names(typeof(M_G_Skill))] public partial List<string> f_skills { get; set; }

    /// <summary>The task as the chronicle words it.</summary>
    public partial string f_caozuo { get; set; }
}
