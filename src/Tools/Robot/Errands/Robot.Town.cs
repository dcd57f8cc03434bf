namespace Fenggu.Tools;

// Errands to the people of a town: the inn, the clinic, the academy and the commissions.
sealed partial class Robot
{
    [Errand]
    void StayAtInn()
    {
        var day = Option.f_day;
        if (ZhuJue.f_gold >= 3 * Lodging.PriceADay) CallOn("跑堂", () => Option.f_day != day, () => TownChoice("住三天", "投宿"));
    }

    [Errand]
    void HoldBanquet()
    {
        if (ZhuJue.f_gold < Banquet.Price || Option.GetCurrentCity() is not { } city || Banquet.Candidates(city).Count == 0) return;
        var day = Option.f_day;
        CallOn("跑堂", () => Option.f_day != day, () => TownChoice(dice.One(["投壶", "曲水流觞"]), "设宴", "宴会"));
    }

    [Errand]
    void SeePhysician()
    {
        var hasAsked = false;
        CallOn("医师", () => hasAsked && (!ZhuJue.f_isshengbing || ZhuJue.f_gold < 300), () =>
        {
            hasAsked |= TownChoice("看病") != null;
            return TownChoice("治疗", "看病");
        });
    }

    [Errand]
    void HearFortune()
    {
        var gold = ZhuJue.f_gold;
        if (gold >= 200) CallOn("术士", () => ZhuJue.f_gold != gold, () => TownChoice("占卜"));
    }

    [Errand]
    void TakeCourse() => CallOn(dice.One(["军事博士", "内政博士", "谋略博士", "文学博士", "武学博士"]), Through<TaiXueWindow>(() =>
    {
        if (Any<KeChengBook>() is { } book) Hand.Click(book);
        Hand.Press(Key.Enter);
    }), () => null);

    [Errand(Weight = 2)]
    void DoCommission()
    {
        static M_S_Event? Accepted() => M_S_Event.FindEntity(row => row.f_isaccept);
        bool IsUntried(WeiTuoOption notice) => !HasTried(M_G_Event.FindEntity(commission => commission.f_showname == notice.AccessibleName)!);
        var novelty = dice.Pick(M_S_Event.FindEntities(row => row.f_isweituo && !HasTried(row.f_eventg) && IsOpen(row.f_cityname)));
        var hasAnswered = false;
        CallOn("跑堂", () => hasAnswered || Accepted() != null || Option.I.f_city != "" && GameEvent.OpenIn(Option.I.f_city) is [], () =>
        {
            hasAnswered = TownChoice("接受委托") != null;
            return Any<WeiTuoOption>(IsUntried) ?? Any<WeiTuoOption>() ?? TownChoice("接受委托", "委托");
        }, novelty?.f_cityname);
        if (IsInLife) Fulfil(Accepted());
    }

    /// <summary>Fights are offered only to a man of standing. Where this errand is asked for by name, every city knows him.</summary>
    [Errand]
    void DoCommissionAsManOfNote()
    {
        const int renown = 81;
        if (!IsInLife || !orders.Errands.Contains(nameof(DoCommissionAsManOfNote))) return;
        Borrow("renown", () => M_S_City.ForEachEntity(city => city.f_guanxi = Math.Max(city.f_guanxi, renown)));
        DoCommission();
    }

    [Errand]
    void SeekEncounter() => Fulfil(dice.Pick(M_S_Event.FindEntities(row => !row.f_isweituo)));

    [Errand]
    void ReadMail()
    {
        Pursue("read the mail", () => !IsInLife || !M_S_Mail.AnyUnread, () =>
            GamePage.Current is YouJianPage ? Any<YouJianOption>() : Button("邮件", "设置"));
        BackOut();
    }

    bool HasTried(M_G_Event commission) => Diary.Errands.ContainsKey(commission.f_classname);

    static bool IsOpen(string city) => M_S_City.GetEntity(city) is { } row && !Relations.IsHostile(ZhuJue.I.f_shili, row.f_shili);

    /// <summary>Goes to the marker and says yes. At a hostile gate it pays, or tries to slip in with its delivery.</summary>
    void Fulfil(M_S_Event? row)
    {
        var hasAgreed = false;
        bool IsOver() => hasAgreed || row is not { IsDeleted: false } || IsOutOfTime || ZhuJue.f_isshengbing;
        Pursue($"fulfil {row?.f_eventg.f_classname}", IsOver, () =>
        {
            if (GameDialogue._info is CommissionTalk && TownChoice("好") is { } yes)
            {
                hasAgreed = true;
                Diary.Note(row!.f_eventg.f_classname);
                return yes;
            }
            if (Hand.Screen == nameof(ZsEventWindow)) return Button("前往");
            if (Hand.Screen != nameof(MuDiDiWindow)) return ToDestinations();
            var entry = new Driver().All<MuDiDIPoint>().First(entry => entry.Point == row!.f_mappoint);
            entry.Ancestor<ScrollView>()?.ScrollIntoView(entry);
            Hand.WaitForRest();
            Hand.Look();
            return Any<MuDiDIPoint>(offer => offer == entry);
        });
        Pursue("come back from a commission", () => !IsInLife || Tab("地图") != null, () => TownChoice("贿赂", "潜入"));
    }

    /// <summary>Finds one of the trade, in this or the given city if it has one, and takes these steps with him up to the goal.</summary>
    void CallOn(string trade, Func<bool> isDone, Func<Clickable?> withHim, string? inCity = null)
    {
        var here = inCity ?? Option.I.f_city;
        string PlaceOf(M_S_WuJiang person) =>
            person.f_suozai != CityPoints.Everywhere ? person.f_suozai : here != "" ? here : ZhuJue.I.f_suoshu;
        var found = M_S_WuJiang.FindEntities(person => person is { f_npctype: NPCType.NPC, f_isdengchang: true } && person.f_zhiye == trade)
            .FindAll(person => PlaceOf(person) == here || IsOpen(PlaceOf(person)));
        if ((found.Find(person => PlaceOf(person) == here) ?? dice.Pick(found)) is not { } townsman) return;
        var city = PlaceOf(townsman);
        var years = Diary.Years;
        Pursue($"deal with the {trade} of {city}", () => IsOutOfTime || Diary.Years != years || !townsman.f_isdengchang || isDone(), () =>
            withHim() ?? (GameDialogue.Running != null ? null : Option.I.f_city == city ? ToTownsman(townsman) : ToCity(city)));
    }

    /// <summary>A goal that is reached once the robot has done something in a window of that kind.</summary>
    Func<bool> Through<TWindow>(Action act) => () =>
    {
        if (Hand.Screen != typeof(TWindow).Name) return false;
        act();
        return true;
    };

    Clickable? ToTownsman(M_S_WuJiang townsman) =>
        Any<SheShiNPC>(figure => figure.AccessibleName == townsman.FullName())
        ?? Any<SheShiButton>(sign => sign.SheShiName == townsman.f_sheshi) ?? Button("离开") ?? Tab("地图");

    Clickable? ToCity(string city) => Hand.Screen switch
    {
        nameof(ZsCityWindow) => Button("前往"),
        nameof(MuDiDiWindow) => Any<SuoLuoCity>(dot => dot.CityName == city),
        _ => ToDestinations(),
    };

    Clickable? ToDestinations() => Button("目的地", "出城", "离开") ?? Tab("地图");

    /// <summary>The first of these answers that the talk offers; an answer may go on with its price.</summary>
    Clickable? TownChoice(params string[] beginnings) => beginnings
        .Select(words => Any<Button>(button => button.Ancestor<GameDialogue>() != null && button.AccessibleName?.Split('（')[0] == words))
        .FirstOrDefault(found => found != null);
}
