namespace Fenggu.Game;

/// <summary>登庸: finds somebody without a lord in the faction's cities. A great success finds one of the better half.</summary>
public abstract class TalentSearch(params ZhiYe[] callings) : Stratagem("没能找到有能力的在野之士。")
{
    public override bool CanCreate(M_S_City city) => Candidates(city).Count > 0;

    public override string Prospect(M_S_XianCe proposal) => $"得一名下属（境内有{Candidates(Home).Count}人在野），大成功则得其中的佼佼者";

    protected override bool HasTarget(M_S_XianCe proposal) => CanCreate(Home);

    protected override string Apply(Success success)
    {
        var candidates = Candidates(Home).OrderBy(person => person.f_rare).ToList();
        var place = success.IsGreat ? RandomA.Range(0.5f, 1f) : RandomA.Range(0f, 0.5f);
        var found = candidates[Math.Min(candidates.Count - 1, Mathf.FloorToInt(place * candidates.Count))];

        found.TakeGrade(success.IsGreat ? GuanJie.七品 : GuanJie.九品);
        found.f_zhongcheng = success.IsGreat ? RandomA.Range(92, 100) : RandomA.Range(85, 95);
        Transfers.TakeIntoService(found);
        found.CreateChuShiZhuangBei();
        return $"成功发现并登庸了{Marked(found.FullName())}。";
    }

    List<M_S_WuJiang> Candidates(M_S_City city) => M_S_WuJiang.FindEntities(person =>
        person is { f_npctype: NPCType.武将, f_isdead: false, f_shili: "" } && person.f_dengchang <= Option.I.f_nian
        && callings.Contains(person.f_wj_zhiye) && M_S_City.GetEntity(person.f_suozai)?.f_shili == city.f_shili);
}

/// <summary>文官: looks for an official or a strategist.</summary>
public sealed class XC_21_WenGuan() : TalentSearch(ZhiYe.文臣, ZhiYe.谋士);

/// <summary>武官: looks for a soldier.</summary>
public sealed class XC_22_WuGuan() : TalentSearch(ZhiYe.武官);

/// <summary>招揽: shakes the loyalty of another faction's wavering general; a great success brings him over.</summary>
public sealed class XC_23_ZhaoLan() : Stratagem("没能动摇{0}的想法。")
{
    public override bool CanCreate(M_S_City city) => Waverers(city).Count > 0;

    public override void CreateXianCe(M_G_XianCe xianCe, M_S_WuJiang wuJiang)
    {
        if (RandomA.Pick(Waverers(Home)) is not { } general) return;
        Propose(xianCe, wuJiang, [general.f_name], ("city", general.HomeOrWhereabouts()?.ShowName() ?? ""),
            ("wujiang", general.FullName()), ("shili", general.GetShiLi()?.GetJunZhu()?.FullName() ?? ""));
    }

    public override string Prospect(M_S_XianCe proposal) => "其忠诚降低 3～5；大成功则前来归顺";

    protected override bool HasTarget(M_S_XianCe proposal) =>
        M_S_WuJiang.GetEntity(Aim(proposal)) is { } general && IsOthers(general, Home);

    protected override string[] Subjects(M_S_XianCe proposal) => [M_S_WuJiang.GetEntity(Aim(proposal))?.FullName() ?? "对方"];

    protected override string Apply(Success success)
    {
        var general = M_S_WuJiang.Require(Aim(success.Proposal));
        if (!success.IsGreat)
        {
            general.f_zhongcheng -= RandomA.Range(3, 6);
            return "{0}对主君的态度有所动摇了。";
        }

        if (general.f_guanjie == GuanJie.无) general.TakeGrade(GuanJie.七品);
        Transfers.TakeIntoService(general);
        general.f_zhongcheng = RandomA.Range(92, 99);
        return "成功招揽了{0}加入我方。";
    }

    static bool IsOthers(M_S_WuJiang person, M_S_City city) =>
        person.IsGeneralInPlay() && person.f_shenfen.isNormal() && person.f_shili != "" && person.f_shili != city.f_shili;

    static List<M_S_WuJiang> Waverers(M_S_City city) =>
        M_S_WuJiang.FindEntities(person => IsOthers(person, city) && person.f_zhongcheng < 92 - 3 * person.f_yili);
}
