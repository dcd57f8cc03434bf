namespace Fenggu.Game;

/// <summary>忠诚: a ruler and the generals who never desert him.</summary>
[Table]
public sealed partial class M_G_ZhongCheng
{
    /// <summary>The ruler.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_junzhu { get; set; }
    /// <summary>His faithful.</summary>
    [Names(typeof(M_G_WuJiang))] public partial List<string> f_wujiangs { get; set; }
}
