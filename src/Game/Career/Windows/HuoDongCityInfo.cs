namespace Fenggu.Game;

/// <summary>活动城市: one city of a duty's list, with what it pays, how far it is and whether its point is cooling down.</summary>
public sealed class HuoDongCityInfo(M_S_City city, M_S_CityPoint? point = null)
{
    string? LuCheng;

    public M_S_City City => city;

    public M_S_CityPoint? CityPoint => point;

    public string Reward { get; private set; } = "";

    public int CDTime { get; } = point?.DaysLeft() ?? 0;

    public bool InCD => CDTime > 0;

    /// <summary>An empty reward shows as a dash.</summary>
    public HuoDongCityInfo SetReward(string text)
    {
        Reward = text == "" ? "—" : text;
        return this;
    }

    /// <summary>路程: the days to get there, as they were when first asked.</summary>
    public string GetLuCheng() => LuCheng ??= DutyTexts.DaysTo(city.f_city.f_pos);
}
