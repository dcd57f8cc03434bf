namespace Fenggu.Game;

/// <summary>部曲: volunteers join the player's own troops, as far as his training ground has room.</summary>
public sealed class SJE_05_BuQu() : Encounter("获得部曲")
{
    const string Accept = "是";

    int _Qty;
    M_G_BingZhong _BingZhong = null!;

    public override EventTerms Terms => new(Accept) { Variables = "shibing", Judges = true };

    public override bool JudgeOther(M_S_GameEventTiaoJian tiaoJian) => WuGuanManager.BuQuShengYuRenShu() > 0;

    public override void OtherInit()
    {
        var level = RandomA.Range(0, 100) switch { < 5 => 3, < 25 => 2, _ => 1 };
        _BingZhong = RandomA.One(M_G_BingZhong.FindEntities(type => type.f_isbasic && type.f_lv == level));
        _Qty = RandomA.Range(150, 250);
        variables["shibing"] = $"{_Qty}名{_BingZhong.f_showname}";
    }

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Accept) Enlist(Math.Min(_Qty, WuGuanManager.BuQuShengYuRenShu()));
        finish();
    }

    void Enlist(int soldiers)
    {
        ZhuJue.I.Enlist(_BingZhong, soldiers);
        ZhuJue.I.f_mingsheng += 2;
        GameResult.Say($"获得了{soldiers}名{_BingZhong.f_showname.BanKuoHao()}", ResultType.GOOD);
    }
}

/// <summary>书籍: a scholar takes three study books for one of the next grade, in a field of the player's choice.</summary>
public sealed class SJE_06_ShuJi() : Encounter("交换书籍")
{
    const string Agree = "交出书籍", Refuse = "不交换";
    const int Copies = 3;

    List<KeyValuePair<M_S_LessonII, int>> _Dic = [];
    Rare _Rare;

    public override EventTerms Terms =>
        new($"{Agree} {Refuse} 军事 内政 谋略 文才 武艺") { Variables = "shuji", KeywordsOnly = true, Judges = true };

    /// <summary>The grade of the books that suit the player's study.</summary>
    internal static Rare GradeOfStudy => Mansion.LevelOf(Bookroom.Name) is >= 2 and <= 5 and var level ? (Rare)(level - 1) : Rare.下品;

    static Rare GradeGiven => GradeOfStudy == Rare.下品 ? Rare.下品 : GradeOfStudy - 1;

    static List<M_S_LessonII> Shelf =>
        [.. M_S_LessonII.All.Where(book => book.f_rare == GradeGiven && book.f_qty > 0)
            .SelectMany(book => Enumerable.Repeat(book, book.f_qty))];

    public override bool JudgeOther(M_S_GameEventTiaoJian tiaoJian) => Shelf.Count >= Copies;

    public override void OtherInit()
    {
        var shelf = Shelf;
        _Rare = GradeOfStudy;
        _Dic = [.. Enumerable.Range(0, Copies).Select(_ => RandomA.Take(shelf)).CountBy(book => book)];
        variables["shuji"] = string.Join('\n', _Dic.Select(given =>
            $"{given.Key.f_type}书籍{given.Key.f_lessonname.BanKuoHao()} × {given.Value}".GetDialogueText(GradeGiven)));
    }

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Refuse) finish();
        else if (msg == Agree) GoOn(nextindex);
        else if (Enum.TryParse<MissionAttr>(msg, out var field))
        {
            GetShuJi(field);
            GoOn(nextindex);
        }
    }

    public void GetShuJi(MissionAttr attr)
    {
        GameResult.Begin();
        foreach (var (book, count) in _Dic)
        {
            book.f_qty -= count;
            Bad($"失去书籍{book.f_lessonname.BanKuoHao()} × {count}");
        }
        var reward = RandomA.One(M_S_LessonII.FindEntities(book => book.f_rare == _Rare && book.f_type == attr));
        reward.f_qty++;
        Good($"获得{attr}书籍{reward.f_lessonname.BanKuoHao()}");
    }
}

/// <summary>宝藏: ten days of digging after a rumour, for a piece as good as the player's workshop could make.</summary>
public sealed class SJE_11_BaoZang() : Encounter("探寻宝藏")
{
    const string Search = "探寻宝藏";
    const int Found = 4, Nothing = 5, Days = 10;

    public override EventTerms Terms => new(Search, Found, Nothing) { Variables = "baowu" };

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Search) Spend(Days, "探寻宝藏...", tanxunFinish);
        else finish();
    }

    public void tanxunFinish()
    {
        if (!RandomA.Percent(60))
        {
            GoOn(Nothing);
            return;
        }
        var level = Math.Max(1, Mansion.LevelOf(Workshop.Name));
        var blueprint = RandomA.One(M_S_ShengChanTuZhi.FindEntities(blueprint => level - blueprint.f_requirelv is 0 or 1));
        var item = ShengChenUtil.CreateBaoWu(blueprint, ZhuJue.I, false);
        GameResult.Say($"获得了{item.f_showname.BanKuoHao()}", ResultType.GOOD);
        variables["baowu"] = item.GetDialogueText();
        GoOn(Found);
    }
}
