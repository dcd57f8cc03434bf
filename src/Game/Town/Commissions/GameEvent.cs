namespace Fenggu.Game;

/// <summary>The commissions of the inns and the encounters round the player's home: drawn each year, and handed to their kinds.</summary>
public static partial class GameEvent
{
    const int DrawsACity = 3, StandingAGrade = 20;

    public static void RandomEvent()
    {
        foreach (var row in M_S_Event.All.Reverse().ToList()) row.EventObject().Clear();
        foreach (var city in M_S_City.All)
        {
            var candidates = Candidates(city);
            for (var left = DrawsACity; left > 0 && candidates.Count > 0; left--) Create(RandomA.Take(candidates), city);
        }
    }

    /// <summary>One more for a city whose commission was done; none that it has already.</summary>
    public static void CreateEvent(string cityName)
    {
        var city = M_S_City.Require(cityName);
        var taken = M_S_Event.FindEntities(row => row.f_cityname == cityName).Select(row => row.f_eventg);
        if (RandomA.Pick([.. Candidates(city).Except(taken)]) is { } template) Create(template, city);
    }

    /// <summary>A city pays in its speciality only a player whose standing there matches the material's grade.</summary>
    public static bool CanRandom(M_G_Event gEvent, M_S_City city) =>
        !gEvent.f_iscailiaoreward || city.f_city.f_techan is { } material && material.f_type == gEvent.f_cailiaotype
        && (int)material.f_rare <= Math.Max(0, city.f_guanxi - 1) / StandingAGrade;

    /// <summary>What the city's inn has on offer.</summary>
    public static List<M_S_Event> OpenIn(string cityName) =>
        M_S_Event.FindEntities(row => row is { f_isweituo: true, f_isaccept: false, f_isfinish: false } && row.f_cityname == cityName);

    public static void EventPrepare(M_S_Event gameevent) => gameevent.EventObject().Prepare();

    public static EventInfo GetEventInfo(M_S_Event eventg) => eventg.EventObject().Info();

    public static void EventAccept(M_S_Event gameevent) => gameevent.EventObject().Accept();

    public static void EventStart(M_S_Event gameevent) => gameevent.EventObject().Start();

    public static void ReceipetMsg(QuestInfo info) => M_S_Event.FindEntity(row => row.f_iscurrent)?.EventObject().ReceiveMsg(info);

    /// <summary>The talk at the place of a commission.</summary>
    public static DialogueInfo GetDialogueInfo() => new CommissionTalk();

    static List<M_G_Event> Candidates(M_S_City city) =>
        M_G_Event.FindEntities(template => template is { f_canrandom: true, f_isusual: true } && CanRandom(template, city));

    static void Create(M_G_Event template, M_S_City city) => template.EventObject().Create(template, city);
}
