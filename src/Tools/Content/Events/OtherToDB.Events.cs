namespace Fenggu.Tools;

// For rows of events, items and achievements that were entered by hand and not by the build: each logs what it finds.
static partial class OtherToDB
{
    public static EventIICommon? GetObject(M_S_GameEvent row) => GameEventII.GetObject(row);

    public static void CheckLiShiEvent()
    {
        const string rule = "---------------------------------";
        Log.Info("检查A" + rule);
        foreach (var row in M_S_GameEvent.FindEntities(row => row.f_gameeventtype == GameEventType.历史事件))
        {
            if (GetObject(row) is not { } runner) Log.Warning("类名不正确：" + row.f_name);
            else if (runner.GetEventName() != row.f_name) Log.Warning("事件名不正确：" + row.f_name);
        }
        Log.Info("检查B" + rule);
        foreach (var line in M_S_GameEventDetail.All.Where(line => IsUnbalanced(line.f_dialogue))) Log.Warning("[em1]不正确：" + line.f_name);
        Log.Info("检查C" + rule);
        LogStrays("detail", M_S_GameEventDetail.All);
        LogStrays("tiaojian", M_S_GameEventTiaoJian.All);
        LogStrays("result", M_S_GameEventResult.All);
    }

    public static void CheckBaoWuDetail()
    {
        foreach (var bonus in M_G_BaoWuDetail.All.Where(bonus => M_G_Attribute.GetEntity(bonus.f_attrname) == null))
            Log.Warning($"{bonus.f_baowuname}:{bonus.f_attrname}");
    }

    /// <summary>Each new reward arrives under the name of its achievement, and leaves with a link to it and a name of its own.</summary>
    public static void SetChengJiu()
    {
        foreach (var reward in M_S_ChengJiuReward.FindEntities(reward => reward.f_chengjiu == null))
        {
            reward.f_chengjiu = M_S_ChengJiu.GetEntity(reward.f_name);
            reward.f_name = ID.create();
        }
    }

    static bool IsUnbalanced(ReadOnlySpan<char> text) => text.Count("[em1]") != text.Count("[/em1]");

    static void LogStrays(string kind, IEnumerable<Row> rows)
    {
        foreach (var row in rows.Where(row => !row.f_name.Contains(row.Get<string>("eventname")))) Log.Warning($"{kind}事件不正确：{row.f_name}");
    }
}
