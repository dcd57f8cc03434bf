namespace Fenggu.Game;

[Table]
public sealed partial class M_CityBestPath
{
}
