namespace Fenggu.Game;

/// <summary>What all stratagems share: how a proposal is written down, and what it earns the player.</summary>
public class XianCeCommon : IOnePerLife
{
    const int RulersBase = 1050, RulersExtra = 450;

    /// <summary>Whether it may be proposed in this city.</summary>
    public virtual bool CanCreate(M_S_City city) => true;

    public virtual void CreateXianCe(M_G_XianCe xianCe, M_S_WuJiang wuJiang) =>
        Propose(xianCe, wuJiang, [], ("city", Domain.Home.ShowName()));

    /// <summary>The stratagem's own effect, and the words for it in `result.Desc`.</summary>
    public virtual void OtherResult(
        M_S_XianCe xianCe, List<M_S_WuJiang> wuJiangs, XianCeJudge judge, float skillPercent, MissionResultInfo result)
    { }

    /// <summary>What a plain success would bring about, in a few words for the proposal's card.</summary>
    public virtual string Prospect(M_S_XianCe proposal) => "";

    /// <summary>Books the outcome and saves. Showing it is left to the hall, which lets the coins fall first.</summary>
    public MissionResultInfo Finish(M_S_XianCe xianCe, List<M_S_WuJiang> wuJiangs, XianCeJudge judge)
    {
        xianCe.f_isfinish = true;
        if (!HasTarget(xianCe)) judge.judgeResult = JudgeResult.失败;
        var skillPercent = xianCe.f_xiance.HelpfulSkills().Where(skill => wuJiangs.Exists(officer => officer.HasSkill(skill)))
            .Aggregate(0f, (sum, skill) => sum + skill.f_param_int / 100f);

        var result = Merit(judge.judgeResult, skillPercent);
        if (judge.judgeResult != JudgeResult.失败) Chronicle(xianCe.f_xiance, wuJiangs, judge.judgeResult);
        OtherResult(xianCe, wuJiangs, judge, skillPercent, result);
        Contribution.Credit(result.TotalGongXian, countsForRank: true);
        DB.Save();
        return result;
    }

    /// <summary>What a success earns, and what a great one adds to it.</summary>
    public static (int Base, int Extra) Reward()
    {
        if (ZhuJue.I.IsRuler()) return (RulersBase, RulersExtra);
        var grade = M_G_GuanJie.Of(ZhuJue.I.f_guanjie);
        var whole = Mathf.RoundToInt(0.9f * (grade.f_ligong - grade.f_mubiao));
        var basic = Mathf.RoundToInt(0.7f * whole);
        return (basic, whole - basic);
    }

    /// <summary>Whether that which the proposal aims at is still there. Without it the best throw comes to nothing.</summary>
    protected virtual bool HasTarget(M_S_XianCe proposal) => true;

    protected static void Propose(M_G_XianCe template, M_S_WuJiang proposer, List<string> targets, params (string Key, string Name)[] names)
    {
        string Filled(string text) => names.Aggregate(text, (sofar, name) => sofar.Replace($"[var={name.Key}]", name.Name));

        var proposal = M_S_XianCe.NewEntity();
        proposal.f_name = ID.create();
        proposal.f_xiance = template;
        proposal.f_tian_wujiang = proposer;
        proposal.f_desc = Filled(template.f_desc);
        proposal.f_talk = Filled(template.f_talk);
        proposal.f_param_str = targets;
    }

    static MissionResultInfo Merit(JudgeResult outcome, float skillPercent)
    {
        var (basic, extra) = Reward();
        var result = new MissionResultInfo("献策")
        {
            resultType = MissionResultType.献策,
            state = outcome == JudgeResult.失败 ? MissionState.失败 : MissionState.完成,
            JiBenGongXian = outcome == JudgeResult.失败 ? 0 : basic,
            PlusGongXian = outcome == JudgeResult.大成功 ? extra : 0,
        };
        result.SkillGongXian = Mathf.FloorToInt(skillPercent * (result.JiBenGongXian + result.PlusGongXian));
        result.TotalGongXian = result.JiBenGongXian + result.PlusGongXian + result.SkillGongXian;
        return result;
    }

    static void Chronicle(M_G_XianCe template, List<M_S_WuJiang> officers, JudgeResult outcome) => Life.Add(
        $"{Life.MingCi(Domain.Home.ShowName())}的{Life.MingCi(officers[0].FullName())}等{officers.Count}名武将被指派去{template.f_caozuo}"
        + (outcome == JudgeResult.大成功 ? "，取得了极大成果。" : "，取得了一定成果。"));
}
