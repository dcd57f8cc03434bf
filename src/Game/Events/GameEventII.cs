namespace Fenggu.Game;

/// <summary>Chooses what opens the year: the earliest piece of history that is due, or else, by chance, an encounter.</summary>
public static class GameEventII
{
    const int EncounterChance = 60;

    /// <summary>What decides about the coming year's encounter, from the moment it was foreseen.</summary>
    static readonly PerLife<ulong?> fate = new();

    /// <returns>Whether an event has taken over the year start; it resumes it when it ends.</returns>
    public static bool SeasonStart()
    {
        SetCommonEventCD();
        return CheckLiShiEvent() || CheckCommonEvent();
    }

    public static void SetCommonEventCD()
    {
        foreach (var row in M_S_GameEvent.All.Where(row => row is { f_gameeventtype: GameEventType.随机事件, f_cd: > 0 })) row.f_cd--;
    }

    public static bool CheckLiShiEvent() =>
        Pending(GameEventType.历史事件).OrderBy(row => row.f_year).FirstOrDefault(IsDue) is { } due && Begin(due);

    public static bool CheckCommonEvent()
    {
        var seed = fate.Value ?? Session.Dice.Next();
        fate.Value = null;
        return DrawEncounter(seed, row => row.f_cd == 0 && IsDue(row)) is { } due && Begin(due);
    }

    /// <summary>The picture that the coming year opens on, as far as can be told: so it can be painted while the year's banner stands.</summary>
    public static string? Foresee()
    {
        var seed = Session.Dice.Next();
        fate.Value = seed;
        static bool Fits(M_S_GameEvent row) => GetObject(row)?.ResultPanDuan(row.f_name) == true;
        var opening = Pending(GameEventType.历史事件).OrderBy(row => row.f_year).FirstOrDefault(Fits)
            ?? DrawEncounter(seed, row => row.f_cd <= 1 && Fits(row));
        return opening == null ? null : EventStaging.At(opening, 1)?.Picture;
    }

    public static EventIICommon? GetObject(M_S_GameEvent row) => Behaviours.Shared<EventIICommon>(row.f_classname);

    /// <summary>Plays an event whatever its conditions say, unless it refuses to start.</summary>
    public static bool Begin(M_S_GameEvent row)
    {
        var chosen = GetObject(row)!;
        chosen.Init();
        if (!chosen.CanStart) return false;
        GameDialogue.StartConversation(chosen);
        return true;
    }

    [Step<YearStart>(YearStart.Events)]
    static void OpenYearWithEvent(Action next)
    {
        if (!SeasonStart()) next();
    }

    static M_S_GameEvent? DrawEncounter(ulong seed, Predicate<M_S_GameEvent> isDue)
    {
        var dice = new Dice(seed);
        return dice.Range(0, 100) < EncounterChance ? dice.Pick(Pending(GameEventType.随机事件).FindAll(isDue)) : null;
    }

    static List<M_S_GameEvent> Pending(GameEventType kind) =>
        M_S_GameEvent.FindEntities(row => row.f_gameeventtype == kind && row is { f_status: GameEventStatus.未达成, f_is_open: true });

    static bool IsDue(M_S_GameEvent row) => GetObject(row)?.isActive(row) == true;
}
