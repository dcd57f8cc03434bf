using Kind = Fenggu.Game.GameEventTiaoJianType;

namespace Fenggu.Tools;

/// <summary>Bends a new life until an event's conditions hold, so that any event can be played without waiting for its day.</summary>
static class FittingWorld
{
    const int Passes = 4, Plenty = 5000;

    /// <summary>The scenario nearest to the event; encounters fit any.</summary>
    public static string ScenarioFor(M_S_GameEvent row) =>
        M_JB_JuBen.All.Where(row.BelongsTo).OrderBy(scenario => scenario.f_is_huanxiang)
            .ThenByDescending(scenario => scenario.f_nianfen).First().f_name;

    /// <summary>Leaves it the only event that can start.</summary>
    public static void Fit(M_S_GameEvent row)
    {
        var judge = GameEventII.GetObject(row)!;
        foreach (var other in M_S_GameEvent.All) other.f_is_open = other == row;
        if (judge is Encounter) Enrich();
        for (var pass = 0; pass < Passes; pass++)
        {
            foreach (var test in row.Conditions().Where(test => !judge.Holds(test))) Bend(test);
            Aftermath.Settle();
            if (ZhuJue.ShiLi == null) Serve(Largest(_ => true));
        }
    }

    static void Enrich()
    {
        ZhuJue.f_gold = Plenty;
        CangKu.Qty_LiangShi = Plenty;
        M_S_WuJiang.FindEntity(person => person.IsGeneralInPlay())!.f_qinmi = 50;
        Mansion.Facility("练武场").f_params_int = [Plenty];
        foreach (var book in M_S_LessonII.All) book.f_qty = 1;
    }

    static void Bend(M_S_GameEventTiaoJian test)
    {
        var isWanted = test.f_fuhao == "==" == (test.f_jieguo_str != "FALSE");
        switch (test.f_tiaojian_type)
        {
            case Kind.时间: Option.I.f_nian = test.f_jieguo_int + (test.f_fuhao == ">" ? 1 : 0); break;
            case Kind.回合数: Option.I.f_jingguo = test.f_jieguo_int + 1; break;
            case Kind.主角势力: Serve(Wanted(test)!); break;
            case Kind.城市势力: Apply(GameEventResultType.城市势力, test.f_param, Wanted(test)?.f_junzhu ?? ""); break;
            case Kind.武将势力: Enlist(test.f_param, Wanted(test)!); break;
            case Kind.势力状态 when isWanted: Raise(test.f_param, test.f_is_jiazu); break;
            case Kind.势力状态: Apply(GameEventResultType.势力灭亡, EventIICommon.FactionOf(test.f_param, test.f_is_jiazu)!.f_junzhu); break;
            case Kind.武将状态 when isWanted: Revive(test.f_param); break;
            case Kind.武将状态: Apply(GameEventResultType.武将死亡, test.f_param); break;
            case Kind.府邸设施等级: Mansion.Facility(test.f_param).f_lv = test.f_jieguo_int; break;
            case Kind.前置事件: Settle(test); break;
        }
    }

    static M_S_ShiLi? Wanted(M_S_GameEventTiaoJian test) => test.f_fuhao != "==" ? Largest(faction => test.AdmitsRuler(faction.f_junzhu))
        : test.Named[0] == "" ? null
        : Raise(test.Named[0], test.f_is_jiazu);

    /// <summary>The faction of that ruler: the one that stands, his family's handed to him, or a new one.</summary>
    static M_S_ShiLi Raise(string ruler, bool orFamily)
    {
        if (EventIICommon.FactionOf(ruler, orFamily) is { f_isfinished: false } standing) return standing;
        var person = Revive(ruler);
        if (EventIICommon.GetJiaZuShiLi(ruler) is { f_isfinished: false } family) Apply(GameEventResultType.替换君主, family.f_junzhu, ruler);
        else Apply(GameEventResultType.建立势力, ruler, Largest(_ => true).GetCities()[^1].f_name);
        return person.GetShiLi()!;
    }

    static void Enlist(string name, M_S_ShiLi faction)
    {
        if (Revive(name).IsRuler() && faction.f_junzhu != name) Apply(GameEventResultType.势力灭亡, name);
        Apply(GameEventResultType.武将势力, name, faction.f_junzhu);
    }

    static void Serve(M_S_ShiLi faction)
    {
        Service.JoinAsPlayer(faction);
    }

    static M_S_WuJiang Revive(string name)
    {
        var person = M_S_WuJiang.Require(name);
        person.f_isdead = false;
        if (person.f_suozai == "") Service.Wander(person);
        return person;
    }

    static void Settle(M_S_GameEventTiaoJian test)
    {
        var named = Enum.Parse<GameEventStatus>(test.f_jieguo_str);
        var status = test.f_fuhao == "==" ? named : named == GameEventStatus.已达成 ? GameEventStatus.失效 : GameEventStatus.已达成;
        var variants = M_S_GameEvent.FindEntities(row => row.f_event_id == test.f_param);
        foreach (var row in variants.Count > 0 ? variants : [M_S_GameEvent.NewEntity()])
        {
            row.f_event_id = test.f_param;
            row.f_status = status;
        }
    }

    static M_S_ShiLi Largest(Func<M_S_ShiLi, bool> fits) => M_S_ShiLi.All.Where(fits).MaxBy(faction => faction.GetCities().Count)!;

    static void Apply(GameEventResultType kind, string first, string second = "")
    {
        var result = M_S_GameEventResult.NewEntity();
        result.f_result_type = kind;
        (result.f_param_str1, result.f_param_str2) = (first, second);
        EventIICommon.Apply(result);
        result.Delete();
    }
}
