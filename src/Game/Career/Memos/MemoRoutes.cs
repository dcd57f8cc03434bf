namespace Fenggu.Game;

/// <summary>Where each kind of affair is attended to.</summary>
static class MemoRoutes
{
    static bool IsGatheringGoods => GameMissionII.Taken is { f_isfinish: false } mission && mission.IsHandIn();

    /// <summary>None for an affair that has no one place.</summary>
    public static Action? Of(M_S_JiYao memo) => memo.f_type switch
    {
        "任务" when !IsGatheringGoods => MissionTab.GoToRenWu,
        _ when LeadsToFactionTab(memo) => () => MainUI.SetToggle(MainUI.ShiLiTab),
        "资源上交" => () => TargetLocation.SetCityTarget(ZhuJue.I.f_suoshu, "官署"),
        "同僚数量" when Companionship.IsFull => InMansion("将军府", () => JiangJunFuPage.OpenOn(Mansion.Facility(Mansion.Residence))),
        "同僚数量" => () => TargetLocation.SetCityTarget(ZhuJue.I.f_suoshu, "官邸"),
        "第一次巡城" => () => GameWindow.ShowXunChengListWindow(),
        "部曲招募" when WuGuanManager.IsOpen(WuGuanManager._募兵) => () => GameWindow.ShowMuBingListWindow(),
        "高级图纸" when GearMemos.CanForgeBetter => () => GamePage.ShowShengChan(HouseMemos.Built(Workshop.Name)!),
        "高级图纸" when WuGuanManager.IsOpen(WuGuanManager._比武) => () => GameWindow.ShowBiWuListWindow(),
        "生病" => XiuXiWindow.Offer,
        "更好的武器" or "更好的文集" or "更好的坐骑" or ItemUse.WonderPill => MainUI.ShowZhuJueDetail,
        "第一次读书" or "军事能力" or "武艺能力" => InMansion("书斋", GamePage.ShowShuZhai),
        "部曲士气" or "部曲升级" or "部曲开销" => InMansion("练武场", GamePage.ShowLianWuChang),
        "更多门客" or "空闲门客" or "门客任务" => InMansion("议事厅", GamePage.ShowYiShiTing),
        "访客" => InMansion("议事厅", YiShiTingIIPage.OpenOnVisitors),
        "马驹成熟" or "马舍空位" => InMansion("马舍", GamePage.ShowMaShe),
        "府邸升级" => InMansion("将军府", ShowExtension),
        "成就" => InMansion("将军府", JiangJunFuPage.OpenOnAchievements),
        "培养子女" or "元服" => GamePage.ShowJiaZu,
        _ => null,
    };

    public static bool LeadsToFactionTab(M_S_JiYao memo) => memo.f_type is "任务" or "往季贡献";

    static void ShowExtension() => JiangJunFuPage.OpenOn(HouseMemos.Extensible.FirstOrDefault() ?? Mansion.Facility(Mansion.Residence));

    static Action? InMansion(string facility, Action openPage) => HouseMemos.Built(facility) == null ? null : openPage;
}
