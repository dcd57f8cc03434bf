namespace Fenggu.Tools;

/// <summary>The tables that a new life or play fills ship empty: a shipped row would turn up in every life.</summary>
sealed class CheckEmptyTables : IContentCheck
{
    public void Check(ContentBuild build)
    {
        Table[] filledInPlay =
        [
            M_S_Option.Table, M_S_Skill.Table, M_S_Life.Table,
            M_S_City.Table, M_S_CityBingZhongPeiZhi.Table, M_S_BuQu.Table, M_S_Battle.Table, M_S_MapPoint.Table,
            M_S_ShiLi.Table, M_S_ShiLiGuanXi.Table, M_S_ShiLiXiaoXi.Table, M_S_Mission.Table, M_S_MissionII.Table,
            M_S_MenKeRenWu.Table, M_S_LinShiCangKu.Table, M_S_FangKe.Table, M_S_YiShiTingRecord.Table, M_S_YiShiTingRecordDetail.Table,
            M_S_Shop.Table, M_S_ShiLiShop.Table, M_S_ZhiQuanReward.Table, M_S_MaShe.Table,
            M_S_JiaZu.Table, M_S_ChildAttribute.Table, M_S_ChildSkill.Table,
        ];
        foreach (var table in filledInPlay)
            if (table.Rows is [var first, ..]) build.Error(first, $"stands in {table.Name}, which must ship empty");
    }
}
