namespace Fenggu.Game;

/// <summary>物资: the money and grain that a city is to have once supplies have been moved.</summary>
public sealed class CityWuZiInfo(M_S_City city)
{
    public M_S_City city { get; } = city;

    public int newZiJin { get; set; } = city.f_zijin;

    public int newLiangCao { get; set; } = city.f_liangcao;
}
