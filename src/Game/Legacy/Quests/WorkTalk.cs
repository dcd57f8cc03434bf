namespace Fenggu.Game;

/// <summary>The talk of a quest's work: somebody is in the way, and one of the party takes him on.</summary>
public abstract class WorkTalk : DialogueInfo
{
    /// <summary>The scripts know so many members of a party.</summary>
    public const int Places = 3;

    protected const string Offered = "xingming step baizhen duiyuan0 duiyuan1 duiyuan2";

    readonly string message;
    bool hasWon;

    /// <param name="contestKey">With a member's place after it, the callback that sends him in.</param>
    /// <param name="message">What the quest is told at the end.</param>
    protected WorkTalk(List<M_S_WuJiang> party, string contestKey, string message)
    {
        _WuJiangs = party;
        this.message = message;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["xingming"] = ZhuJue.I.FullName();
        variables["step"] = 0;
        variables["baizhen"] = false;
        foreach (var place in Enumerable.Range(0, Places))
        {
            variables[$"duiyuan{place}"] = party.ElementAtOrDefault(place)?.FullName() ?? "";
            actions[$"{contestKey}{place}"] = () => Contend(place);
        }
        actions["shezhanback"] = NoteOutcome;
        actions["end"] = end;
    }

    protected List<M_S_WuJiang> _WuJiangs { get; }

    public void battleBack(FightOutcome outcome)
    {
        hasWon = outcome.IsWon;
        GameDialogue.ContinueConversation("shezhanback");
    }

    public void end() => GameQuest.ReceipetMsg(new QuestInfo { Msg = message });

    protected abstract void Contend(int index);

    protected M_S_WuJiang Cast(string role, string fullName)
    {
        var person = M_S_WuJiang.FindEntity(person => person.FullName() == fullName)!;
        WuJiangs[role] = person.f_name;
        return person;
    }

    void NoteOutcome()
    {
        if (hasWon) variables["step"] = 1;
        else variables["baizhen"] = true;
    }
}

/// <summary>A villager won't have the wasteland ploughed.</summary>
[Talk("TestRenWu01", Roles = "guanyuan cunmin zhujue", Variables = Offered, Keys = "shezhan0 shezhan1 shezhan2 shezhanback end")]
public sealed class D_TestRenWu01 : WorkTalk
{
    public const string Message = "舌战Back";

    readonly M_S_WuJiang villager;

    public D_TestRenWu01(List<M_S_WuJiang> party) : base(party, "shezhan", Message)
    {
        Cast("guanyuan", "官员");
        villager = Cast("cunmin", "村民");
    }

    public void shezhan(int index) => SideTrip.Debate(_WuJiangs[index], villager, battleBack);

    protected override void Contend(int index) => shezhan(index);
}

/// <summary>A guard finds the party at the foot of the wall.</summary>
[Talk("TestRenWu02", Roles = "weibing zhujue", Variables = Offered, Keys = "dantiao0 dantiao1 dantiao2 shezhanback end")]
public sealed class D_TestRenWu02 : WorkTalk
{
    public const string Message = "单挑Back";

    readonly M_S_WuJiang guard;

    public D_TestRenWu02(List<M_S_WuJiang> party) : base(party, "dantiao", Message) => guard = Cast("weibing", "卫兵");

    public void dantiao(int index) => SideTrip.Duel(_WuJiangs[index], guard, isQieCuo: false, battleBack);

    protected override void Contend(int index) => dantiao(index);
}
