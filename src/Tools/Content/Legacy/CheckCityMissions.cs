namespace Fenggu.Tools;

/// <summary>Every kind of older mission has its template, and every template holds what its runner and its content read.</summary>
sealed class CheckCityMissions : IContentCheck
{
    const int Levels = 3;

    public void Check(ContentBuild build)
    {
        List<string> contents = [.. Behaviours.Names<MissionPlus>()], runners = [.. Behaviours.Names<IMission>()];
        foreach (var unused in Behaviours.Names<MissionWork>().Except(M_G_Mission.All.Select(template => template.f_plusname)))
            build.Error(build.FileOf<M_G_Mission>(), $"no template names the class {unused}");
        build.Require<M_G_Mission>(Msn_JieBei.TemplateName);
        foreach (var template in M_G_Mission.All)
        {
            var place = build.PlaceOf(template);
            if (template.f_classname != "" && !runners.Contains(template.f_classname))
                build.Unknown(place, "runner", template.f_classname, runners);
            else if (MissionPlus.GetInstance(template) is not { } content) build.Unknown(place, "class", template.f_plusname, contents);
            else foreach (var fault in Faults(template, content)) build.Error(template, fault);
            foreach (var name in template.f_duishous.Take(template.f_plusname == nameof(Msn_QiXi) ? 1 : Levels))
                if (build.Find<M_G_WuJiang>(place, "opponent", name) is { f_type: not NPCType.NPC })
                    build.Error(template, $"would overwrite the rating of 「{name}」, who is no service person");
        }
    }

    static IEnumerable<string> Faults(M_G_Mission template, MissionPlus content)
    {
        if (template.f_classname is nameof(MuBiaoMission) or nameof(PaoTuiMission) && !template.f_isshilimission)
            yield return "has a runner that no city can offer";
        if (template.f_lastday < 1 || template.f_desc == "") yield return "needs days and a description";
        var placeholder = Placeholder(content);
        if ((template.f_showname + template.f_desc).Replace($"[var={placeholder}]", "").Contains("[var="))
            yield return "has a placeholder that its class doesn't fill";
        if (content is not MissionWork { Talent: var talent } work) yield break;
        if (new Talent(template.f_attrtype, template.f_nengli) != talent) yield return $"must measure {talent.Rating} {talent.Ability}";
        if (template.f_classname != RunnerOf(talent)) yield return $"needs the runner 「{RunnerOf(talent)}」";
        foreach (var (column, count, needed) in Lists(template, work))
            if (count < needed) yield return $"needs {needed} entries in {column}";
    }

    static bool IsGraded(MissionPlus content) => content is BuildingQuarrel or Msn_QuZhu or Msn_ZhuaNa or Msn_JIaoMie;

    static string Placeholder(MissionPlus content) => content switch
    {
        _ when IsGraded(content) => "对手",
        BuildingWork => "建筑",
        SabotageWork or Msn_XiuBu => "城市",
        Msn_XingCi => "武将",
        _ => "",
    };

    static string RunnerOf(Talent talent) => !talent.IsFought ? "" : talent.Rating switch
    {
        MissionAttr.武艺 => nameof(DanTiaoMission),
        MissionAttr.文才 => nameof(SheZhanMission),
        _ => nameof(ZhanDouMission),
    };

    static (string Column, int Count, int Needed)[] Lists(M_G_Mission template, MissionWork work)
    {
        var levels = IsGraded(work) || work is Msn_QiXi ? Levels : 1;
        var yields = work switch { Msn_JieBei or Msn_XingCi => 0, Msn_FangHuo or Msn_HuoGong => 2, _ => levels };
        return
        [
            ("stars", template.f_stars.Count, levels),
            ("nenglivalue", template.f_nenglivalue.Count, levels),
            ("gongxian", template.f_gongxian.Count, levels),
            ("chengguo", template.f_chengguo.Count, yields),
            ("wancheng", template.f_wancheng.Count, 1),
            ("guanjie", template.f_guanjie.Count, IsGraded(work) ? Levels : 1),
            ("duishous", template.f_duishous.Count, work.Talent.IsFought && work is not Msn_XingCi ? levels : 0),
            ("cakao_nengli", template.f_cakao_nengli.Count, work is Msn_QiXi ? Levels : 0),
        ];
    }
}
