namespace Fenggu.Game;

/// <summary>家族: a historical family.</summary>
[Table]
public sealed partial class M_G_JiaZu
{
    /// <summary>The members, in order of succession.</summary>
    [Names(typeof(M_G_WuJiang))] public partial List<string> f_chengyuans { get; set; }

    /// <summary>The first family that lists a person.</summary>
    public static M_G_JiaZu? Of(string person) => FindEntity(family => family.f_chengyuans.Contains(person));
}
