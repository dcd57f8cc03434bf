namespace Fenggu.Game;

[Table]
public sealed partial class M_JB_BaoWu
{
}
