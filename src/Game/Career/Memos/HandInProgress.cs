namespace Fenggu.Game;

/// <summary>What a mission for material or for a product asks for, against what the player has.</summary>
/// <param name="Gathered">How it is said that he has it.</param>
/// <param name="Tally">Stock and need of a material.</param>
sealed record HandInProgress(M_S_MissionII Mission, bool IsAtHand, string Gathered, string? Tally = null)
{
    /// <summary>None for an ordinary mission.</summary>
    public static HandInProgress? Of(M_S_MissionII mission) => (mission.f_mission?.f_type, mission.f_param_str, mission.f_param_int) switch
    {
        (MissionIIType.材料, [var name, ..], [var need, ..]) when M_G_CaiLiao.GetEntity(name) is { } material =>
            new(mission, CangKu.GetCaiLiaoQty(name) >= need, "已筹集到了足够的" + material.f_showname, $"{CangKu.GetCaiLiaoQty(name)}/{need}"),
        (MissionIIType.生产, [var name, ..], _) when M_S_ShengChanTuZhi.GetEntity(name) is { } design =>
            new(mission, ZhuJue.I.Items().Exists(item => !item.f_zhuangbeizhong && design.f_chanchu.Contains(item.f_baowu!)),
                "已拥有" + design.f_showname),
        _ => null,
    };

    /// <summary>Goods that were handed in are gone from the storehouse, and the mission stays finished.</summary>
    public void Review() => Mission.f_isfinish = IsAtHand || Mission.f_progress >= 1;
}
