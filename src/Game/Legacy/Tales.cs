namespace Fenggu.Game;

/// <summary>The behaviours behind the rows of the story, the older events and the quests.</summary>
public static class Tales
{
    /// <summary>History happens once: only an event that still waits is asked whether it begins.</summary>
    public static void AskAtYearStart(M_S_LiShiEvent row)
    {
        if (row.f_status == LiShiEventStatus.未发生) Behaviours.RunStatic<LSEventCommon>(row.f_classname, "SeasonStart");
    }

    public static void AskAtYearEnd(M_S_LiShiEvent row) => Behaviours.RunStatic<LSEventCommon>(row.f_classname, "SeasonFinish");

    public static IRenWu? QuestOf(M_S_RenWu row)
    {
        var quest = Behaviours.Shared<IRenWu>(row.f_classname);
        quest?.init(row);
        return quest;
    }

    /// <summary>The named talk, at its first line.</summary>
    public static T? Begun<T>(string className) where T : LineTalk
    {
        var talk = Behaviours.Create<T>(className);
        talk?.Begin();
        return talk;
    }
}
