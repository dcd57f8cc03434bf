namespace Fenggu.Tools;

/// <summary>Every item of the academy can be reached by a lord, and has something to teach.</summary>
sealed class CheckAcademy : IContentCheck
{
    public void Check(ContentBuild build)
    {
        build.ExpectDistinctNames<M_S_XueGongNengLi>();
        foreach (var item in M_S_XueGongNengLi.All)
        {
            build.Expect(item, M_G_JunZhuLevel.All.Any(level => level.f_lv == item.f_junzhu_lv), "asks for an unknown lord level");
            build.Expect(item, item is { f_day: > 0, f_renshu: > 0 }, "needs day and renshu");
            build.Expect(item, Teaches(item), $"has no {item.f_type} to teach");
        }
    }

    static bool Teaches(M_S_XueGongNengLi item) => item.f_type switch
    {
        XueGongNengLiType.能力 => item.f_max is [> 0, > 0],
        XueGongNengLiType.技能 => M_G_Skill.All.Any(skill => skill.f_attrtype == item.f_nengli && skill.f_lv == item.f_skilllv),
        _ => item.f_zhenxing != "",
    };
}
