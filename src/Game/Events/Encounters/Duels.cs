namespace Fenggu.Game;

/// <summary>刺客: an assassin at night. Losing to him is a grave illness.</summary>
public sealed class SJE_04_CiKe() : Encounter("刺客")
{
    const string Fight = "战斗";
    const int Won = 4, Lost = 5;

    public override EventTerms Terms => new(Fight, Won, Lost) { KeywordsOnly = true };

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Fight) Duel(Ruffian("刺客2", weakerBy: 5, atMost: 80), isQieCuo: false, dantiaoBack);
    }

    public void dantiaoBack(int origintili, bool hasWon)
    {
        ZhuJue.I.f_mingsheng += hasWon ? 2 : -3;
        ZhuJue.f_tili = hasWon ? origintili : 0;
        if (!hasWon)
        {
            ZhuJue.f_isshengbing = true;
            GameResult.Say("你生病了", ResultType.BAD);
            LoseHealth(RandomA.Range(30, 40));
            ZhuJuePage.NextSeasonFinish();
        }
        GoOn(hasWon ? Won : Lost);
    }
}

/// <summary>切磋: a stranger of about the player's skill asks for a friendly bout.</summary>
public sealed class SJE_09_QieCuo() : Encounter("切磋")
{
    const string Fight = "比试武艺";
    const int Won = 4, Lost = 5;

    public override EventTerms Terms => new(Fight, Won, Lost) { Roles = GuestRole };

    public override void OtherInit() => Invite(Generals.Where(general => general.f_qinmi <= 20).OrderBy(MartialGap).Take(10));

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Fight)
        {
            Duel(Guest, isQieCuo: true, dantiaoBack);
            return;
        }
        GameResult.Begin();
        Offend(5);
        ZhuJue.I.f_mingsheng -= 2;
        GoOn(nextindex);
    }

    public void dantiaoBack(int origintili, bool hasWon)
    {
        ZhuJue.f_tili = origintili;
        ZhuJue.I.f_mingsheng += hasWon ? 3 : -3;
        if (hasWon)
        {
            GameResult.Begin();
            Befriend(25, "变得亲密");
        }
        GoOn(hasWon ? Won : Lost);
    }
}

/// <summary>势力比试: the ruler has his officers show their arms; the winner earns a tenth of a year's quota.</summary>
public sealed class SJE_12_ShiLiBiShi() : Encounter("势力比试")
{
    const string Fight = "比试武艺";
    const int After = 3;

    public override EventTerms Terms =>
        new(Fight, After) { Roles = GuestRole, Variables = "duishouxingming duishouchenghu", KeywordsOnly = true };

    M_S_WuJiang _DuiShou => Guest;

    public override void OtherInit()
    {
        var officers = Generals.Where(general => general.f_shili == ZhuJue.I.f_shili && !general.IsRuler());
        if (!Invite(officers.OrderBy(MartialGap).Take(5))) return;
        variables["duishouxingming"] = _DuiShou.FullName();
        variables["duishouchenghu"] = _DuiShou.GetChengHu();
    }

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Fight) Duel(_DuiShou, isQieCuo: true, dantiaoBack);
    }

    public void dantiaoBack(int origintili, bool hasWon)
    {
        ZhuJue.f_tili = origintili;
        if (hasWon)
        {
            var points = M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_ligong / 10;
            Contribution.Credit(points);
            GameResult.Say($"贡献+{points}", ResultType.GOOD);
            ZhuJuePage.NextSeasonFinish();
        }
        GoOn(After);
    }
}

/// <summary>赠书: a strange old man among bandits. The player may follow him to his books, or turn on the bandits.</summary>
public sealed class SJE_15_ZengShu() : Encounter("仙人赠书")
{
    const string Follow = "跟随老人", Fight = "击倒强盗";
    const int StudyBooks = 5, RareBook = 6, Nothing = 8, Lost = 10, Won = 11;
    const int RareBookChance = 5, NothingAbove = 80, Copies = 3;

    public override EventTerms Terms => new($"{Follow} {Fight}", StudyBooks, RareBook, Nothing, Lost, Won) { Variables = "shujiname" };

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Follow) GoOn(ReceiveGift());
        else if (msg == Fight) Duel(Ruffian("强盗", weakerBy: 10, atMost: 70), isQieCuo: false, dantiaoBack);
        else finish();
    }

    public void dantiaoBack(int origintili, bool hasWon)
    {
        ZhuJue.f_tili = origintili;
        ZhuJue.I.f_mingsheng += hasWon ? 2 : -3;
        GameResult.Begin();
        if (hasWon) Earn(500);
        else Pay(Math.Clamp(ZhuJue.f_gold, 0, RandomA.Range(800, 1200)));
        ZhuJuePage.NextSeasonFinish();
        GoOn(hasWon ? Won : Lost);
    }

    int ReceiveGift()
    {
        var rareBooks = M_S_BaoWu.FindEntities(item =>
            item is { f_wujiang: null, f_baowu: { f_isunique: true, f_rare: > Rare.上品 } kind } && kind.f_itemtype.IsShuJi());
        return RandomA.Range(rareBooks.Count > 0 ? 0 : RareBookChance, 100) switch
        {
            < RareBookChance => Receive(RandomA.One(rareBooks)),
            > NothingAbove => Nothing,
            _ => ReceiveStudyBooks(),
        };
    }

    int Receive(M_S_BaoWu book)
    {
        book.f_wujiang = ZhuJue.I;
        variables["shujiname"] = book.GetDialogueText();
        GameResult.Say($"获得了{book.f_showname}", ResultType.GOOD);
        return RareBook;
    }

    static int ReceiveStudyBooks()
    {
        var grade = SJE_06_ShuJi.GradeOfStudy;
        var book = RandomA.One(M_S_LessonII.FindEntities(book => book.f_rare == grade));
        book.f_qty += Copies;
        GameResult.Say($"获得了{book.f_lessonname.BanKuoHao()}×{Copies}", ResultType.GOOD);
        return StudyBooks;
    }
}
