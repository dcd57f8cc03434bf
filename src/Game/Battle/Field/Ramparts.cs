namespace Fenggu.Game;

/// <summary>箭楼, 瓮城: what a city's towers and barbicans add to each army that defends it.</summary>
static class Ramparts
{
    public static (int Shooting, int Melee) Of(M_S_City city) => (10 * city.CountBuilt("箭楼"), 5 * city.CountBuilt("瓮城"));
}
