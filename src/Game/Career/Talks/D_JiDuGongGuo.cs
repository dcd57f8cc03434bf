namespace Fenggu.Game;

/// <summary>季度功过: the merit or demerit that has been booked for the year.</summary>
[Talk("季度功过", Roles = "zhujue taishou", Variables = Figures + " isgong gongshu guoshu yuliang",
    Keys = "jieshoujiguo", Finish = "finish ads")]
public sealed class D_JiDuGongGuo : VerdictTalk
{
    public D_JiDuGongGuo(bool isGong)
    {
        var player = ZhuJue.I;
        var grade = M_G_GuanJie.Of(player.f_guanjie);
        variables["isgong"] = isGong;
        variables["gongshu"] = $"{player.f_gong}/{grade.f_gong}";
        variables["guoshu"] = $"{player.f_guo}/{grade.f_guo}";
        variables["yuliang"] = isGong ? grade.f_gong - player.f_gong : grade.f_guo - player.f_guo;
        actions["finish"] = GoToMeeting;
        actions["jieshoujiguo"] = MeritReview.RecordDemerit;
        actions["ads"] = () => Plead(TakeBack, actions["jieshoujiguo"] + GoToMeeting);
    }

    static void TakeBack()
    {
        ZhuJue.I.f_guo--;
        adsReward();
    }
}
