namespace Fenggu.Game;

/// <summary>主簿: the registrar, with whom missions are taken, handed in, reported and given up.</summary>
[Talk("主簿", Roles = "zhubu zhujue",
    Variables = "zhujuexingming chenghu start zhengling suimo renwuname wupin didian detail isshengchan lingqudialogue tixing",
    Keys = "tijiao lingqurenwu fangqi acceptMission acceptfinish tutor tijiaowupin? lingqucailiao?")]
public sealed class D_ZhuBu : DialogueInfo
{
    const int Free = 0, AtWork = 1, Done = 2, SentToPlace = 4, SentForGoods = 5;

    public D_ZhuBu(M_S_WuJiang wuJiang)
    {
        WuJiangs["zhubu"] = wuJiang.f_name;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["chenghu"] = Address;
        variables["start"] = Free;
        variables["zhengling"] = Option.I.f_zhengling;
        variables["suimo"] = Readiness.IsOutOfDays(staysPut: true);
        if (GameMissionII.Taken is { } mission) Review(mission);
        actions["tijiao"] = MissionOffice.Report;
        actions["lingqurenwu"] = OpenBoard;
        actions["fangqi"] = AskToGiveUp;
        actions["acceptMission"] = Instruct;
        actions["acceptfinish"] = () => GameTutor.Next("确定任务");
        actions["tutor"] = () => GameTutor.Next("主簿");
    }

    static string Address => ZhuJue.I.GetChengHu();

    static void OpenBoard()
    {
        GameWindow.ShowLingQuMissionWindow();
        GameTutor.Next("领取任务");
    }

    static void AskToGiveUp() => Question.YesOrNo("放弃任务", "确定要放弃当前任务吗？", MissionOffice.GiveUp);

    static string Place(M_S_MissionII mission) => mission switch
    {
        { f_city_point: { } point } => $"[em1]{M_S_City.GetEntity(point.f_city)?.ShowName()}[/em1]的[em1]{point.f_sheshi}[/em1]",
        { f_map_point: { f_city: { } city } point } =>
            $"[em1]{city.f_showname}{point.f_pos.GetFangWei(city.f_pos)}郊城外[/em1]，具体的方位我已为{Address}标记在地图上了",
        _ => "",
    };

    static string WhereToFind(M_G_CaiLiao material)
    {
        var source = MissionGoods.NearestSource(material) is { } nearest ? $"[em1]{nearest.ShowName()}[/em1]等" : "出产此物的";
        return $"[em1]{material.f_showname}[/em1]可以通过[em1]巡城[/em1]等方法在{source}城市获取，具体方式请{Address}自行定夺。\n"
            + "当筹集到足够的数量后返回此处并交给下官即可。";
    }

    static string HowToGet(M_S_MissionII mission) => mission.Material() is { } material
        ? WhereToFind(material)
        : $"[em1]{mission.Blueprint()?.f_showname}[/em1]可以在府邸的[em1]冶兵坊[/em1]内生产，之后将其带回交给下官即可。";

    void Review(M_S_MissionII mission)
    {
        variables["renwuname"] = mission.f_showname;
        variables["start"] = mission.IsDone() ? Done : AtWork;
        variables["wupin"] = "";
        variables["tixing"] = mission.IsHandIn() ? HowToGet(mission) : $"此事须往{Place(mission)}。";
        if (!mission.IsHandIn() || mission.IsDone()) return;
        mission.CheckGoods();
        if (mission.f_isfinish)
        {
            variables["wupin"] = mission.Material()?.f_showname ?? mission.Blueprint()!.f_showname;
            actions["tijiaowupin"] = () => GameMissionII.MissionStart(mission);
        }
        DB.Save();
    }

    void Instruct()
    {
        if (GameMissionII.Taken is not { } mission) return;
        variables["renwuname"] = mission.f_showname;
        variables["start"] = mission.IsHandIn() ? SentForGoods : SentToPlace;
        variables["isshengchan"] = mission.Blueprint() != null;
        if (mission.IsHandIn()) variables["detail"] = HowToGet(mission);
        else variables["didian"] = Place(mission);
        if (mission.Blueprint() == null) return;
        variables["lingqudialogue"] = $"这些是锻造用的图纸和材料，请{Address}收好。";
        actions["lingqucailiao"] = () => ForgingLoan.Lend(mission);
    }
}
