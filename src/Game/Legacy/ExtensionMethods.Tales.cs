namespace Fenggu.Game;

// The behaviours behind the rows of the story, the older events and the quests.
public static partial class ExtensionMethods
{
    /// <summary>The step's talk, at its first line.</summary>
    public static ZhuXianCommon? EventObject(this M_S_ZhuXian step) => Begun<ZhuXianCommon>(step.f_classname);

    /// <summary>The event's talk, at its first line.</summary>
    public static LSEventCommon? EventObject(this M_S_LiShiEvent row) => Begun<LSEventCommon>(row.f_classname);

    /// <summary>History happens once: only an event that still waits is asked whether it begins.</summary>
    public static void SeasonStart(this M_S_LiShiEvent row)
    {
        if (row.f_status == LiShiEventStatus.未发生) Behaviours.Create<LSEventCommon>(row.f_classname)?.SeasonStart();
    }

    public static void SeasonFinish(this M_S_LiShiEvent row) => Behaviours.Create<LSEventCommon>(row.f_classname)?.SeasonFinish();

    public static IRenWu? RenWuObject(this M_S_RenWu row)
    {
        var quest = Behaviours.Shared<IRenWu>(row.f_classname);
        quest?.init(row);
        return quest;
    }

    static T? Begun<T>(string className) where T : LineTalk
    {
        var talk = Behaviours.Create<T>(className);
        talk?.Begin();
        return talk;
    }
}
