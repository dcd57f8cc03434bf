namespace Fenggu.Tools;

/// <summary>The building kinds and policies that rules name exist, and the slots can be filled with every tier.</summary>
sealed class CheckBuildings : IContentCheck
{
    const int AidesOfOneKind = 3, ConditionLines = 3;

    static readonly string[] Named = ["会馆", "蓄水坝", "大农庄", "水田", "都护府", "符节台", "箭楼", "瓮城", "步兵营", "骑兵营", "弓兵营"];

    static readonly string[] Policies =
    [
        "整备政令", "改善岁出", "兴修水利", "加强警备", "身先士卒", "开通要道", "增设驿站", "地区振兴", "招民垦荒", "掌握人心", "灌溉", "养殖畜牧",
        "通关文牒", "户籍整理", "军制改革", "兵站改革", "军屯农", "查察要塞", "巩固城防", "狩猎大赛", "步兵强化", "弓兵强化", "骑兵强化", "披坚执锐",
    ];

    public void Check(ContentBuild build)
    {
        build.Require<M_G_CityJianZhu>(Named);
        build.ExpectDistinctNames<M_G_CityJianZhu>();
        foreach (var policy in Policies) build.ExpectSome<M_G_CityJianZhu>($"a building with {policy}", kind => kind.f_zhengce == policy);
        foreach (var type in Enum.GetValues<CityJianZhuType>().Where(type => type != CityJianZhuType.军营))
            foreach (var tier in Enumerable.Range(0, 5))
                build.ExpectSome<M_G_CityJianZhu>($"a {type} of tier {tier}", kind => kind.f_type == type && TestTemp.Tier(kind) == tier);
        foreach (var kind in M_G_CityJianZhu.All) Check(build, kind);
        foreach (var demand in M_G_ZhengCe.All) Check(build, demand);
    }

    static void Check(ContentBuild build, M_G_CityJianZhu kind)
    {
        build.Expect(kind, TestTemp.Tier(kind) is >= 0 and <= 4, "needs a tier from 0 to 4 as its desc");
        build.Expect(kind, kind is { f_cost: > 0, f_build_percent: > 0, f_cankao_attr: not "" },
            "needs cost, build_percent and cankao_attr");
        build.Expect(kind, kind is { f_zhengce_showname: not "", f_zhengce_value: > 0 }, "needs a policy");
        build.Expect(kind, kind.f_zhengce_desc.Contains($"{Mathf.RoundToInt(kind.f_zhengce_value * 100)}%"),
            "describes another policy value");
        // The policy of the 水田 works by the building's name.
        if (kind.f_name != "水田" && !Policies.Contains(kind.f_zhengce))
            build.Unknown(build.PlaceOf(kind), "zhengce", kind.f_zhengce, Policies);
        if (kind.f_type == CityJianZhuType.军营)
            build.Expect(kind, M_G_BingZhong.FirstBy_jianzhuname(kind.f_name) != null, "trains no troops");
    }

    static void Check(ContentBuild build, M_G_ZhengCe demand)
    {
        build.Expect(demand, M_G_CityJianZhu.All.Any(kind => kind.f_zhengce == demand.f_name), "is the policy of no building");
        build.Expect(demand, demand.f_shenfen is ShenFen.郡尉 or ShenFen.郡丞 && demand.f_attr != "", "must test an ability of 郡尉 or 郡丞");
        build.Expect(demand, demand.f_qty <= AidesOfOneKind, "asks for more aides than a city has");
        build.Expect(demand, M_G_ZhengCe.All.Count(other => other.f_name == demand.f_name) <= ConditionLines,
            "has too many conditions to show");
    }
}
