namespace Fenggu.Game;

/// <summary>战斗开始: a herald calls the player to the year's siege. An officer looks the armies over; who governs organises them.</summary>
[Talk("战斗开始", Roles = "chuanlingbing", Variables = "istaishou isattacker queliang fanhui zhandouname zhujuexing chenghu",
    Finish = "showwindow? bianzhi?")]
public sealed class D_ZhanDouKaiShi : DialogueInfo
{
    public const string Herald = "传令兵";

    public D_ZhanDouKaiShi(M_S_MapPoint mapPoint) : this(mapPoint.f_showname, governs: false, D_ZhiShi.IsAttacking(mapPoint)) =>
        actions["showwindow"] = () => GameWindow.ShowZhanDouBuShuWindow().init(mapPoint);

    /// <summary>What he has organised waits for him while he only looks up from it.</summary>
    public D_ZhanDouKaiShi(M_S_Battle battle) : this(Sieges.NameOf(battle), governs: true, battle.f_attack_city == ZhuJue.City)
    {
        var roster = new ArmyRoster(battle, ZhuJue.City!, ZhuJue.City!.GetWuJiangs());
        actions["bianzhi"] = () => GameWindow.ShowJunDuiBuShuWindow().Init(roster);
    }

    D_ZhanDouKaiShi(string name, bool governs, bool attacks)
    {
        WuJiangs["chuanlingbing"] = Herald;
        variables["istaishou"] = governs;
        variables["isattacker"] = attacks;
        variables["queliang"] = CityAccounts.LastShortages.Starving.Contains(ZhuJue.City!);
        variables["fanhui"] = WarReports.IsAway ? ZhuJue.City!.ShowName() : "";
        variables["zhandouname"] = name;
        variables["zhujuexing"] = ZhuJue.I.IsRuler() ? "" : ZhuJue.I.f_xing;
        variables["chenghu"] = ZhuJue.I.ChengHuByHisOwn();
    }
}
