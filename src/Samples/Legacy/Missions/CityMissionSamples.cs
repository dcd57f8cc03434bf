namespace Fenggu.Samples;

/// <summary>The older missions, which nothing in play starts: their two windows, and one mission of each runner to play.</summary>
public static class CityMissionSamples
{
    /// <summary>A mission of the player's own in his home city.</summary>
    public static M_S_Mission Offer(string name)
    {
        var template = M_G_Mission.Require(name);
        var runner = template.MissionObject();
        runner.Create(ZhuJue.City!, template);
        runner.SetMapPoint();
        return M_S_Mission.All[^1];
    }

    /// <summary>An officer with soldiers of his own and colleagues who like him, on the map.</summary>
    public static void Open(int friends = 7) => MapSamples.Open(() =>
    {
        ZhuJue.I.TakeGrade(GuanJie.七品);
        ZhuJue.I.f_bingli = 2400;
        ZhuJue.I.f_shiqi = 90;
        var colleagues = M_S_WuJiang.All.Where(person => person.f_npctype == NPCType.武将 && person.f_shili == ZhuJue.I.f_shili);
        foreach (var colleague in colleagues.Where(person => person.isDengChang() && person.f_shenfen.isNormal()).Take(friends))
        {
            colleague.f_qinmi = 80;
            colleague.f_helptimes = 1;
        }
    });

    static void Start(string name)
    {
        Open();
        GameMission.MissionStart(Offer(name));
    }

    [Sample("legacy/mission-helpers")]
    static void Helpers()
    {
        Open();
        var window = GameWindow.ShowMissionContinueWindow();
        window.init(Offer("征收赋税"));
        window.SelectWorker(0);
    }

    [Sample("legacy/mission-alone")]
    static void Alone()
    {
        Open(friends: 0);
        var mission = Offer("抓捕");
        mission.f_times = 1;
        mission.f_percent = 0.6f;
        GameWindow.ShowMissionContinueWindow().init(mission);
    }

    [Sample("legacy/mission-timed", Seconds = 3)]
    static void Timed() => Start("维持治安");

    [Sample("legacy/mission-duel", Seconds = 2)]
    static void Duel() => Start("抓捕");

    [Sample("legacy/mission-debate", Seconds = 2)]
    static void Debate() => Start("驱逐");

    [Sample("legacy/mission-battle")]
    static void Battle() => Start("剿灭");

    [Sample("legacy/mission-formations")]
    static void Formations()
    {
        Battle();
        ((ZhanDouMissionWindow)GameWindow.Top!).ZhenXingClick();
    }

    [Sample("legacy/mission-target", Seconds = 2)]
    static void Target()
    {
        Open();
        GameMission.MissionStart(MuBiaoMission.GetInstance().Create(M_G_Mission.Require("凿城")));
    }

    [Sample("legacy/mission-errand", Seconds = 3)]
    static void Errand()
    {
        Open();
        GameMission.MissionStart(PaoTuiMission.GetInstance().Create(M_G_Mission.Require("潜城毁垣")));
    }
}
