namespace Fenggu.Game;

/// <summary>A mission at a facility of the home city.</summary>
public abstract class CityMission : PlacedMission
{
    protected const string DrillGround = "校场";

    /// <summary>From 1 to about 2, by the player's command.</summary>
    protected static float Command => Abilities.f_r_junshi.total / 120f + 1;

    public override M_S_MissionII? Create(M_G_MissionII template)
    {
        if (ZhuJue.City == null) return null;
        var mission = NewRow(template, template.f_maxtimes);
        CreateMission(mission);
        return mission;
    }

    public override (int Least, int Most) GetPay(M_S_MissionII mission) =>
        (mission.f_mission.f_gongxian_max, mission.f_mission.f_gongxian_max);

    protected static void Place(M_S_MissionII mission, string facility, string work)
    {
        mission.f_desc = $"前往{Life.MingCi(Home.ShowName() + facility)}{work}。";
        mission.f_plus = 0;
        mission.f_city_point = M_S_CityPoint.NewEntity(point =>
        {
            point.f_name = ID.create();
            point.f_showname = mission.f_showname;
            point.f_type = CityPointType.任务;
            point.f_city = Home.f_name;
            point.f_sheshi = facility;
            point.f_color = CityPointButton.MissionColor;
            point.f_icon = "城市军事任务";
            point.f_ishide = true;
        });
    }
}
