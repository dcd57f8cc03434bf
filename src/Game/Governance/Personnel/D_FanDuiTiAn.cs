namespace Fenggu.Game;

/// <summary>反对提案: somebody at court speaks against a transfer. The player gives it up, or has it argued out.</summary>
[Talk("反对提案", Roles = "fanduizhe junzhu zhujue", Keys = "shezhan fangqi",
    Variables = "start isjunzhu wujiangxingming wujiangchenghu wujiangzhiwei zhujuexing zhujuechenghu shezhanzhe city")]
public sealed class D_FanDuiTiAn : DialogueInfo
{
    const int Objected = 0, Won = 1, Lost = 2;
    const int Shortlist = 5, Handicap = 10;

    readonly M_S_WuJiang _Target, _FanDuiZhe;

    public D_FanDuiTiAn(M_S_WuJiang target)
    {
        var lord = ZhuJue.ShiLi!.GetJunZhu()!;
        _Target = target;
        _FanDuiZhe = Objector(target) ?? lord;
        WuJiangs["fanduizhe"] = _FanDuiZhe.f_name;
        WuJiangs["junzhu"] = lord.f_name;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["start"] = Objected;
        variables["isjunzhu"] = _FanDuiZhe == lord;
        variables["wujiangxingming"] = target.FullName();
        variables["wujiangchenghu"] = target.ChengHuAfterName();
        variables["wujiangzhiwei"] = $"{target.GetSuoShuCity()?.ShowName()}{target.f_shenfen}";
        variables["zhujuexing"] = ZhuJue.I.f_xing;
        variables["zhujuechenghu"] = ZhuJue.I.GetChengHu();
        actions["fangqi"] = () => target.f_tiaodong_reject = true;
        actions["shezhan"] = () => GameWindow.ShowZhiShiWuJiangSelectWindow().init(PlayersSide(), isDanTiao: false, Debate);
    }

    public override bool IsWeighty => true;

    public void Debate(M_S_WuJiang champion) => SideTrip.Debate(champion, _FanDuiZhe, outcome => Conclude(champion, outcome.IsWon));

    static List<M_S_WuJiang> Court() => ZhuJue.ShiLi!.Officers().FindAll(person => !person.IsPlayer());

    static List<M_S_WuJiang> PlayersSide() => [.. Court().Where(person => person.IsSubordinate()), ZhuJue.I];

    /// <summary>A match for the player's best speaker when a governor is asked for, otherwise somebody a little weaker.</summary>
    static M_S_WuJiang? Objector(M_S_WuJiang target)
    {
        var eloquence = PlayersSide().Max(person => person.f_r_wencai) - (target.f_shenfen == ShenFen.太守 ? 0 : Handicap);
        var others = Court().Where(person => person.f_teammate_type != TeammateType.下属 && person != target);
        return RandomA.Pick([.. others.OrderBy(person => Math.Abs(person.f_r_wencai - eloquence)).Take(Shortlist)]);
    }

    void Conclude(M_S_WuJiang champion, bool isWon)
    {
        if (Option.GetCurrentCity()?.IsGovernedByPlayer() == true) ZhengTingManager.Enter();
        variables["start"] = isWon ? Won : Lost;
        variables["shezhanzhe"] = champion.f_zi != "" ? champion.f_zi : champion.FullName();
        variables["city"] = Domain.Home.ShowName();
        if (isWon) TalentProposals.Grant(_Target);
        else Refuse();
        GameDialogue.StartConversation(this);
    }

    void Refuse()
    {
        _Target.f_tiaodong_reject = true;
        GameResult.Say($"{_Target.FullName()}的调动提案被拒绝", ResultType.BAD);
        DB.Save();
    }
}
