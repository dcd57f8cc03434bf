namespace Fenggu.Game;

[Table]
public sealed partial class M_S_ZhiQuanReward
{
}
