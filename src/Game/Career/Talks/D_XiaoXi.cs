namespace Fenggu.Game;

/// <summary>报告: a messenger reads the year's reports, and then tells what follows from them for the player.</summary>
[Talk("报告", Roles = "chuanlingbing shuijing shuoshuren", Variables = "step num baogao xiangguan zhujuechenghu rendi nian shili",
    Keys = "next", Finish = "yidong_yes yidong_no selectshili gameover")]
public sealed class D_XiaoXi : DialogueInfo
{
    readonly List<M_S_XiaoXi> _XiaoXis;
    int _Index;

    public D_XiaoXi(List<M_S_XiaoXi> xiaoXis)
    {
        _XiaoXis = xiaoXis;
        WuJiangs["chuanlingbing"] = Allegiance.Messenger;
        WuJiangs["shuoshuren"] = "说书先生";
        variables["step"] = (int)ReportsEnding.None;
        variables["nian"] = Option.I.f_nian;
        actions["next"] = Next;
        this.OfferMove(GameController.GongJiJieSuan);
        this.OfferNewLord(confirmShili);
        ShowReport();
    }

    /// <summary>Once the reports are read: the carriage waits only once.</summary>
    public override bool IsWeighty => variables["step"] is not (int)ReportsEnding.None;

    public static void confirmShili(M_S_ShiLi shili)
    {
        Service.JoinAsPlayer(shili);
        MeritReview.ForgiveYear();
        Allegiance.Leave(GameController.GongJiJieSuan);
    }

    void Next()
    {
        _Index++;
        if (_Index < _XiaoXis.Count) ShowReport();
        else Conclude(WarReports.File(_XiaoXis));
    }

    void ShowReport()
    {
        variables["num"] = _XiaoXis.Count - _Index;
        variables["baogao"] = _XiaoXis[_Index].f_message;
        variables["xiangguan"] = (int)WarReports.ConcernOf(_XiaoXis[_Index]);
    }

    void Conclude(ReportsEnding ending)
    {
        variables["step"] = (int)ending;
        if (ending == ReportsEnding.Unification)
        {
            variables["shili"] = WarReports.RecordUnification().FullName();
            actions["gameover"] = () => Allegiance.Leave(PlayersDeath.EndLife);
        }
        if (ending == ReportsEnding.None) Allegiance.Leave(GameController.GongJiJieSuan);
    }
}
