namespace Fenggu.Game;

/// <summary>What the line tables of the story and of the older events have in common.</summary>
public interface ISpokenLine
{
    string f_eventname { get; }

    int f_index { get; }

    string f_wujiang { get; }

    TouXiangWeiZhi f_weizhi { get; }

    string f_dialogue { get; }

    ShiLiDialogueType f_type { get; }

    bool IsAnswer => f_type is ShiLiDialogueType.选项1 or ShiLiDialogueType.选项2;
}

/// <summary>A talk that reads a table's lines in their order. Up to two answers that follow a line are its menu.</summary>
[Talk(EventIICommon.TalkTitle, Variables = "dialogue hasdialogue menunums menu1 menu2 menu3 menu4 menu5 menu6",
    Keys = "nextdialogue select1? select2? select3? select4? select5? select6?")]
public abstract class LineTalk(string eventName, Scenery? scenery) : DialogueInfo
{
    /// <summary>As a line's speaker: the player, whoever he is by now.</summary>
    public const string Player = "ZhuJue";

    public const int MostAnswers = 2;

    int _Index = -1;
    List<ISpokenLine> _Details = [];

    public string _EventName => eventName;

    /// <summary>All its lines, in their order.</summary>
    public List<ISpokenLine> Lines => [.. Table.Where(line => line.f_eventname == eventName).OrderBy(line => line.f_index)];

    protected abstract IEnumerable<ISpokenLine> Table { get; }

    /// <summary>Makes the first line ready. Until then the object has touched nothing.</summary>
    public virtual void Begin()
    {
        Scenery = scenery;
        actions["nextdialogue"] = nextdialogue;
        ReadFrom(Lines);
    }

    public void nextdialogue()
    {
        _Index++;
        if (_Index >= _Details.Count)
        {
            End();
            return;
        }
        var line = _Details[_Index];
        variables["dialogue"] = Prepare(line);
        variables["hasdialogue"] = true;
        if (line.f_wujiang != "" || line.f_weizhi == TouXiangWeiZhi.无)
            GameDialogue.ShowTouXiang(line.f_wujiang == "" ? null : Speaker(line.f_wujiang), GetLRStr(line.f_weizhi));
        Offer([.. _Details.Skip(_Index + 1).Take(MostAnswers).TakeWhile(next => next.IsAnswer)]);
    }

    /// <summary>The lines are used up.</summary>
    public virtual void finish() { }

    public static string GetLRStr(TouXiangWeiZhi side) => EventIICommon.GetLRStr(side);

    /// <returns>The words of a line or an answer, as they are shown.</returns>
    protected virtual string Prepare(ISpokenLine line) => line.f_dialogue;

    protected virtual M_S_WuJiang? Speaker(string name) => name == Player ? ZhuJue.I : M_S_WuJiang.GetEntity(name);

    /// <summary>Says what the answer at a place of the menu does; <paramref name="key"/> is "select1" or "select2".</summary>
    protected abstract void setAction(ISpokenLine answer, string key);

    protected void ReadFrom(List<ISpokenLine> lines)
    {
        _Details = lines;
        _Index = -1;
        nextdialogue();
    }

    /// <summary>Closes the talk and changes nothing.</summary>
    protected void Leave()
    {
        variables["hasdialogue"] = false;
        GameDialogue.ShowTouXiang(null, "");
    }

    /// <summary>Closes the talk before the outcome, so that no menu can be answered twice.</summary>
    protected void End()
    {
        Leave();
        finish();
    }

    void Offer(List<ISpokenLine> answers)
    {
        foreach (var (at, answer) in answers.Index())
        {
            variables[$"menu{at + 1}"] = Prepare(answer);
            setAction(answer, $"select{at + 1}");
        }
        _Index += answers.Count;
        variables["menunums"] = answers.Count;
    }
}
