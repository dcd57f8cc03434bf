namespace Fenggu.Tools;

// Duels, debates, tournaments and horse races.
sealed partial class Robot
{
    const string Racecourse = "马场", Groom = "牧民";

    [Errand]
    void DuelAtGate() => ChallengeGuard("单挑");

    [Errand]
    void DebateAtGate() => ChallengeGuard("舌战");

    /// <summary>Horses take years to come by, so the robot is lent what it lacks.</summary>
    [Errand]
    void RaceHorses()
    {
        if (Option.I.f_has_saima || !MakeFor(NearestCity(city => !IsGuarded(city) && city.f_city.SpecialFacility == Racecourse))) return;
        Borrow("horses and a stake", () =>
        {
            foreach (var breed in HorseRace.DrawRivalBreeds(SaiMaLv.中级).Skip(HorseRace.PlayersHorses.Count))
                ShengChenUtil.CreateBaoWu(breed, ZhuJue.I, NeedCaiLiao: false);
            ZhuJue.f_gold = Math.Max(ZhuJue.f_gold, SaiMaWindow.GoldLv[^1]);
        });
        Pursue("race horses", () => !IsInLife || Option.I.f_has_saima || Option.I.f_city == "" || IsOutOfTime, () =>
            Button("下注", dice.One(["初级", "中级", "高级"]), "赛马", "继续")
            ?? Any<SheShiNPC>(figure => figure.AccessibleName == Groom)
            ?? Any<SheShiButton>(door => door.SheShiName == Racecourse)
            ?? Button("离开") ?? Tab("地图"));
    }

    /// <summary>From round to round, and to the prizes.</summary>
    [Detour]
    bool SeeTournamentThrough()
    {
        var step = GameWindow.Top is BiWuRewardWindow ? Button("领取") ?? Any<BiWuRewardOption>(prize => !prize.IsMarked)
            : GameDialogue.Running != null && GameDialogue._info is D_BiWu ? Button("上场", "继续")
            : null;
        if (step is { } offer) Hand.Click(offer);
        return step != null;
    }

    [Detour]
    bool SeeRaceThrough()
    {
        if (GameWindow.Top is not RaceEntryWindow && GameSceneLayer.instance is not { Children: [SaiMaManager] }) return false;
        if ((Button("开赛", "继续") ?? Any<SaiMaOption>()) is not { } step) return false;
        Hand.Click(step);
        SkipSometimes();
        return true;
    }

    /// <summary>Watches some shows to their end and skips the others; takes a second attempt now and then.</summary>
    [Detour]
    bool SeeContestThrough()
    {
        if (Stage.Current.Scene is not ContestScene) return false;
        var retry = dice.Range(0, 2) == 0 ? Button("重整旗鼓，再战一场") : null;
        if ((retry ?? Button("追加论点", "开始", "离开")) is not { } step) return false;
        Hand.Click(step);
        SkipSometimes();
        return true;
    }

    void ChallengeGuard(string way)
    {
        if (NearestCity(city => IsGuarded(city) && city.f_name != Option.I.f_city) is not { } hostile) return;
        MakeFor(hostile);
        Pursue("get past the guard", () => !IsAtGate && Stage.Current.Scene is not ContestScene, () => Button(way, "继续"));
    }

    static bool IsAtGate => GameDialogue.Running != null && GameDialogue._info is D_MenWei;

    static bool IsGuarded(M_S_City city) => Relations.IsHostile(ZhuJue.I.f_shili, city.f_shili);

    static M_S_City? NearestCity(Predicate<M_S_City> wanted) =>
        M_S_City.FindEntities(wanted).MinBy(city => BigMapMove.GetDistance(Option.I.f_worldpos, city.f_city.f_pos));

    /// <summary>Whether it is in that city afterwards: a guard, an encounter or the year's end may stop it.</summary>
    bool MakeFor(M_S_City? city)
    {
        if (city == null) return false;
        var years = Diary.Years;
        Pursue($"travel to {city.f_name}", () => IsOutOfTime || Diary.Years != years || IsAtGate || Option.I.f_city == city.f_name,
            () => ToCity(city.f_name));
        return IsInLife && Option.I.f_city == city.f_name;
    }

    void SkipSometimes()
    {
        Glance();
        if (dice.Range(0, 3) > 0 && Button("跳过") is { } skip) Hand.Click(skip);
    }
}
