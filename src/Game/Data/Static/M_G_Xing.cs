namespace Fenggu.Game;

/// <summary>姓: a surname for made-up persons; the row's name is the surname.</summary>
[Table]
public sealed partial class M_G_Xing;
