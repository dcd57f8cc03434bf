namespace Fenggu.Game;

/// <summary>赛马: a friend has wagered on three horses, each a little slower than its rival.</summary>
public sealed class SJE_01_SaiMa() : Encounter("体验赛马")
{
    public const string Accept = "接受邀请";

    const int Won = 8, Lost = 10, Prize = 500;

    public override EventTerms Terms => new(Accept, Won, Lost) { Roles = GuestRole };

    public override void OtherInit() => InviteFriend();

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Accept) enterSaiMa();
        else GoOn(nextindex);
    }

    public void enterSaiMa()
    {
        List<M_S_BaoWu> theirs = [], ours = [];
        foreach (var grade in (Rare[])[Rare.凡品, Rare.上品, Rare.珍品])
        {
            var first = Horse(grade);
            var second = Horse(grade);
            var firstIsFaster = first.f_yidongli > second.f_yidongli;
            theirs.Add(firstIsFaster ? first : second);
            ours.Add(firstIsFaster ? second : first);
        }
        GameDialogue.StopConversation();
        GameWindow.ShowSaiMa2Window().init(theirs, ours, new Action<FightResult>(saiMaBack));
    }

    public void saiMaBack(FightResult result)
    {
        if (result == FightResult.Win)
        {
            GameResult.Begin();
            ZhuJue.f_gold += Prize;
            Good($"资金 +{Prize}");
            Befriend(10);
            Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}受{Life.MingCi(Guest.FullName())}邀请参观赛马，并帮助对方赢得了比赛。");
        }
        GoOn(result == FightResult.Win ? Won : Lost);
    }

    static M_S_BaoWu Horse(Rare grade) => ShengChenUtil.CreateBaoWu(AnyItem(ItemType.骏马, grade), null, false);
}

/// <summary>指导: twenty days of coaching a friend, from which both may learn.</summary>
public sealed class SJE_03_ZhiDao() : Encounter("指导好友")
{
    const string Accept = "接受请求";
    const int Learned = 4, Tried = 6, Days = 20;

    static readonly List<MissionAttr> Fields = [MissionAttr.军事, MissionAttr.内政, MissionAttr.谋略, MissionAttr.文才, MissionAttr.武艺];

    MissionAttr _Attr;

    public override EventTerms Terms => new(Accept, Learned, Tried) { Roles = GuestRole, Variables = "attrname" };

    public override void OtherInit()
    {
        if (!InviteFriend()) return;
        var teachable = Fields.FindAll(field => Guest.Rating(field) < ZhuJue.I.Rating(field) + 10);
        _Attr = RandomA.One(teachable.Count > 0 ? teachable : Fields);
        variables["attrname"] = $"{_Attr}";
    }

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Accept)
        {
            Spend(Days, "指导中...", zhidaoFinish);
            return;
        }
        GameResult.Begin();
        Offend(10);
        GoOn(nextindex);
    }

    public void zhidaoFinish()
    {
        GameResult.Begin();
        var isFruitful = RandomA.Percent(50);
        (isFruitful ? SE.OK2 : SE.OK1).Play();
        Befriend(isFruitful ? 15 : 7);
        if (isFruitful)
        {
            Good($"{_Attr}经验增加了");
            if (Learn(ZhuJue.I, Guest) is > 0 and var levels) Good($"{_Attr}+{levels}");
            Learn(Guest, ZhuJue.I);
        }
        GoOn(isFruitful ? Learned : Tried);
    }

    public static int GetMainExpUp(WuJiang_Rare rare, int value) => ExperienceCurves.OfLesson((int)rare, value);

    /// <returns>The points by which the rating rose.</returns>
    int Learn(M_S_WuJiang pupil, M_S_WuJiang other) =>
        RatingGain.Give(pupil, _Attr, GetMainExpUp(other.f_rare, pupil.Rating(_Attr))).Points;
}

/// <summary>借材料: a close friend asks for a good part of the player's grain, wood or ore.</summary>
public sealed class SJE_10_JieCaiLiao() : Encounter("需求材料")
{
    const string Lend = "借";
    const int _MaxQty = 1000;

    static readonly List<string> Stores = ["粮食", "木材", "铁矿"];

    int _Qty;
    string _CaiLiao = "";

    public override EventTerms Terms => new(Lend) { Roles = GuestRole, Variables = "qty cailiao dangqianqty", Judges = true };

    string ShownName => M_G_CaiLiao.Require(_CaiLiao).f_showname;

    public override bool JudgeOther(M_S_GameEventTiaoJian tiaoJian) => Stores.Exists(store => CangKu.GetCaiLiaoQty(store) >= _MaxQty);

    public override void OtherInit()
    {
        if (!Invite(Generals.Where(general => general.f_qinmi >= 40))) return;
        _Qty = RandomA.Range(5, 11) * 100;
        variables["qty"] = _Qty;
        _CaiLiao = RandomA.One(Stores.FindAll(store => CangKu.GetCaiLiaoQty(store) >= _Qty));
        variables["cailiao"] = ShownName;
        variables["dangqianqty"] = CangKu.GetCaiLiaoQty(_CaiLiao);
    }

    public override void EventMsg(string msg, int nextindex)
    {
        GameResult.Begin();
        if (msg == Lend)
        {
            CangKu.AddCaiLiao(_CaiLiao, -_Qty);
            Bad($"失去了{_Qty}{ShownName.BanKuoHao()}");
            Befriend(Mathf.RoundToInt(_Qty * 0.03f), "变得亲密");
        }
        else Offend(10);
        GoOn(nextindex);
    }
}
