namespace Fenggu.Game;

// 切磋 and 论道: a friendly duel or debate. The two share one time of rest.
public sealed partial class D_WuJiang
{
    const int BoutDays = 20, BoutEffort = 15, RestDays = 110;

    public static int GetMainExpUp(int value, int maxvalue) => SparringExperience.Gain(value, maxvalue);

    public static void AddWuYiExp(M_S_WuJiang wuJiang, bool isWin) => SparringExperience.Earn(wuJiang, isWin);

    void Propose(string bout, Action begin)
    {
        var general = General;
        if (general.f_in_qiecuocd)
        {
            general.f_in_qiecuocd = Option.f_day < general.f_cd_qiecuo;
            DB.Save();
        }
        variables["inqiecuocd"] = general.f_in_qiecuocd;
        variables["qiecuocd"] = general.f_in_qiecuocd ? general.f_cd_qiecuo - Option.f_day : 0;
        if (general.f_in_qiecuocd) return;
        var question = $"与{general.FullName()}{bout}能够增进彼此感情，这将要花费{BoutDays}天时间，确定要执行吗？";
        Question.Confirm(bout, $"{question}{StaminaWords.Warning(ZhuJue.StaminaAfter(BoutEffort))}\n落败会折损体魄。", () =>
        {
            if (Readiness.IsOutOfDays()) GameDialogue.StopConversation();
            else if (!Readiness.IsTooIll()) begin();
        });
    }

    void Spar() => SideTrip.Duel(Player, General, isQieCuo: true, outcome =>
    {
        var isWin = outcome.IsWon;
        var humility = JiaZu.isChild(General) ? "孩儿甘拜下风" : "名不虚传";
        variables["text"] = isWin ? $"不愧是{Respectfully}，果然是武艺精湛，{humility}。" : "精彩的较量，日后有机会我们再来比试一番吧。";
        SayCloser();
        if (TeChang.Contains("武痴")) AddWuYiExp(General, isWin);
        CloseBout(XingWei.切磋, isWin, isWin ? "切磋中获得了胜利，增进彼此感情。" : "切磋中被击败了，但也拉近了彼此的关系。");
    });

    void Discuss() => SideTrip.Debate(Player, General, outcome =>
    {
        var isWin = outcome.IsWon;
        variables["text"] = isWin
            ? $"原来如此，{Respectfully}的观点实在是高明，使我顿开茅塞，如拨云雾而睹青天。"
            : $"真是有趣的看法，{Respectfully}的这番话亦让在下获益良多。";
        SayCloser();
        CloseBout(XingWei.论道, isWin, isWin ? "论道中成功说服了对方，增进彼此感情。" : "论道中被对方说服了，因此拉近了彼此的关系。");
    });

    string Respectfully => JiaZu.isChild(General) ? Title + "大人" : Title == "主公" ? Title : Player.f_xing + Title;

    void CloseBout(XingWei kind, bool isWin, string outcome)
    {
        var general = General;
        (isWin ? SE.OK2 : SE.OK1).Play();
        addQinMi(general, isWin ? RandomA.Range(12, 19) : RandomA.Range(4, 7));
        Life.Add($"{Named(Player)}在与{Named(general)}{outcome}");
        general.f_in_qiecuocd = true;
        general.f_cd_qiecuo = Option.f_day + RestDays;
        Option.DayPass(BoutDays, 0.5f);
        ZhuJue.UseTiLi(BoutEffort);
        MingShu.Do(kind);
        DB.Save();
        variables["canqingjiao"] = false;
        ResumeAt(Start.Afterword);
        GameDialogue.ContinueConversation();
    }
}
