namespace Fenggu.Game;

// The behaviours behind the rows of the story, the older events and the quests.
public static partial class ExtensionMethods
{
    /// <summary>The step's talk, at its first line.</summary>
    public static ZhuXianCommon? EventObject(this M_S_ZhuXian step) => Tales.Begun<ZhuXianCommon>(step.f_classname);

    /// <summary>The event's talk, at its first line.</summary>
    public static LSEventCommon? EventObject(this M_S_LiShiEvent row) => Tales.Begun<LSEventCommon>(row.f_classname);

    public static void SeasonStart(this M_S_LiShiEvent row) => Tales.AskAtYearStart(row);

    public static void SeasonFinish(this M_S_LiShiEvent row) => Tales.AskAtYearEnd(row);

    public static IRenWu? RenWuObject(this M_S_RenWu row) => Tales.QuestOf(row);
}
