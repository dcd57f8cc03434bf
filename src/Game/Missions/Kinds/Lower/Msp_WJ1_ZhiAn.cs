namespace Fenggu.Game;

/// <summary>治安: keep order on the farms or in the market. Its quiz hides the progress and decides only the bonus.</summary>
public sealed class Msp_WJ1_ZhiAn : CityMission
{
    public const int FullProgress = 100;
    const int Bonus = 20, RuffiansRating = 60, Watchful = 70;

    public override string _MissionName => "治安";

    public override void StartQA(M_S_MissionII mission)
    {
        base.StartQA(mission);
        _MissionQA.hasprogress = false;
    }

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) =>
        (CountDanTiaoNengLi(Abilities) > Prowess.Expected(RuffiansRating), Abilities.f_nz_jingbei.total >= Watchful) switch
        {
            (true, true) => MissionDifficult.游刃有余,
            (false, false) => MissionDifficult.勉为其难,
            _ => MissionDifficult.力所能及,
        };

    public override (int Least, int Most) GetPay(M_S_MissionII mission) => (Pay(mission.f_mission), Pay(mission.f_mission) + Bonus);

    public override MissionResultInfo GetResult(M_S_MissionII mission)
    {
        Prosper(Home, Mathf.RoundToInt(2 * Watchfulness(mission.f_mission)) + 1);
        var bonus = mission.f_progress >= FullProgress ? Bonus : 0;
        return Result(mission, Pay(mission.f_mission), bonus, $"{Marked(Home.ShowName())}的繁荣度增加了。");
    }

    // The chains already played stay noted, so that the next run of the year brings others.
    protected override void CreateMission(M_S_MissionII mission)
    {
        Place(mission, RandomA.One(["农场", "市集"]), "维持治安");
        mission.f_progress = 0;
        mission.f_currentround = 0;
        mission.f_param_int = [0];
    }

    static int Pay(M_G_MissionII template) =>
        template.f_gongxian_min + Mathf.RoundToInt(Watchfulness(template) * (template.f_gongxian_max - template.f_gongxian_min));

    /// <summary>From 0 to 1: the player's 警备, raised by those of the template's skills that he has learned.</summary>
    static float Watchfulness(M_G_MissionII template)
    {
        var learned = template.f_jinengs.Select(name => M_G_Skill.GetEntity(name)).Where(ZhuJue.I.HasSkill);
        return Math.Min(1, Abilities.f_nz_jingbei.total / 100f * (1 + learned.Sum(skill => skill!.f_param_int / 100f)));
    }
}
