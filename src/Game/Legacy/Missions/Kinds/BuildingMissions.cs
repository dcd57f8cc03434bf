namespace Fenggu.Game;

/// <summary>Work on the building that the city's policy aims at, wherever that aims when the work is done.</summary>
public abstract class BuildingWork(Talent talent, int importance) : MissionWork(talent, importance)
{
    const int StageWeight = 60, FinishingWeight = 75, FinishingFrom = 60;

    public override M_S_Mission? Create(M_S_City city, M_G_Mission template) =>
        Name(base.Create(city, template)!, "建筑", BuildingSite.Of(city)?.Kind.f_showname ?? "官署");

    /// <summary>The weight of work that belongs to one stage of any building.</summary>
    protected static int AtStage(M_S_City city, int from, int to) =>
        BuildingSite.IsBuilding(city) && BuildingSite.Of(city)?.Progress is { } done && done >= from && done <= to ? StageWeight : 0;

    /// <summary>The weight of work that finishes some kinds of building.</summary>
    protected static int Finishing(M_S_City city, params CityJianZhuType[] kinds) =>
        city.f_fangzhen == FangZhen.充实军备 && BuildingSite.Of(city) is { Progress: >= FinishingFrom } site && kinds.Contains(site.Kind.f_type)
            ? FinishingWeight
            : 0;

    protected override string Effect(Attempt attempt) =>
        BuildingSite.Of(attempt.City)?.Raise(Talent.IsFought ? attempt.Amount : Math.Max(1, attempt.Amount))
        ?? $"差事已经办过，只是{Marked(attempt.City.ShowName())}眼下并无工程。";
}

/// <summary>收集: gathers timber and stone.</summary>
public sealed class Msn_ShouJi() : BuildingWork(new(MissionAttr.内政, "筹集"), importance: 75)
{
    public override int GetCityMissionPercent(M_S_City city) => AtStage(city, 0, 40);
}

/// <summary>制作: makes beams and tiles.</summary>
public sealed class Msn_ZhiZuo() : BuildingWork(new(MissionAttr.内政, "生产"), importance: 75)
{
    public override int GetCityMissionPercent(M_S_City city) => AtStage(city, 20, 60);
}

/// <summary>房舍: raises walls and roof.</summary>
public sealed class Msn_FangShe() : BuildingWork(new(MissionAttr.内政, "修筑"), importance: 50)
{
    public override int GetCityMissionPercent(M_S_City city) => AtStage(city, 40, 80);
}

/// <summary>集市: brings traders to a new market.</summary>
public sealed class Msn_JiShi() : BuildingWork(new(MissionAttr.内政, "商才"), importance: 80)
{
    public override int GetCityMissionPercent(M_S_City city) => Finishing(city, CityJianZhuType.商业);
}

/// <summary>新田: clears new fields.</summary>
public sealed class Msn_XinTian() : BuildingWork(new(MissionAttr.内政, "农垦"), importance: 80)
{
    public override int GetCityMissionPercent(M_S_City city) => Finishing(city, CityJianZhuType.农业);
}

/// <summary>生产: equips new barracks.</summary>
public sealed class Msn_ShengChan() : BuildingWork(new(MissionAttr.内政, "生产"), importance: 80)
{
    public override int GetCityMissionPercent(M_S_City city) => Finishing(city, CityJianZhuType.兵舍, CityJianZhuType.军营);
}

/// <summary>筑楼: tops a fortification with its tower.</summary>
public sealed class Msn_ZhuLou() : BuildingWork(new(MissionAttr.内政, "修筑"), importance: 80)
{
    public override int GetCityMissionPercent(M_S_City city) => Finishing(city, CityJianZhuType.城建);
}

/// <summary>Somebody holds up the building, and has to be talked or beaten out of the way.</summary>
public abstract class BuildingQuarrel(MissionAttr rating) : BuildingWork(new(rating), importance: 60)
{
    public override int GetCityMissionPercent(M_S_City city) => BuildingSite.IsBuilding(city) ? 40 : 0;

    protected override List<int> Levels(M_S_City city, M_G_Mission template) => [GradeLevel(city, template)];
}

/// <summary>安抚: placates him in a debate.</summary>
public sealed class Msn_AnFu() : BuildingQuarrel(MissionAttr.文才)
{
    protected override string Waiting(M_S_Mission mission) => $"安抚{OpponentName(mission)}中...";
}

/// <summary>惩治: punishes him in a duel.</summary>
public sealed class Msn_ChengZhi() : BuildingQuarrel(MissionAttr.武艺)
{
    protected override string Waiting(M_S_Mission mission) => $"与{OpponentName(mission)}搏斗中...";
}
