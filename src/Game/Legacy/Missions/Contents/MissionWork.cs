namespace Fenggu.Game;

/// <summary>
/// A city mission as work that is done in shares: the stronger the performer, the greater his share, and with it the effect and the
/// pay. A member adds only its talent, its offer and its effect. 重要性 is the importance.
/// </summary>
public abstract partial class MissionWork(Talent talent, int importance) : MissionPlus
{
    /// <summary>The most that one attempt does, and the furthest that a lost fight gets.</summary>
    const float BestShare = 1.5f, LostAt = 0.9f;

    const int UnattendedPay = 2;

    public Talent Talent => talent;

    public abstract override int GetCityMissionPercent(M_S_City city);

    public virtual int GetZhongYaoXing(M_S_City city) => importance;

    public override MissionDifficult GetMissionDifficult(M_S_Mission mission) => talent.Rating == MissionAttr.军事
        ? Grade(ZhuJue.I.f_bingli, MissionBattle.EnemyTotal(Level(mission)))
        : Grade(talent.Strength(ZhuJue.I, isExact: true), Reference(mission));

    public override M_S_Mission? Create(M_S_City city, M_G_Mission template)
    {
        var mission = NewMission(template, talent.IsFought ? template.f_showname : template.f_name);
        mission.f_city = city;
        mission.f_zhongyaoxing = GetZhongYaoXing(city);
        mission.f_param_int = Levels(city, template);
        mission.f_stars = template.f_stars[Level(mission)];
        if (template.f_duishous.Count > 0) Name(mission, "对手", OpponentName(mission));
        return mission;
    }

    public override int HelperPay(M_G_Mission template, M_S_WuJiang helper) => talent.HelperPay(helper);

    public override MissionResultInfo GetResult(M_S_Mission mission, FightResult fight = FightResult.Win)
    {
        var result = DoMission(mission, ZhuJue.I, fight);
        PayPlayer(mission, result);
        return result;
    }

    public override void AutoFinish(M_S_Mission mission)
    {
        var result = DoMission(mission, mission.f_wujiang);
        if (mission.f_wujiang is { } holder) Merits.Credit(holder, UnattendedPay * OwnContribution(result));
    }

    /// <summary>One attempt, by somebody or by nobody in particular. It credits no one.</summary>
    public MissionResultInfo DoMission(M_S_Mission mission, M_S_WuJiang? wuJiang, FightResult fight = FightResult.Win)
    {
        var template = mission.f_mission;
        var share = Share(mission, wuJiang, fight);
        var skill = wuJiang == null || talent.IsFought ? 1 : SkillFactor(template);
        mission.f_percent += share;
        mission.f_times++;
        var isDone = mission.f_percent >= 1;
        var earned = share * template.f_gongxian[Level(mission)];
        var waiting = Waiting(mission);
        // An effect that was waited for is whole, however little was left to do.
        var attempt = new Attempt(mission, wuJiang, waiting != null && mission.f_times > 1 ? 1 : share, skill);
        return new(mission.f_showname)
        {
            Desc = isDone || waiting == null ? Effect(attempt) : waiting,
            JiBenGongXian = Mathf.RoundToInt(earned),
            JiNengGongXian = Mathf.RoundToInt(earned * (1 - skill)),
            WanChengGongXian = isDone ? template.f_wancheng[0] : 0,
            isFinish = isDone,
        };
    }

    protected static MissionDifficult Grade(float strength, float needed) =>
        strength < 0.5f * needed ? MissionDifficult.力有不逮
        : strength < needed ? MissionDifficult.勉为其难
        : strength <= BestShare * needed ? MissionDifficult.力所能及
        : MissionDifficult.游刃有余;

    /// <summary>Fills a placeholder of the title and the description.</summary>
    protected static M_S_Mission Name(M_S_Mission mission, string placeholder, string name)
    {
        mission.f_showname = mission.f_showname.Replace($"[var={placeholder}]", name);
        mission.f_desc = mission.f_desc.Replace($"[var={placeholder}]", name);
        return mission;
    }

    /// <summary>How a figure of a city has changed.</summary>
    protected static string Report(M_S_City city, string change, int amount) => $"{Marked(city.ShowName())}的{change}{Marked(amount)}。";

    /// <summary>What fits into the room that is left.</summary>
    protected static int AtMost(int amount, int room) => Math.Max(0, Math.Min(amount, room));

    /// <summary>Down to a rest that stays; but the feeblest attempt still takes 1.</summary>
    protected static int Bite(int amount, int stock, int rest) => amount < 1 ? AtMost(1, stock) : AtMost(amount, stock - rest);

    /// <summary>Changes the world, and tells of it.</summary>
    protected abstract string Effect(Attempt attempt);

    /// <summary>For a mission that takes effect only once it is complete: what is told until then.</summary>
    protected virtual string? Waiting(M_S_Mission mission) => null;

    protected override M_S_City? Scene(M_S_Mission mission) => mission.f_city;

    /// <summary>The strength that does the whole work at once.</summary>
    protected virtual float Reference(M_S_Mission mission) => Prowess.Expected(mission.f_mission.f_nenglivalue[Level(mission)]);

    protected virtual float WorkingStrength(M_S_WuJiang person) => talent.Strength(person, isExact: false);

    /// <summary>Always by the player's skills: the last of the template's that he has learned.</summary>
    static float SkillFactor(M_G_Mission template) =>
        template.f_jinengs.FindLast(ZhuJue.I.HasSkill) is { } skill ? 1 + M_G_Skill.Require(skill).f_param_int / 100f : 1;

    float Share(M_S_Mission mission, M_S_WuJiang? performer, FightResult fight)
    {
        var share = performer == null ? 1 : Ability(mission, performer);
        var isFirst = mission.f_times == 0;
        var missing = 1 - mission.f_percent;
        if (!talent.IsFought || performer?.IsPlayer() != true) return isFirst ? share : Math.Min(share, missing);
        if (fight == FightResult.Lost) return Math.Min(share, LostAt - mission.f_percent);
        return isFirst ? Math.Max(1, share) : missing;
    }

    /// <summary>Only the player can fall short of the reference.</summary>
    float Ability(M_S_Mission mission, M_S_WuJiang performer) => Reference(mission) is > 0 and var needed
        ? Math.Clamp(WorkingStrength(performer) / needed, performer.IsPlayer() ? 0 : 1, BestShare)
        : BestShare;

    /// <summary>One attempt as its effect sees it.</summary>
    protected sealed record Attempt(M_S_Mission Mission, M_S_WuJiang? Performer, float Share, float Skill)
    {
        public M_S_City City => Mission.f_city!;

        public int Amount => Mathf.RoundToInt(Yield());

        /// <param name="entry">1 for the second of a mission's two effects.</param>
        public float Yield(int entry = 0) => Mission.f_mission.f_chengguo[Level(Mission) + entry] * Share * Mission.f_random * Skill;
    }
}
