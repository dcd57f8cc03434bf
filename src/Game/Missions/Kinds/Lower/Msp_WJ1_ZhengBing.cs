namespace Fenggu.Game;

/// <summary>徵兵: raise soldiers for the garrison, of an arm drawn by the city's troop mix.</summary>
public sealed class Msp_WJ1_ZhengBing : CityMission
{
    const float PeoplePerRecruit = 1000;

    public override MissionResultInfo GetResult(M_S_MissionII mission)
    {
        var type = M_G_BingZhong.Basic(Enum.Parse<BingZhongType>(mission.f_param_str[0]))!;
        var garrison = new Garrison(Home);
        var raised = Math.Min(Math.Max(0, garrison.Places), Mathf.RoundToInt(Home.f_renkou / PeoplePerRecruit * Command));
        garrison.Enlist(Garrison.KindOf(type)!.Value, raised);
        var text = $"{Marked(Home.ShowName())}的{type.f_showname}增加了{Marked(raised)}。";
        return Result(mission, mission.f_mission.f_gongxian_max, 0, text);
    }

    protected override void CreateMission(M_S_MissionII mission)
    {
        var mix = Home.f_city.f_bingzhongbili;
        var arm = RandomA.Pick([.. TroopMix.BasicKinds.SelectMany(kind => Enumerable.Repeat(kind, mix.ShareOf(kind)))]);
        mission.f_param_str = [$"{arm}"];
        Place(mission, DrillGround, $"征集{arm}");
    }
}
