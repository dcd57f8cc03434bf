namespace Fenggu.Game;

// 条件: what must hold for an event to start, or for a result to apply. A test whose subject doesn't exist fails.
public abstract partial class EventIICommon
{
    /// <summary>The condition that last kept the event from starting, leaving aside its years.</summary>
    public M_S_GameEventTiaoJian? Obstacle { get; private set; }

    /// <summary>Only the first condition that fails can void the event.</summary>
    public bool isActive(M_S_GameEvent row)
    {
        if (FirstUnmet(row.f_name) is not { } unmet) return true;
        if (unmet.f_tiaojian_type != GameEventTiaoJianType.时间) Obstacle = unmet;
        if (unmet.f_is_shixiao) row.f_status = GameEventStatus.失效;
        return false;
    }

    public bool ResultPanDuan(string f_panduan_tiaojian) => FirstUnmet(f_panduan_tiaojian) == null;

    public bool Holds(M_S_GameEventTiaoJian test) => test.f_tiaojian_type switch
    {
        GameEventTiaoJianType.时间 => JudgeShiJian(test),
        GameEventTiaoJianType.主角势力 => JudgeZhuJuShiLi(test),
        GameEventTiaoJianType.城市势力 => JudgeChengShiShiLi(test),
        GameEventTiaoJianType.武将势力 => JudgeWuJiangShiLi(test),
        GameEventTiaoJianType.回合数 => JudgeHuiHeShu(test),
        GameEventTiaoJianType.前置事件 => JudgeQianZhiEvent(test),
        GameEventTiaoJianType.势力状态 => JudgeShiLiZhuangTai(test),
        GameEventTiaoJianType.武将状态 => JudgeWuJiangZhuangTai(test),
        GameEventTiaoJianType.亲密武将 => JudgeQinMiWuJiang(test),
        GameEventTiaoJianType.主角资金 => JudgeZhuJueZiJin(test),
        GameEventTiaoJianType.府邸设施等级 => JudgeFuDiSheShiLv(test),
        GameEventTiaoJianType.主角职业 => JudgeZhuJueZhiYe(test),
        GameEventTiaoJianType.主角身份 => JudgeZhuJueShenfen(test),
        GameEventTiaoJianType.主角官阶 => JudgeZhuJueGuanJie(test),
        GameEventTiaoJianType.其他 => JudgeOther(test),
        _ => throw new ArgumentOutOfRangeException(nameof(test), test.f_tiaojian_type, null),
    };

    public virtual bool JudgeOther(M_S_GameEventTiaoJian tiaoJian) => true;

    public static bool JudgeShiJian(M_S_GameEventTiaoJian test) => test.Admits(Option.I.f_nian);

    public static bool JudgeHuiHeShu(M_S_GameEventTiaoJian test) => test.Admits(Option.I.f_jingguo);

    public static bool JudgeZhuJuShiLi(M_S_GameEventTiaoJian test) => test.AdmitsRuler(ZhuJue.ShiLi?.f_junzhu);

    public static bool JudgeChengShiShiLi(M_S_GameEventTiaoJian test) => M_S_City.GetEntity(test.f_param) is { } city
        && (city.GetShiLi() is { } owner ? test.AdmitsRuler(owner.f_junzhu) : test.f_fuhao == "!=" || test.Agrees(test.Named.Contains("")));

    public static bool JudgeWuJiangShiLi(M_S_GameEventTiaoJian test) =>
        M_S_WuJiang.GetEntity(test.f_param) is { } person && test.AdmitsRuler(person.GetShiLi()?.f_junzhu);

    public static bool JudgeQianZhiEvent(M_S_GameEventTiaoJian test) =>
        test.Agrees(M_S_GameEvent.All.Any(row => row.f_event_id == test.f_param && $"{row.f_status}" == test.f_jieguo_str));

    public static bool JudgeShiLiZhuangTai(M_S_GameEventTiaoJian test) =>
        test.Admits(FactionOf(test.f_param, test.f_is_jiazu) is { f_isfinished: false });

    public static bool JudgeWuJiangZhuangTai(M_S_GameEventTiaoJian test) =>
        test.Admits(M_S_WuJiang.GetEntity(test.f_param) is { f_isdead: false });

    public static bool JudgeQinMiWuJiang(M_S_GameEventTiaoJian test) =>
        M_S_WuJiang.All.Any(person => person.IsGeneralInPlay() && test.Admits(person.f_qinmi));

    public static bool JudgeZhuJueZiJin(M_S_GameEventTiaoJian test) => test.Admits(ZhuJue.f_gold);

    public static bool JudgeFuDiSheShiLv(M_S_GameEventTiaoJian test) => Mansion.Find(test.f_param) is { } room && test.Admits(room.f_lv);

    public static bool JudgeZhuJueZhiYe(M_S_GameEventTiaoJian test) => test.Admits($"{ZhuJue.I.f_wj_zhiye}");

    public static bool JudgeZhuJueShenfen(M_S_GameEventTiaoJian test) => test.Admits($"{ZhuJue.I.f_shenfen}");

    public static bool JudgeZhuJueGuanJie(M_S_GameEventTiaoJian test) =>
        Enum.TryParse<GuanJie>(test.f_jieguo_str, out var grade) && test.Compares((int)ZhuJue.I.f_guanjie, (int)grade);

    /// <summary>The first faction, fallen or not, that anybody of this man's family rules.</summary>
    public static M_S_ShiLi? GetJiaZuShiLi(string junzhu) =>
        M_G_JiaZu.Of(junzhu) is { } family ? M_S_ShiLi.FindEntity(faction => family.f_chengyuans.Contains(faction.f_junzhu))
        : M_S_ShiLi.FirstBy_junzhu(junzhu);

    public static M_S_ShiLi? FactionOf(string ruler, bool orFamily) => orFamily ? GetJiaZuShiLi(ruler) : M_S_ShiLi.FirstBy_junzhu(ruler);

    public static bool EqualsShiLi(string shiliName, M_S_ShiLi? shiLi) => shiliName == (shiLi?.f_name ?? "");

    M_S_GameEventTiaoJian? FirstUnmet(string group) => M_S_GameEventTiaoJian.By_eventname(group).Find(test => !Holds(test));
}
