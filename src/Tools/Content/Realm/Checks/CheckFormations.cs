namespace Fenggu.Tools;

/// <summary>Each formation has one row with its own flag column, and every battle skill hangs on some formation.</summary>
sealed class CheckFormations : IContentCheck
{
    const int SkillPlaces = 3;

    static readonly string[] FlagColumns =
        ["fangzhen", "yuanzhen", "shu4zhen", "shu1zhen", "yanxingzhen", "zhuixingzhen", "gouxingzhen", "jixingzhen"];

    static readonly string[] BattleSkills =
        ["强攻", "冲撞", "奋战", "冲锋", "箭雨", "铁壁", "坚守", "先登", "突击", "奇袭", "铁索连环", "合围", "连射", "神速", "踏破"];

    public void Check(ContentBuild build)
    {
        foreach (var formation in Enum.GetValues<ZhenXing>())
            build.ExpectSome<M_G_ZhenXing>($"the formation {formation}", row => row.f_zhenxing == formation);
        foreach (var row in M_G_ZhenXing.All)
        {
            build.Expect(row, M_G_ZhenXing.Of(row.f_zhenxing) == row, $"repeats {row.f_zhenxing}");
            build.Expect(row, row.f_name == $"{row.f_zhenxing}" && row.f_showname == row.f_name, "must go by its formation's name");
            build.Expect(row, row.f_dbname == FlagColumns[(int)row.f_zhenxing], "names the flag column of another formation");
            build.Expect(row, row.f_skills.Count <= SkillPlaces, $"has more than {SkillPlaces} skills");
        }
        foreach (var name in BattleSkills)
            build.ExpectSome<M_G_ZhenXing>($"a formation with {name}", row => row.f_skills.Any(skill => skill.f_name == name));
    }
}
