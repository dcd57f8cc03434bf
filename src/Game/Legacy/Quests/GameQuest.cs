namespace Fenggu.Game;

/// <summary>任务: a kind of quest. A life has one object of each kind, which works on the row bound last.</summary>
public interface IRenWu
{
    void init(M_S_RenWu renWu);

    void Accept();

    void ReceiveMsg(QuestInfo info);

    /// <summary>Whether a figure that was clicked is this quest's; if so, the quest takes over.</summary>
    bool IsRenWuNPC(M_S_WuJiang wuJiang);

    void Sumbit();

    void Cancel();
}

/// <summary>Runs the quests of the old faction page.</summary>
public static class GameQuest
{
    /// <summary>Accepted, and not handed in yet.</summary>
    public static List<M_S_RenWu> Running => M_S_RenWu.FindEntities(row => row is { f_isaccept: true, f_isfinish: false });

    public static void AcceptQuest(M_S_RenWu renwu) => renwu.RenWuObject()?.Accept();

    public static void SumbitQuest(M_S_RenWu renwu) => renwu.RenWuObject()?.Sumbit();

    public static void CancelQuest(M_S_RenWu renwu) => renwu.RenWuObject()?.Cancel();

    public static bool IsQuestNPC(M_S_WuJiang wuJiang) => Running.Exists(row => row.RenWuObject()?.IsRenWuNPC(wuJiang) == true);

    public static void ReceipetMsg(QuestInfo info) => Running.ForEach(row => row.RenWuObject()?.ReceiveMsg(info));
}
