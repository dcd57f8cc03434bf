namespace Fenggu.Game;

// 共事 and 联姻: the ties that last.
public sealed partial class D_WuJiang
{
    enum Joining { Refused = 0, NamesWish = 1, RepeatsWish = 2, Joined = 3, Full = 4 }

    /// <summary>A match has been presented and is neither taken nor declined.</summary>
    bool awaitsAnswer;

    void AskToJoin() => variables["gongshicondition"] = (int)AnswerOnJoining(General);

    Joining AnswerOnJoining(M_S_WuJiang general)
    {
        if (Companionship.Obstacle(general) is { } reason)
        {
            Refuse(reason);
            return Joining.Refused;
        }
        if (Player.IsRuler()) Companionship.Agree(general);
        if (Companionship.Wish(general) is { } wish) return TellWish(wish, Joining.RepeatsWish);
        if (Companionship.MakeWish(general) is { } newWish) return TellWish(newWish, Joining.NamesWish);
        if (Companionship.IsFull)
        {
            variables["cankuojian"] = Mansion.Facility(Mansion.Residence).NextLevel() != null;
            if (general.f_join_tiaojian == GongShiTiaoJian.同意) GameResult.Say($"{Colleagues.Word}人数已满", ResultType.BAD);
            return Joining.Full;
        }
        Companionship.Join(general);
        variables["hasgongshi"] = false;
        variables["cangongshi"] = false;
        return Joining.Joined;
    }

    Joining TellWish(M_S_ShengChanTuZhi wish, Joining answer)
    {
        variables["yaoqingwuqi"] = wish.GetDialogueText();
        actions["yaoqingzengyu"] = () => GameWindow.ShowSongLiWindow().Init(wish);
        return answer;
    }

    void AskForMatch()
    {
        var general = General;
        variables["lianyincondition"] = 0;
        if (general.f_qinmi < Marriage.Closeness) variables["shibaiyuanyin"] = TryAgain($"亲密度达到{Marriage.Closeness}");
        else if (general.f_has_jieshao)
            variables["shibaiyuanyin"] = $"今年我已经拒绝过一次{general.FullName()}{general.ChengHuAfterName()}的介绍，还是明年再来试试吧...";
        else Present(JiaZu.RandomDuiXiang(general));
    }

    void Present(M_S_WuJiang partner)
    {
        void Answer(Action<M_S_WuJiang, M_S_WuJiang> decision)
        {
            awaitsAnswer = false;
            decision(partner, General);
        }
        var isLady = partner.f_sex == Sex.女;
        awaitsAnswer = true;
        WuJiangs["duixiang"] = partner.f_name;
        variables["lianyincondition"] = 1;
        variables["duixiangmingzi"] = partner.FullName();
        variables["duixiangchenghu"] = isLady ? "姑娘" : "公子";
        variables["caizi"] = isLady ? "佳人" : "才子";
        variables["peiou"] = isLady ? "妻子" : "丈夫";
        actions["jujuejiehun"] = () => Answer(Marriage.Decline);
        actions["tongyijiehun"] = () => Answer(Marriage.Wed);
        actions["showjiehunwindow"] = () => GameWindow.ShowJieHunWindow();
    }
}
