namespace Fenggu.Tools;

// The diligent robot: one life, played sensibly from its first day to its last. It is lent nothing, is forgiven nothing and takes
// no rewarded offer. It reads what a player could read, and changes the tables only through buttons.
sealed partial class Robot
{
    const float HurriedFrame = 0.5f;

    readonly HashSet<string> checkedThisYear = [];
    M_S_WuJiang? hero;
    int turn;

    public LifeStory Story { get; } = new();

    bool IsLiving => IsInLife && ZhuJue.I == hero && !hero.f_isdead;

    /// <summary>Whether he can still spend days of this year.</summary>
    bool HasTime => IsLiving && !IsOutOfTime;

    static int DaysLeft => GameDay.DaysInYear - Option.f_day;

    /// <summary>In a free role; an odd seed serves the lord whom the scenario proposes, an even one any.</summary>
    void StartAnyFreeLife()
    {
        var scenario = orders.Scenario ?? M_JB_JuBen.All.MinBy(row => row.f_nianfen)!.f_name;
        var lord = dice.Pick(M_JB_ShiLi.By_juben(scenario));
        var role = dice.Pick(M_G_ZhuJue.FindEntities(row => row.f_cost == 0));
        QuickLife.Start(scenario, dice.Next(), seed % 2 == 0 ? lord!.f_junzhu : null, role!.f_name, eventful: true);
    }

    void LiveDiligently(int years)
    {
        TakeUpLife();
        while (IsLiving && Story.Years.Count < years)
        {
            if (Story.Years.Count % YearsASitting == 0)
            {
                LeaveLife();
                TakeUpLife();
            }
            LiveYear();
        }
    }

    void TakeUpLife()
    {
        Pursue("load the life", () => IsInLife && Tab("地图") != null, TowardsLife);
        hero = ZhuJue.I;
    }

    void LiveYear()
    {
        checkedThisYear.Clear();
        Story.Open();
        // Saving after every deed would take half of the time.
        DB.SavingOff = true;
        KeepHouse();
        if (!orders.IsIdle)
        {
            if (Governs) Govern();
            else Serve();
            SpendSpareDays();
            KeepHouse();
        }
        Story.TakeStock(NextPrice);
        DB.SavingOff = false;
        var year = Option.I.f_nian;
        Pursue("end the year", () => !IsLiving || Option.I.f_nian > year && !YearTurn.Current.IsTurning && Tab("地图") != null,
            () => Confirm("提醒") ?? Button("结束本年") ?? Tab("主角"));
        Story.Close(!IsInLife ? "dismissed" : IsLiving ? null : "died");
    }

    /// <summary>
    /// First what should not wait a year; then each pastime in turn, going on where last year left off, for as long as any of them takes
    /// days. What has cost him fate he leaves for this year.
    /// </summary>
    void SpendSpareDays()
    {
        Action[] always = [DrawOnStores, SellSpares, SeekMasters, RaiseTroops, CourtFriend, GoShopping, ResearchSomething];
        Action[] inTurn =
        [
            ReadBooks, PatrolNearby, CourtFriend, StormLair, AttendCourses, HelpTownsfolk, Compete, ReadBooks, WorkAtHome,
            ArrestSomebody, DrillTroops, RaidNearby, ExerciseWithFriends, Feast, ResearchSomething,
        ];
        HashSet<Action> unlucky = [];
        bool TakesDays(Action pastime)
        {
            if (unlucky.Contains(pastime) || !IsFit()) return false;
            var day = Option.f_day;
            var fate = Option.I.f_mingshu;
            pastime();
            ComeFree();
            if (!IsLiving || Option.f_day == day) return false;
            if (Option.I.f_mingshu < fate) unlucky.Add(pastime);
            Story.NoteDays(pastime.Method.Name, Option.f_day - day);
            return true;
        }
        foreach (var pastime in always) TakesDays(pastime);
        for (var inVain = 0; inVain < inTurn.Length && HasTime; turn++) inVain = TakesDays(inTurn[turn % inTurn.Length]) ? 0 : inVain + 1;
    }

    void ComeFree() => Pursue("be free again", () => !IsLiving || GameDialogue.Running == null && Tab("地图") != null, () => null);

    /// <summary>Turns the wheel over a list until the wanted row is in view.</summary>
    Clickable? Seek<TRow>(Func<TRow, bool> wanted)
    {
        const int toTop = 1000, notches = -3;
        if (Any(wanted) is { } seen) return seen;
        if (Any<TRow>()?.Node.Ancestor<ScrollView>() is not { } list) return null;
        var before = -1f;
        for (var spin = toTop; list.Offset != before; spin = notches)
        {
            before = spin == toTop ? -1 : list.Offset;
            Hand.Wheel(list, spin);
            Study();
            if (Any(wanted) is { } found) return found;
        }
        return null;
    }

    Clickable? Row(M_S_WuJiang person) => Seek<MissionWujiangSelectOption>(row => row.NameLable.PlainText == person.FullName());

    Clickable? Row(M_S_City city) => Seek<CommonCityOption>(row => row.NameLable.PlainText == city.ShowName());

    /// <summary>Ticks these in a list of officers.</summary>
    void Tick(IEnumerable<M_S_WuJiang> persons)
    {
        foreach (var person in persons.Where(person => !person.f_isselected)) TryClick(() => Row(person));
    }

    void Slide(float share, string? name = null)
    {
        Study();
        if (Hand.Reachable<Slider>(slider => name == null || slider.AccessibleName == name) is not [{ VisibleBounds: var track }]) return;
        Hand.ClickAt(track.Center with { X = track.Center.X + (Math.Clamp(share, 0.02f, 0.98f) - 0.5f) * track.Width });
    }

    void WatchDiligence()
    {
        if (Ads.RewardAction != null) throw new FaultFound("the diligent robot took a rewarded offer");
        if (hero != null && YearTurn.Current.IsTurning) Story.FollowReview();
    }
}
