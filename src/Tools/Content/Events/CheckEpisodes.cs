using Kind = Fenggu.Game.GameEventTiaoJianType;

namespace Fenggu.Tools;

/// <summary>History is honest: every player gets exactly one variant, no dead man speaks, and nobody gives what he doesn't own.</summary>
sealed class CheckEpisodes : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var episode in Chronicle.Episodes) CheckVariants(build, [.. episode]);
        foreach (var row in M_S_GameEvent.All)
        {
            var runner = EventStep.Classes[row.f_name];
            CheckSpeakers(build, row, runner);
            foreach (var result in M_S_GameEventResult.By_eventname(row.f_name)) CheckResult(build, row, runner, result);
            if (runner.Terms.Judges != row.Conditions().Exists(test => test.f_tiaojian_type == Kind.其他))
                build.Error(row, "needs 「等到 其他」 exactly when its class has a test of its own");
        }
    }

    static void CheckVariants(ContentBuild build, List<M_S_GameEvent> variants)
    {
        var episode = variants[0].f_event_id;
        foreach (var name in EventStep.Classes.Keys.Where(name => name.Split('_')[0] == episode).Except(variants.Select(row => row.f_name)))
            build.Error(variants[0], $"lacks its variant 「{name}」");
        var sides = variants.ConvertAll(row => row.Conditions().FindAll(test => test.f_tiaojian_type == Kind.主角势力));
        foreach (var ruler in sides.SelectMany(tests => tests).SelectMany(test => test.Rulers).Append("ZhuJue").Distinct())
            if (sides.Count(tests => tests.TrueForAll(test => test.AdmitsRuler(ruler))) is not 1 and var fitting)
                build.Error(variants[0], $"has {fitting} variants for a player whose ruler is {ruler}");
    }

    static void CheckSpeakers(ContentBuild build, M_S_GameEvent row, EventIICommon runner)
    {
        if (row.IsOpening())
        {
            CheckOpeningSpeakers(build, row);
            return;
        }
        var living = row.Conditions().SelectMany(KnownToLive).ToHashSet();
        foreach (var line in Speeches(row).Where(line => !living.Contains(line.f_wujiang)).DistinctBy(line => line.f_wujiang))
            build.Error(line, $"is spoken by {line.f_wujiang}, who may be dead: name him under 健在");
        if (runner is ContestEvent contest && !living.Contains(contest.Opponent))
            build.Error(row, $"must name {contest.Opponent} under 健在");
    }

    static void CheckOpeningSpeakers(ContentBuild build, M_S_GameEvent row)
    {
        var scenario = M_JB_JuBen.FindEntity(row.BelongsTo)!;
        foreach (var line in Speeches(row)
            .Where(line => !scenario.f_is_huanxiang && M_G_WuJiang.Require(line.f_wujiang).f_siwang < scenario.f_nianfen))
            build.Error(line, $"is spoken by {line.f_wujiang}, who is dead by then");
    }

    /// <summary>The lines of historical persons; messengers and the like never die.</summary>
    static IEnumerable<M_S_GameEventDetail> Speeches(M_S_GameEvent row) =>
        M_S_GameEventDetail.By_eventname(row.f_name).Where(line => M_G_WuJiang.GetEntity(line.f_wujiang) is { f_type: NPCType.武将 });

    static IEnumerable<string> KnownToLive(M_S_GameEventTiaoJian test) => test switch
    {
        { f_fuhao: not "==" } => [],
        { f_tiaojian_type: Kind.武将状态, f_jieguo_str: "TRUE" } => [test.f_param],
        { f_tiaojian_type: Kind.势力状态, f_jieguo_str: "TRUE", f_is_jiazu: false } => [test.f_param],
        { f_tiaojian_type: Kind.武将势力 } => test.f_is_jiazu ? [test.f_param] : [test.f_param, test.f_jieguo_str],
        _ => [],
    };

    static void CheckResult(ContentBuild build, M_S_GameEvent row, EventIICommon runner, M_S_GameEventResult result)
    {
        if (runner is Encounter) build.Error(result, "never applies: an encounter has no results");
        if (result.f_finish_type != SpecialFinishType.普通 && runner is not FightEvent)
            build.Error(result, "hangs on a fight that the event hasn't");
        var tests = row.Conditions().Concat(M_S_GameEventTiaoJian.By_eventname(result.f_name));
        if (CityTaken(result) is { } city
            && !tests.Any(test => test is { f_tiaojian_type: Kind.城市势力, f_fuhao: "==" } && test.f_param == city))
            build.Error(result, $"befalls {city} whoever holds it: add 「若 城市势力 {city} == RULER」");
    }

    static string? CityTaken(M_S_GameEventResult result) => result.f_result_type switch
    {
        GameEventResultType.城市势力 or GameEventResultType.城市废墟 => result.f_param_str1,
        GameEventResultType.城市兵力减少 or GameEventResultType.城市士气减少 => result.f_param_str1,
        GameEventResultType.建立势力 or GameEventResultType.变更据点 or GameEventResultType.武将城市 => result.f_param_str2,
        _ => null,
    };
}
