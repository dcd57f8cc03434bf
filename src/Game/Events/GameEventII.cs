namespace Fenggu.Game;

/// <summary>Chooses what opens the year: the earliest piece of history that is due, or else, by chance, an encounter.</summary>
public static class GameEventII
{
    const int EncounterChance = 60;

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
        if (!RandomA.Percent(EncounterChance)) return false;
        return Pending(GameEventType.随机事件).FindAll(row => row.f_cd == 0 && IsDue(row)) is [_, ..] due && Begin(RandomA.Pick(due)!);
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

    static List<M_S_GameEvent> Pending(GameEventType kind) =>
        M_S_GameEvent.FindEntities(row => row.f_gameeventtype == kind && row is { f_status: GameEventStatus.未达成, f_is_open: true });

    static bool IsDue(M_S_GameEvent row) => GetObject(row)?.isActive(row) == true;
}
