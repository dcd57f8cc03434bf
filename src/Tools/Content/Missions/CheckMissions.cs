namespace Fenggu.Tools;

/// <summary>Every kind of mission has its template, and every template fits its class, its level and its script.</summary>
sealed class CheckMissions : IContentCheck
{
    public void Check(ContentBuild build)
    {
        var classes = Behaviours.Names<MissionIIPlus>().Where(name => name != nameof(MissionIIPlus)).ToList();
        foreach (var unused in classes.Except(M_G_MissionII.All.Select(template => template.f_classname)))
            build.Error(build.FileOf<M_G_MissionII>(), $"no template names the class {unused}");
        build.Require<M_G_MissionII>("徵兵");
        foreach (var template in M_G_MissionII.All)
            if (!classes.Contains(template.f_classname)) build.Unknown(build.PlaceOf(template), "class", template.f_classname, classes);
            else foreach (var fault in Faults(template, MissionIIPlus.GetInstance(template)!)) build.Error(template, fault);
    }

    static IEnumerable<string> Faults(M_G_MissionII template, MissionIIPlus kind)
    {
        var type = kind switch { Msp_WJ1_ChouJi => MissionIIType.材料, Msp_WJ1_DuanZao => MissionIIType.生产, _ => MissionIIType.普通 };
        if (template.f_type != type) yield return $"must be of the type {type}";
        if (kind._MissionName is [_, ..] name && name != template.f_name) yield return $"must be called 「{name}」";
        if (kind is FieldMission == (template.f_level == MissionLevel.下级)) yield return "has a level that its class can't be played at";
        if (template.f_guanjie < LingQuMissionWindow.OpensAt(template.f_level)) yield return "is offered before its tab is unlocked";
        if (template.f_days < 1 || template.f_maxtimes < 1) yield return "needs days and runs";
        if (template.f_gongxian_min > template.f_gongxian_max) yield return "pays more for a success than for a great one";
        if (template is { f_level: MissionLevel.上级, f_duiyouqty: < 1 or >= Skirmish.Places }) yield return "needs 1 to 4 companions";
        if (QuizStep.HasQuiz(template) && M_G_MissionIIQA.FirstBy_mission(template.f_name) == null)
            yield return $"has no script {QuizStep.FileOf(template.f_name)}";
    }
}
