namespace Fenggu.Game;

/// <summary>比武: the master of ceremonies leads the player from round to round of a tournament.</summary>
[Talk("比武", Roles = "siyi", Keys = "dantiao jiangpin dasaifinish",
    Variables = "zhujuexingming zhujuechenghu zhujueshili step duishouname duishoushili shanglunshu lunshu nexttext hasreward")]
public sealed class D_BiWu : DialogueInfo
{
    const int RoundWon = 1, RoundLost = 2, Champion = 3, Rested = 100;
    const float WinnersShare = 0.1f, LosersShare = 0.3f;

    readonly M_S_CityPoint _CityPoint;
    readonly List<M_S_WuJiang?> _Duishous;

    /// <summary>Rounds won so far.</summary>
    int _LunShu;

    public D_BiWu(M_S_CityPoint cityPoint)
    {
        _CityPoint = cityPoint;
        _Duishous = Tournament.DrawOpponents(cityPoint.City());
        WuJiangs["siyi"] = "司仪";
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["zhujuechenghu"] = ZhuJue.I.GetChengHu();
        variables["zhujueshili"] = ZhuJue.ShiLi!.ShowName() + "军";
        variables["step"] = 0;
        actions["dantiao"] = dantiao;
        actions["jiangpin"] = jiangpin;
        actions["dasaifinish"] = dasaifinish;
        SetDuiShouVariables(_Duishous[0]);
    }

    bool IsFinal => _LunShu == _Duishous.Count - 1;

    void SetDuiShouVariables(M_S_WuJiang? duishou)
    {
        variables["duishouname"] = duishou?.FullName() ?? "勇士";
        variables["duishoushili"] = duishou?.GetShiLi()?.ShowName() ?? "匿名";
    }

    void dantiao()
    {
        ZhuJue.f_tili = Rested;
        SideTrip.Duel(ZhuJue.I, _Duishous[_LunShu] ?? Stranger(), isQieCuo: true, dantiaoBack);
    }

    M_S_WuJiang Stranger()
    {
        var stranger = M_S_WuJiang.Require("对手");
        stranger.f_r_wuyi = Tournament._WuYis[_LunShu];
        stranger.f_tili = Rested;
        return stranger;
    }

    void dantiaoBack(FightOutcome outcome)
    {
        if (outcome.IsWon) Advance();
        else DropOut();
        outcome.PayStamina(WinnersShare, LosersShare);
        GameDialogue.ContinueConversation();
    }

    void Advance()
    {
        variables["step"] = IsFinal ? Champion : RoundWon;
        _LunShu++;
        if (_LunShu == _Duishous.Count) return;
        variables["shanglunshu"] = $"第{_LunShu.ChnNumber()}轮";
        variables["lunshu"] = IsFinal ? "最终" : $"第{(_LunShu + 1).ChnNumber()}轮";
        SetDuiShouVariables(_Duishous[_LunShu]);
    }

    void DropOut()
    {
        variables["step"] = RoundLost;
        variables["nexttext"] = IsFinal ? "赢得最后的胜利" : "晋级下一轮了";
        variables["hasreward"] = _LunShu > 0;
        variables["lunshu"] = _LunShu.ChnNumber();
    }

    void jiangpin()
    {
        var (standing, prizes, best) = Tournament.RewardFor(_LunShu);
        _CityPoint.City().f_guanxi += standing;
        GameWindow.ShowBiWuRewardWindow().init(_CityPoint, prizes, best, _LunShu);
    }

    void dasaifinish() => Tournament.End(_CityPoint);
}
