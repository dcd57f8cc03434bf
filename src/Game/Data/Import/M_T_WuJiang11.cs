namespace Fenggu.Game;

[Table]
public sealed partial class M_T_WuJiang11
{
}
