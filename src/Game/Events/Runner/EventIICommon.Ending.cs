namespace Fenggu.Game;

// The end of an event: its results, the scroll that tells them, and the way back into the year.
public abstract partial class EventIICommon
{
    string _zhuJueSuoShu = "";
    Tenure tenure = null!;
    bool isOver;

    public virtual void finish()
    {
        if (isOver) throw new InvalidOperationException($"{_EventName} has ended already.");
        isOver = true;
        variables["hasdialogue"] = false;
        GameDialogue.StopConversation();
        GameDialogue.ShowTouXiang(null, "");
        if (_Event.f_gameeventtype == GameEventType.历史事件) MakeHistory();
        else if (_Event.f_gameeventtype == GameEventType.随机事件)
        {
            _Event.f_cd = _Event.f_max_cd;
            CheckZhuJueShiLi();
        }
    }

    /// <summary>A player who lost his faction, was moved or has lost his post settles that first; then the year goes on.</summary>
    public void CheckZhuJueShiLi()
    {
        var home = ZhuJue.I.f_suoshu;
        var isLordless = ZhuJue.ShiLi == null;
        var isMoved = home != "" && home != _zhuJueSuoShu;
        var losses = tenure.Losses();
        if (GameApp.HasStage && (isLordless || isMoved || losses != ""))
        {
            GameDialogue.StartConversation(isLordless ? new D_ZhuJueShiLiMieWang() : new D_SuoShuBianGeng(isMoved, losses));
            return;
        }
        if (isLordless || isMoved) WarReports.FollowUnasked(ReportsEnding.Move);
        GameController.SeasonStart2();
    }

    public static void DeleteMapPoint(M_S_MapPoint mapPoint) => TempField.Remove(mapPoint);

    void MakeHistory()
    {
        List<string> lines = [.. M_S_GameEventResult.By_eventname(_EventName).Where(Applies).Select(Apply), .. Aftermath.Settle()];
        lines.RemoveAll(line => line == "");
        foreach (var variant in M_S_GameEvent.All.Where(row => row.f_event_id == _Event.f_event_id))
            variant.f_status = variant == _Event ? GameEventStatus.已达成 : GameEventStatus.失效;
        if (lines.Count > 0) GameResult.ShowLiShiResult(lines, CheckZhuJueShiLi);
        else CheckZhuJueShiLi();
    }

    bool Applies(M_S_GameEventResult result) =>
        result.f_finish_type != (_Event.f_special_finish ? SpecialFinishType.非特殊达成 : SpecialFinishType.特殊达成)
        && (result.f_panduan_tiaojian == "" || ResultPanDuan(result.f_panduan_tiaojian));

    /// <returns>The line for the scroll; empty where there was nothing to do.</returns>
    public static string Apply(M_S_GameEventResult result) => result.f_result_type switch
    {
        GameEventResultType.武将死亡 => ResultWuJiangDie(result),
        GameEventResultType.势力灭亡 => ResultShiLiFinish(result),
        GameEventResultType.城市势力 => ResultCityShiLi(result),
        GameEventResultType.武将势力 => ResultWuJiangShiLi(result),
        GameEventResultType.城市兵力减少 => ResultBingLi(result),
        GameEventResultType.城市士气减少 => ResultShiQi(result),
        GameEventResultType.国号 => ResultGuoHao(result),
        GameEventResultType.势力关系 => ResultShiLiGuanXi(result),
        GameEventResultType.势力投降 => ResultShiLiTouXiang(result),
        GameEventResultType.替换君主 => ResultTiHuanJunZhu(result),
        GameEventResultType.武将城市 => ResultWuJiangCity(result),
        GameEventResultType.主角贡献 => ResultZhuJueGongXian(result),
        GameEventResultType.建立势力 => ResultJianLiShiLi(result),
        GameEventResultType.城市废墟 => ResultCityFeiXu(result),
        GameEventResultType.变更据点 => ResultBianGengJuDian(result),
        _ => "",
    };
}
