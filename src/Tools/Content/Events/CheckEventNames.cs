using Argument = Fenggu.Tools.ResultWriter.Argument;
using Kind = Fenggu.Game.GameEventTiaoJianType;

namespace Fenggu.Tools;

/// <summary>Everybody and everything that an event's conditions, results and fights name exists.</summary>
sealed class CheckEventNames : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var test in M_S_GameEventTiaoJian.All) CheckCondition(build, test);
        foreach (var result in M_S_GameEventResult.All) CheckResult(build, result);
        foreach (var runner in EventStep.Classes.Values) CheckClass(build, runner);
    }

    static void CheckCondition(ContentBuild build, M_S_GameEventTiaoJian test)
    {
        var place = build.PlaceOf(test);
        var kind = test.f_tiaojian_type;
        void OneOf(string word, IEnumerable<string> known)
        {
            if (!known.Contains(word)) build.Unknown(place, $"{kind}", word, known);
        }
        if (kind is Kind.主角势力 or Kind.城市势力 or Kind.武将势力)
            foreach (var ruler in test.Named.Where(ruler => ruler != "" || kind != Kind.城市势力))
                CheckRuler(build, place, ruler, test.f_is_jiazu);
        if (kind is Kind.武将势力 or Kind.武将状态) build.Find<M_G_WuJiang>(place, "person", test.f_param);
        if (kind is Kind.势力状态 or Kind.武将状态) OneOf(test.f_jieguo_str, ["TRUE", "FALSE"]);
        switch (kind)
        {
            case Kind.势力状态: CheckRuler(build, place, test.f_param, test.f_is_jiazu); break;
            case Kind.城市势力: build.Find<M_G_City>(place, "city", test.f_param); break;
            case Kind.府邸设施等级: OneOf(test.f_param, M_S_FuDiSheShi.All.Select(room => room.f_showname)); break;
            case Kind.主角职业: OneOf(test.f_jieguo_str, Enum.GetNames<ZhiYe>()); break;
            case Kind.主角身份: OneOf(test.f_jieguo_str, Enum.GetNames<ShenFen>()); break;
            case Kind.主角官阶: OneOf(test.f_jieguo_str, Enum.GetNames<GuanJie>()); break;
            case Kind.前置事件:
                OneOf(test.f_param, EventStep.Classes.Keys.Select(name => name.Split('_')[0]));
                OneOf(test.f_jieguo_str, Enum.GetNames<GameEventStatus>());
                break;
        }
    }

    static void CheckResult(ContentBuild build, M_S_GameEventResult result)
    {
        var place = build.PlaceOf(result);
        var kind = result.f_result_type;
        foreach (var (argument, word) in ResultWriter.ArgumentsOf(kind).Zip([result.f_param_str1, result.f_param_str2]))
        {
            if (argument == Argument.Person) build.Find<M_G_WuJiang>(place, "person", word);
            if (argument == Argument.City) build.Find<M_G_City>(place, "city", word);
            if (argument == Argument.Ruler && (word != "" || kind != GameEventResultType.城市势力))
                CheckRuler(build, place, word, result.f_is_jiazu);
        }
        if (kind == GameEventResultType.建立势力 && FactionColors.Of(result.f_param_str1) == null)
            build.Error(result, "has a founder without a colour");
        if (kind != GameEventResultType.主角贡献 && result.f_param_int1 > 100) build.Error(result, "needs a number from 0 to 100");
    }

    static void CheckRuler(ContentBuild build, Place place, string ruler, bool asFamily)
    {
        if (build.Find<M_G_WuJiang>(place, "ruler", ruler) != null && asFamily && M_G_JiaZu.Of(ruler) == null)
            build.Error(place, $"「{ruler}」 has no family in {build.FileOf<M_G_JiaZu>()}");
    }

    static void CheckClass(ContentBuild build, EventIICommon runner)
    {
        var place = new Place(runner.GetType().Name);
        if (M_S_GameEvent.GetEntity(runner._EventName) == null)
            build.Error(place, $"has no event 「{runner._EventName}」");
        if (runner is ContestEvent contest) build.Find<M_G_WuJiang>(place, "opponent", contest.Opponent);
        if (runner is not BattleEvent { LineUp: var plan }) return;
        foreach (var corps in plan.Enemies.Concat(plan.Friends)) build.Find<M_G_WuJiang>(place, "general", corps.General);
        foreach (var corps in plan.Enemies.Concat(plan.Friends).Append(plan.Player).Where(corps => corps.TroopType(ArmyType.自军) == null))
            build.Unknown(place, "troop", corps.Troop, M_G_BingZhong.Table);
    }
}
