namespace Fenggu.Game;

/// <summary>献策: the ten proposals that the officers of the player's city lay before him once its direction is set.</summary>
public static class XianCeManager
{
    const int Proposals = 10, Fitting = 6;

    /// <summary>Those that are still to be had, in the order in which they were made.</summary>
    public static List<M_S_XianCe> Open => M_S_XianCe.FindEntities(proposal => !proposal.f_isfinish);

    public static void RandomXianCe()
    {
        ClearXianCe();
        var drawn = Draw(Domain.Home).RandomSequence();
        foreach (var (template, proposer) in drawn.Zip(GetTiAnZhes(Domain.Home, Proposals))) CreateXianCe(template, proposer);
    }

    public static void ClearXianCe()
    {
        foreach (var proposal in M_S_XianCe.All.Reverse().ToList()) proposal.Delete();
    }

    /// <summary>The kinds that suit a direction.</summary>
    public static List<XianCeType> GetFangZhenType(FangZhen fangZhen) => fangZhen switch
    {
        FangZhen.充实内政 => [XianCeType.内政, XianCeType.人事],
        FangZhen.充实军备 => [XianCeType.军备, XianCeType.人事],
        FangZhen.攻城略地 => [XianCeType.战时通用, XianCeType.战时进攻],
        FangZhen.领土守备 => [XianCeType.战时通用, XianCeType.战时防守],
        _ => [XianCeType.内政, XianCeType.军备, XianCeType.外交, XianCeType.人事, XianCeType.计谋],
    };

    public static List<XianCeType> GetOtherType(FangZhen fangZhen) => fangZhen switch
    {
        FangZhen.充实内政 => [XianCeType.军备, XianCeType.外交, XianCeType.计谋],
        FangZhen.充实军备 => [XianCeType.内政, XianCeType.外交, XianCeType.计谋],
        FangZhen.攻城略地 or FangZhen.领土守备 => [XianCeType.内政, XianCeType.人事, XianCeType.外交],
        _ => [],
    };

    /// <summary>提案者: where officers are few each speaks twice, and nameless officials make up the rest.</summary>
    public static List<M_S_WuJiang> GetTiAnZhes(M_S_City city, int count)
    {
        var proposers = city.GetWuJiangs().FindAll(person => person.f_npctype == NPCType.武将 && person.f_shenfen.isNormal());
        if (proposers.Count < count) proposers = [.. proposers, .. proposers];
        var nameless = M_S_WuJiang.FindEntities(Aides.IsStandIn);
        while (proposers.Count < count && nameless.Count > 0) proposers.AddRange(nameless);
        return proposers.Take(count).ToList().RandomSequence();
    }

    public static void CreateXianCe(M_G_XianCe xianCe, M_S_WuJiang wuJiang) => GetObject(xianCe)?.CreateXianCe(xianCe, wuJiang);

    public static bool CanCreate(M_S_City city, M_G_XianCe xianCe) => GetObject(xianCe)?.CanCreate(city) ?? false;

    public static XianCeCommon? GetObject(M_G_XianCe xianCe) => Behaviours.Shared<XianCeCommon>(xianCe.f_classname);

    /// <summary>Pays, sends the officers and throws the coins. The windows have seen to it that funds and tokens suffice.</summary>
    public static void StartXianCe(M_S_XianCe xianCe, List<M_S_WuJiang> wuJiangs, XianCeJudge judge)
    {
        Domain.Home.f_zijin -= xianCe.f_xiance.f_cost;
        foreach (var officer in wuJiangs) officer.f_work_times++;
        judge.Roll();
        Option.I.f_zhengling -= wuJiangs.Count;
        Option.I.f_use_zhengling += wuJiangs.Count;
    }

    public static MissionResultInfo FinishXianCe(M_S_XianCe xianCe, List<M_S_WuJiang> wuJiangs, XianCeJudge judge) =>
        GetObject(xianCe.f_xiance)!.Finish(xianCe, wuJiangs, judge);

    /// <summary>The skills that help, in the order of their table.</summary>
    public static List<M_G_Skill> HelpfulSkills(this M_G_XianCe template) =>
        M_G_Skill.FindEntities(skill => template.f_skills.Contains(skill.f_name));

    public static M_G_Attribute CoinAbility(this M_G_XianCe template) => M_G_Attribute.Require(template.f_attr1);

    public static M_G_Attribute ChanceAbility(this M_G_XianCe template) => M_G_Attribute.Require(template.f_attr2);

    static List<M_G_XianCe> Draw(M_S_City city)
    {
        var possible = M_G_XianCe.FindEntities(template => CanCreate(city, template));
        List<M_G_XianCe> Pool(List<XianCeType> kinds) => possible.FindAll(template => kinds.Contains(template.f_type));

        var fitting = Pool(GetFangZhenType(city.f_fangzhen));
        var others = Pool(GetOtherType(city.f_fangzhen));
        List<M_G_XianCe> drawn = [], anything = [];
        while (drawn.Count < Proposals && possible.Count > 0)
        {
            var (first, second) = drawn.Count < Fitting ? (fitting, others) : (others, fitting);
            if (anything.Count == 0) anything = [.. possible];
            drawn.Add(RandomA.Take(first.Count > 0 ? first : second.Count > 0 ? second : anything));
        }
        return drawn;
    }
}
