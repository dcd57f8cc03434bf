namespace Fenggu.Tools;

// What the robot sets out to do. An errand names the buttons that lead towards its goal, the nearest to the goal first.
sealed partial class Robot
{
    const int MostActsAnErrand = 150, MostActsADetour = 3000, MostWindows = 12;

    int detourActs;

    /// <summary>Loads the dear life, or else takes any slot; a new character is played about with before he sets out.</summary>
    void EnterLife()
    {
        Pursue("choose a life", () => IsInLife || Hand.Screen == nameof(NewGamePage), TowardsLife);
        if (IsInLife) return;
        if (TryClick(() => Button(dice.One(["更换头像", "详细资质", "重掷能力"])))) Roam(dice.Range(0, 30));
        Pursue("choose a faction", () => IsInLife || Hand.Screen == nameof(ShiLiWindow), () => Any<FactionChoice>() ?? TowardsLife());
        if (Any<ShiLiCitySprite>() is { } city) Hand.Click(city);
        Pursue("begin a life", () => IsInLife, () => Hand.Screen == nameof(ShiLiWindow) ? Button("确定") : TowardsLife());
    }

    Clickable? TowardsLife()
    {
        if (Hand.Screen != nameof(NewGamePage))
            return Slot() ?? Any<JuBenOption>() ?? Any<JueSeOption>() ?? Button("需要", "开始人生");
        if (Button("解锁") is { } unlock) return Talents.Points >= StartGameInfo.Info.jueSe!.f_cost ? unlock : Button("返回");
        return Button(new Driver().Find<NameForm>().Objection == null ? "踏入乱世" : "随机取名");
    }

    Clickable? Slot() => Any<CunDangOption>(slot => Diary.Dear == null || slot.SlotID == Diary.Dear.Slot);

    [Errand(Weight = 4)]
    void Travel()
    {
        var hasSetOut = false;
        Pursue("set out for a city", () => hasSetOut || IsOutOfTime, () =>
        {
            hasSetOut = Hand.Screen == nameof(ZsCityWindow);
            if (hasSetOut) return Button("前往");
            return Hand.Screen == nameof(MuDiDiWindow) ? Any<SuoLuoCity>() : Button("目的地", "出城", "离开") ?? Tab("地图");
        });
    }

    /// <summary>Sets out before the route is found, as happens on a slow machine.</summary>
    [Errand]
    void TravelInHaste()
    {
        const float lag = 2;
        Pursue("see the destinations", () => IsOutOfTime || Hand.Screen == nameof(MuDiDiWindow), ToDestinations);
        if (IsOutOfTime || Any<SuoLuoCity>() is not { } city) return;
        MoveDay.Lag = lag;
        Hand.Click(city);
        MoveDay.Lag = 0;
        Glance();
        if (Button("前往") is { } setOut) Hand.Click(setOut);
        Hand.Wait(lag + 2 * Hand.Frame);
    }

    [Errand(Weight = 3)]
    void EnterFacility()
    {
        var isAtDoor = false;
        Pursue("enter a facility", () => isAtDoor || IsOutOfTime || Option.I.f_city == "", () =>
        {
            var door = Any<SheShiButton>();
            isAtDoor = door != null;
            return door ?? Button("离开") ?? Tab("地图");
        });
    }

    [Errand]
    void Restart() => StartProgram();

    [Errand]
    void Rest()
    {
        var hasAsked = false;
        Pursue("rest", () => hasAsked || !IsInLife, () =>
        {
            hasAsked = Button("休息") != null;
            return Button("休息") ?? Tab("主角");
        });
        if (Hand.Screen == nameof(XiuXiWindow)) Hand.Press(Key.Enter);
    }

    /// <summary>Esc alone must lead out of all pages and windows, but for those that need an answer.</summary>
    void BackOut()
    {
        for (var left = GamePage.histories.Count + (Lookup.Current?.Children.Count ?? 0) + MostWindows; ; left--)
        {
            Study();
            if (Hand.Reachable<Screen>() is not [.., var screen] || screen is Window { CanGoBack: false }) return;
            if (left == 0) throw new FaultFound($"no way on: Esc does not lead out of {screen}");
            Hand.Press(Key.Escape);
        }
    }

    void EndYear()
    {
        EnterLife();
        var years = Diary.Years;
        bool IsOver() => !IsInLife || Diary.Years > years;
        Clickable? TowardsEnd() => Confirm("提醒") ?? Button("结束本年") ?? Tab("主角");
        Pursue("read the year's reports", () => IsOver() || Any<TextLink>() != null, TowardsEnd);
        if (Any<TextLink>() is { } name)
        {
            Hand.Click(name);
            Roam(dice.Range(0, 12));
        }
        Pursue("end the year", IsOver, TowardsEnd);
    }

    /// <summary>No plan is made while the year turns: it may yet change his lord, his office or his very self.</summary>
    void SeeYearIn() => Pursue("see the new year in", () => !IsInLife || !YearTurn.Current.IsTurning, () => null);

    void LeaveAndReturn()
    {
        LeaveLife();
        EnterLife();
    }

    void LeaveLife()
    {
        Pursue("return to the title", () => !IsInLife, () => Button(dice.One(["返回标题", "切换存档"]), "设置"));
        if (dice.Range(0, 2) == 0) StartProgram();
    }

    /// <summary>Ends the life, goes through its settlement and looks round the title once more.</summary>
    void Retire()
    {
        Pursue("end the life", () => !IsInLife, () => Confirm("结束人生") ?? Button("结束人生", "设置"));
        Diary.Retire();
        Roam(10);
        Pursue("see the past lives", () => IsInLife || Hand.Screen == nameof(HistoryLifePage), () => Button("前世"));
        Roam(10);
    }

    /// <summary>A life that has seen a new year is neither given up nor left for another, so that lives grow old.</summary>
    bool ProtectDearLife()
    {
        if (Diary.Dear == null) return false;
        if (IsAsked("结束人生") || IsAsked("删除存档")) Hand.Press(Key.Escape);
        else if (Slot() is { } own) Hand.Click(own);
        else return false;
        return true;
    }

    static bool IsOutOfTime => !IsInLife || Readiness.IsOutOfDays(staysPut: true);

    /// <summary>Where no button leads towards the goal Esc is tried, and where that changes nothing, any button.</summary>
    void Pursue(string goal, Func<bool> isDone, Func<Clickable?> next)
    {
        string? escapedFrom = null;
        for (var acts = 0; acts < MostActsAnErrand; acts++)
        {
            Study();
            if (isDone()) return;
            if (TakeDetour()) acts--;
            else if (next() is { } step) Hand.Click(step);
            else if (Hand.Sight == escapedFrom) Hand.Click(Hand.Curiosity.Choose(Hand.Offers));
            else
            {
                escapedFrom = Hand.Sight;
                Hand.Press(Key.Escape);
            }
        }
        throw new FaultFound($"no way on: {MostActsAnErrand} acts were not enough to {goal}");
    }

    /// <summary>One act in a fight, a ceremony or whatever else has come between the robot and its goal; these are counted apart.</summary>
    bool TakeDetour()
    {
        var isTaken = orders.IsDiligent && UseJudgement() || Detour.All.Any(detour => detour(this));
        detourActs = isTaken ? detourActs + 1 : 0;
        if (detourActs > MostActsADetour) throw new FaultFound($"no way on: {MostActsADetour} acts did not lead out of {Hand.Screen}");
        return isTaken;
    }

    static bool IsAsked(string title) => GameWindow.Top is Window question && question.Title == title;

    Clickable? Confirm(string title) => IsAsked(title) ? Button("是", "确定") : null;

    Clickable? Tab(string caption) => Any<Toggle>(tab => tab.Caption == caption && tab.Ancestor<MainUI>() != null);

    Clickable? Button(params string[] captions) =>
        captions.Select(caption => Any<Button>(button => Driver.CaptionOf(button) == caption)).FirstOrDefault(found => found != null);

    Clickable? Any<T>(Func<T, bool>? wanted = null) =>
        Hand.Offers.FindAll(offer => offer.Node is T node && wanted?.Invoke(node) != false) is [_, ..] found ? dice.Pick(found) : null;
}
