namespace Fenggu.Game;

/// <summary>武将: the player meets a general. Gifts, lessons, bouts, companionship and marriage all begin here.</summary>
[Talk("武将", Roles = "wujiang zhujue duixiang",
    Variables = "xingming chenghu zhujuexing wujiangxingming wujiangchenghu chengweitongliao start cangongshi hasqiecuo haslundao " +
        "hasgongshi haslianyin isfudi wenhou wanju yingyun guanxi zuncheng text answer shibaiyuanyin showyuanyin canqingjiao hassongli " +
        "liwurare inqiecuocd qiecuocd gongshicondition yaoqingwuqi yaoqingwuqileixing lianyincondition duixiangmingzi duixiangchenghu " +
        "caizi peiou lun shuren cankuojian",
    Keys = "qingbao qingbaoback zengyu songliback qingjiao qingjiaoback qiecuo lundao gongshi lianyin checkshengbing " +
        "yaoqingzengyu? qingjiaozengyu? tongyijiehun? jujuejiehun? showjiehunwindow?")]
public sealed partial class D_WuJiang : DialogueInfo
{
    /// <summary>Where the script takes up again.</summary>
    enum Start { Greeting = 0, Menu = 1, Thanks = 2, Afterword = 3, WishGranted = 4 }

    const int Wordings = 3;

    readonly int closenessAtFirst;

    public D_WuJiang(M_S_WuJiang wuJiang)
    {
        WuJiangs["wujiang"] = wuJiang.f_name;
        WuJiangs["zhujue"] = Player.f_name;
        closenessAtFirst = wuJiang.f_qinmi;
        Introduce(wuJiang);
        OfferTopics(wuJiang);
        ResumeAt(Start.Greeting);
        actions["qingbao"] = ShowHisPage;
        actions["qingbaoback"] = () => ResumeAt(Start.Menu);
        actions["zengyu"] = () => GameWindow.ShowSongLiWindow().Init(General);
        actions["songliback"] = HandOverGift;
        actions["qingjiao"] = AskForLesson;
        actions["qingjiaoback"] = CloseLesson;
        actions["qiecuo"] = () => Propose("切磋", Spar);
        actions["lundao"] = () => Propose("论道", Discuss);
        actions["gongshi"] = AskToJoin;
        actions["lianyin"] = AskForMatch;
        actions["checkshengbing"] = () => Readiness.AnnounceIllness();
    }

    static M_S_WuJiang Player => ZhuJue.I;

    string Title => new Manner(General).Title;

    M_S_WuJiang General => M_S_WuJiang.Require(WuJiangs["wujiang"]);

    /// <summary>Each trait that the two share adds a fifth to the gain, and each that they have opposed takes one away.</summary>
    public static void addQinMi(M_S_WuJiang wuJiang, int add) =>
        Closeness.Raise(wuJiang, Mathf.RoundToInt((1 + 0.2f * XingGe.XiangXing(wuJiang, Player)) * add));

    public static Rare GetLiWuRare(M_S_WuJiang wuJiang) => wuJiang.GetLiWuRare();

    public override Node Aside() => awaitsAnswer ? new MatchCard(General) : new BondCard(General, closenessAtFirst);

    static string Named(M_S_WuJiang person) => Life.MingCi(person.FullName());

    static string TryAgain(string when) => $"等[em2]{when}[/em2]再来尝试一下吧...";

    void Introduce(M_S_WuJiang general)
    {
        var isChild = JiaZu.isChild(general);
        var manner = new Manner(general);
        variables["xingming"] = isChild ? Title : Player.FullName();
        variables["chenghu"] = isChild ? "大人" : Title;
        variables["zhujuexing"] = Player.f_xing;
        variables["wujiangxingming"] = general.FullName();
        variables["wujiangchenghu"] = general.ChengHuAfterName();
        variables["isfudi"] = IsAtHisHome;
        variables["guanxi"] = manner.Footing;
        variables["shuren"] = manner.KnowsPlayer;
        variables["zuncheng"] = manner.Address;
        variables["wenhou"] = manner.Greeting;
        variables["lun"] = Turns.Next("武将", Wordings);
        variables["wanju"] = manner.Refusal;
        variables["yingyun"] = manner.Consent;
    }

    void OfferTopics(M_S_WuJiang general)
    {
        static bool Fights(M_S_WuJiang person) => person.f_wj_zhiye == ZhiYe.武官;
        variables["chengweitongliao"] = Player.IsRuler() ? "引为亲信" : "成为同僚";
        variables["cangongshi"] = general.f_shili == Player.f_shili && !general.f_isteammate;
        variables["hasgongshi"] = Companionship.MayAsk(general);
        variables["hasqiecuo"] = Fights(Player) && Fights(general);
        variables["haslundao"] = !Fights(Player) && !Fights(general);
        variables["haslianyin"] = Marriage.MayAsk(general);
    }

    static bool IsAtHisHome => Option.I.f_sheshi == "官邸";

    void ResumeAt(Start place) => variables["start"] = (int)place;

    void Refuse(string reason)
    {
        variables["shibaiyuanyin"] = reason;
        variables["showyuanyin"] = true;
        ResumeAt(Start.Menu);
    }

    void SayCloser() => GameResult.Say($"与{General.FullName()}的关系更加亲密了", ResultType.GOOD);

    void ShowHisPage()
    {
        SE.Page.Play();
        GamePage.ShowCharacter(General);
        GamePage.SetBackAction(() =>
        {
            GamePage.CloseAll();
            if (GameDialogue._info == this) GameDialogue.ContinueConversation("qingbaoback");
        });
    }
}
