namespace Fenggu.Tools;

/// <summary>Every skill can be drawn, learned and found by the rules that name it.</summary>
sealed class CheckSkills : IContentCheck
{
    const string File = "people/M_G_Skill.csv";
    const string DebatePhrase = "用于论战的论点。";

    /// <summary>A rating of 100 draws up to this many.</summary>
    const int LeastPerRating = 8;

    static readonly int[] Tiers = [30, 50, 70, 90];
    static readonly string[] BestArguments = ["田忌赛马", "他山之石", "唇亡齿寒"];

    public void Check(ContentBuild build)
    {
        Require(build, MissionAttr.军事, "强攻 冲撞 奋战 冲锋 箭雨 铁壁 坚守 先登 突击 奇袭 铁索连环 合围 连射 神速 踏破");
        Require(build, MissionAttr.武艺, "回马枪 十字劈 二连刺 回头望月 蟒蛇出洞 横扫千军 抱虎归山 白蛇吐信 丹凤穿花 霸王举鼎 青龙三摆尾");
        Require(build, MissionAttr.文才, "四面楚歌 得陇望蜀 绸缪未雨 投桃报李 约法三章 曲高和寡 非攻 兼爱 田忌赛马 他山之石 唇亡齿寒");
        foreach (var kind in Enum.GetValues<MissionAttr>()) CheckKind(build, kind);
        foreach (var skill in M_G_Skill.All)
            foreach (var fault in Faults(skill))
                build.Error(skill, fault);
    }

    static void Require(ContentBuild build, MissionAttr kind, string list)
    {
        var names = list.Split(' ');
        build.Require<M_G_Skill>(names);
        foreach (var skill in names.Select(M_G_Skill.GetEntity).OfType<M_G_Skill>())
            build.Expect(skill, skill.f_attrtype == kind, $"must be a skill of {kind}");
    }

    static void CheckKind(ContentBuild build, MissionAttr kind)
    {
        var skills = M_G_Skill.FindEntities(skill => skill.f_attrtype == kind);
        if (skills.Count < LeastPerRating) build.Error(File, $"{kind} has fewer than {LeastPerRating} skills");
        foreach (var tier in Tiers.Except(skills.Select(skill => skill.Tier))) build.Error(File, $"{kind} has no skill of tier {tier}");
    }

    static IEnumerable<string> Faults(M_G_Skill skill)
    {
        if (M_G_Skill.GetEntity(skill.f_name) != skill) yield return "stands twice";
        if (BestArguments.Contains(skill.f_name) && !M_G_WuJiangSkill.All.Any(held => held.f_skillname == skill.f_name))
            yield return "needs a holder: name it among a person's strengths";
        if (skill.Tier != Tiers.ElementAtOrDefault(skill.f_lv - 1) || skill.Tier == 0)
            yield return "needs a first requirement of 30, 50, 70 or 90 to go with its level of 1 to 4";
        // A child's skills are drawn right after the sub-abilities of their own rating, before the others exist.
        var own = M_G_Attribute.Subs(skill.f_attrtype).ConvertAll(sub => sub.f_name);
        if (skill.Requirements.Any(need => !own.Contains(need.f_attrname) || need.f_value < 1))
            yield return $"may only ask for some of a sub-ability of {skill.f_attrtype}";
        if (skill.f_attrtype == MissionAttr.文才 && !skill.f_desc.Contains(DebatePhrase)) yield return $"lacks 「{DebatePhrase}」";
    }
}
