namespace Fenggu.Game;

/// <summary>Milestones of the player's progress. Each is told to the host once per installation, and ends in the log.</summary>
public static class DS
{
    /// <summary>The marks of play time: seconds since the start of the program, and the label of each.</summary>
    public static readonly (int Seconds, string Label)[] TimeMarks =
    [
        (5, "5s"), (10, "10s"), (20, "20s"), (30, "30s"), (60, "1m"), (120, "2m"), (300, "5m"), (600, "10m"), (900, "15m"),
        (1200, "20m"), (1800, "30m"), (3600, "60m"), (5400, "90m"), (7200, "120m"),
    ];

    public static void setEvent(DS_Event dS_Event, int i)
    {
        if (IsSend(dS_Event, i)) SendEvent($"{dS_Event}_{(dS_Event == DS_Event.time ? TimeMarks[i].Label : i)}");
    }

    public static void setEvent(DS_Event dS_Event)
    {
        if (dS_Event == DS_Event.cishu_renshengju) setEvent(dS_Event, DB.IncKeyToInt(DBKey.DS人生剧));
        else SendEvent(dS_Event.ToString());
    }

    public static bool IsSend(DS_Event dS_Event, int i) => dS_Event != DS_Event.cishu_renshengju || i is (>= 1 and <= 10) or 20 or 30;

    public static void SendEvent(string eventStr)
    {
        var sent = DB.LoadKeyToList(DBKey.DS埋点);
        if (eventStr == "" || sent.Contains(eventStr)) return;
        DB.SaveKey(DBKey.DS埋点, [.. sent, eventStr]);
        Host.Call("setEvent", eventStr);
    }

    public static int GetGuanJieNumber(int f_guanjie) => f_guanjie is >= 0 and <= 8 ? 9 - f_guanjie : 0;

    public static void ShowVelmor() => Host.Call("OpenVelmor");

    public static void SendError(string error) => Host.Call("SendError", error);

    public static void register() => Host.Call("register", "test");
}
