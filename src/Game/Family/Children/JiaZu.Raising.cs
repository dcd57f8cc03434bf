namespace Fenggu.Game;

// The four kinds of draw in a raising. Where one finds nothing left to teach, a sub-ability is trained in its place.
public static partial class JiaZu
{
    public const string GoodTeacher = "教子有方";
    const int RevealPercent = 40, TrainedUpTo = 90, HostsBestSubs = 5;

    static bool IsWellTaught => hasTeChang(GoodTeacher);

    public static void PeiYangMain(M_S_JiaZu zisi, PeiYangType type, string param, List<PeiYangResult> results)
    {
        var open = Trainable(zisi, type, param, results).FindAll(row => row.f_attribute.f_ismain);
        if ((type == PeiYangType.拜访 ? open.FirstOrDefault() : RandomA.Pick(open)) is not { } growth)
        {
            PeiYangAttr(zisi, type, param, results);
            return;
        }
        var high = growth.Promise() switch { > 100 => 2, > 95 => 3, > 90 => 4, _ => 5 };
        var bonus = IsWellTaught ? 1 : 0;
        results.Add(Train(growth, 1 + bonus, high + bonus, PeiYangResultType.主属性));
        growth.f_isshow |= RandomA.Percent(RevealPercent);
    }

    public static void PeiYangAttr(M_S_JiaZu zisi, PeiYangType type, string param, List<PeiYangResult> results)
    {
        var open = Trainable(zisi, type, param, results).Where(row => !row.f_attribute.f_ismain && row.Promise() <= TrainedUpTo);
        if (RandomA.Pick([.. type == PeiYangType.拜访 ? open.Take(HostsBestSubs) : open]) is not { } growth) return;
        var high = Math.Min(IsWellTaught ? 18 : 15, 100 - growth.Promise());
        results.Add(Train(growth, Math.Min(IsWellTaught ? 8 : 6, high), high, PeiYangResultType.其他属性));
        growth.f_isshow = true;
    }

    public static void PeiYangSkill(M_S_JiaZu zisi, PeiYangType type, string param, List<PeiYangResult> results)
    {
        var child = zisi.f_chengyuan;
        var host = Host(type, param);
        var known = M_S_ChildSkill.By_child(child).Where(row => row.f_islearn).Select(row => row.f_skill);
        var open = M_G_Skill.All.Where(skill => !known.Contains(skill) && !WasTried(results, PeiYangResultType.技能, skill.f_name))
            .Where(skill => IsStudied(skill.f_attrtype, type, param) && host?.HasSkill(skill) != false);
        if (RandomA.Pick([.. open]) is not { } tried) PeiYangAttr(zisi, type, param, results);
        else if (Attempt(results, PeiYangResultType.技能, tried.f_name, tried.f_showname, (IsWellTaught ? 95 : 85) - 15 * tried.f_lv))
            NewSkillRow(child, isShown: true).f_skill = tried;
    }

    public static void PeiYangZhenXing(M_S_JiaZu zisi, PeiYangType type, string param, List<PeiYangResult> results)
    {
        var child = zisi.f_chengyuan;
        var known = M_S_ChildSkill.By_child(child).Where(row => row.f_islearn).Select(row => row.f_zhenxing);
        var open = (Host(type, param)?.KnownFormations() ?? [.. M_G_ZhenXing.All])
            .FindAll(formation => !known.Contains(formation) && !WasTried(results, PeiYangResultType.阵形, formation.f_name));
        if (RandomA.Pick(open) is not { } tried) PeiYangAttr(zisi, type, param, results);
        else if (Attempt(results, PeiYangResultType.阵形, tried.f_name, tried.f_showname, IsWellTaught ? 75 : 60))
            NewSkillRow(child, isShown: true).f_zhenxing = tried;
    }

    static M_S_WuJiang? Host(PeiYangType type, string param) => type == PeiYangType.拜访 ? M_S_WuJiang.GetEntity(param) : null;

    static bool IsStudied(MissionAttr subject, PeiYangType type, string param) => type != PeiYangType.钻研 || $"{subject}" == param;

    static bool WasTried(List<PeiYangResult> results, PeiYangResultType kind, string name) =>
        results.Exists(result => result.type == kind && result.param == name);

    /// <summary>The abilities that the plan may still raise; on a visit, those in which the host is strongest come first.</summary>
    static List<M_S_ChildAttribute> Trainable(M_S_JiaZu zisi, PeiYangType type, string param, List<PeiYangResult> results)
    {
        var hosts = Host(type, param)?.GetNengLi();
        bool IsOpen(M_G_Attribute ability) => IsStudied(ability.f_type, type, param)
            && !WasTried(results, ability.f_ismain ? PeiYangResultType.主属性 : PeiYangResultType.其他属性, ability.f_name);
        return
        [
            .. M_S_ChildAttribute.By_child(zisi.f_chengyuan).Where(row => IsOpen(row.f_attribute))
                .OrderByDescending(row => hosts?.Get(row.f_attribute.f_dbname).total ?? 0),
        ];
    }

    static PeiYangResult Train(M_S_ChildAttribute growth, int low, int high, PeiYangResultType kind)
    {
        var gain = RandomA.Range(low, high + 1);
        var ability = growth.f_attribute;
        growth.f_add += gain;
        return new($"· {$"+({low}-{high})".Colored(Ink.Name)}{ability.f_showname}", $"+{gain}", true, kind, ability.f_name);
    }

    static bool Attempt(List<PeiYangResult> results, PeiYangResultType kind, string name, string shownName, int percent)
    {
        var succeeds = RandomA.Percent(percent);
        results.Add(new($"· 学会{$"「{shownName}」".Colored(Ink.Name)}", succeeds ? "成功" : "失败", succeeds, kind, name));
        return succeeds;
    }
}
