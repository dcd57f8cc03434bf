namespace Fenggu.Game;

/// <summary>势力任务: a first mission is taken, done and reported. It leads straight into the lesson on merit.</summary>
public sealed class TT_01_ShiLiRenWu() : Lesson(TutorType.势力任务)
{
    const string Conscription = "徵兵", End = "结束";

    // A year may begin anywhere. These mark the steps that lead to the office, each for one who stands there.
    const string NearOffice = "在官署左近", InStreets = "在街上", Elsewhere = "在别处";

    public override string[] Events => [End, NearOffice, InStreets, Elsewhere];

    public override string[] Placeholders => [.. base.Placeholders, "city"];

    static bool IsNearOffice => IsAtHome && Option.I.f_sheshi is "" or Office;

    public override bool CanStart() =>
        M_S_MissionII.FindEntity(mission => mission.f_mission?.f_name == Conscription) is { f_times: >= 1 }
        && Option.I.f_zhengling >= 1 && CanWork;

    public override void StartInit() => variables["city"] = ZhuJue.City!.ShowName();

    public override bool PassesOver(M_S_TutorDetail step) => step.f_event_name switch
    {
        NearOffice => !IsNearOffice,
        InStreets => !IsAtHome || Option.I.f_sheshi != "",
        Elsewhere => IsNearOffice,
        _ => false,
    };

    /// <summary>Another city's office has no mission for him.</summary>
    public override bool isNextKey(string key) => base.isNextKey(key) && (key != Office || IsAtHome);

    public override void TutorMsg(string event_name)
    {
        if (event_name != End || _IsHolding) return;
        OfferChoice("我了解了。", () =>
        {
            Finish();
            TutorMethod.StartTutor(TutorType.势力功过);
        });
    }
}

/// <summary>势力功过: merit, demerit and the grades.</summary>
public sealed class TT_02_ShiLiGongGuo() : Lesson(TutorType.势力功过)
{
    public override bool CanStart() => true;

    /// <summary>It follows a mission that he has reported: nobody need lead him through his first one any more.</summary>
    public override void StartInit() => M_S_Tutor.FindEntity(row => row.f_type == TutorType.势力任务)!.f_isfinish = true;
}

/// <summary>将军府邸: the mansion.</summary>
public sealed class TT_03_JIangJunFuDi() : Lesson(TutorType.将军府邸)
{
    public override bool CanStart() => ZhuJue.I.f_wj_zhiye == ZhiYe.武官;
}

/// <summary>体力: a tired player who can pay for it is taken to the inn.</summary>
public sealed class TT_04_TiLi() : Lesson(TutorType.体力)
{
    const int TiredAt = 70;

    /// <summary>At the very end of a year the inn takes no guests.</summary>
    public override bool CanStart() =>
        ZhuJue.f_tili <= TiredAt && IsAtHome && IsViewFree && ZhuJue.f_gold >= Lodging.DaysToFull * Lodging.PriceADay
        && !Readiness.IsOutOfDays(staysPut: true);
}

/// <summary>空闲时间: what to do with the days when there is no mission left to take.</summary>
public sealed class TT_05_KongXianShiJian() : Lesson(TutorType.空闲时间)
{
    // The board offers more runs than a year has edict tokens, so it is mostly the tokens that run out.
    static bool HasMissions =>
        GameMissionII.Taken != null || Option.I.f_zhengling > 0 && M_S_MissionII.All.Any(mission => mission.f_times > 0);

    public override bool CanStart() => IsAtHome && !HasMissions && CanWork && IsViewFree;
}

/// <summary>宝物: the first elixir, or piece of equipment worth putting on, that lies unused.</summary>
public sealed class TT_07_BaoWu() : Lesson(TutorType.宝物)
{
    public static M_S_BaoWu? Treasure =>
        ZhuJue.I.Items().Find(item => item is { f_baowu.f_itemtype: ItemType.丹药 } || ItemUse.IsBetterThanWorn(item));

    public override string[] Placeholders => [.. base.Placeholders, "baowuname"];

    public override bool CanStart() => IsViewFree && Treasure != null;

    public override void StartInit() => variables["baowuname"] = Treasure!.f_showname;
}
