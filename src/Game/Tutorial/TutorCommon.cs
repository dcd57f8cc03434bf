namespace Fenggu.Game;

/// <summary>A lesson: walks its steps, and is the talk in which their lines are spoken.</summary>
[Talk("教程通用", Roles = PlayerRole, Variables = "zhujuexingming zhujuechenghu zhujuexing dialogue hasdialogue menunums menu1",
    Keys = "nextdialogue select1?")]
public abstract class TutorCommon(TutorType type) : DialogueInfo
{
    public const string PlayerRole = "zhujuename";

    protected M_S_Tutor _Tutor = null!;
    protected List<M_S_TutorDetail> _Details = [];

    public TutorType _Type => type;

    /// <summary>The number of the current step; 0 before the first.</summary>
    public int _Index { get; protected set; }

    /// <summary>The current step has been put away and waits for its key.</summary>
    public bool _IsHolding { get; protected set; }

    /// <summary>The step that the player is to see; none while the lesson holds.</summary>
    public M_S_TutorDetail? Shown { get; private set; }

    /// <summary>The step that says where the highlight lies: the one shown, unless that keeps an earlier one's.</summary>
    public M_S_TutorDetail Front { get; private set; } = null!;

    /// <summary>In any other scene, such as a duel that has come between, the lesson waits.</summary>
    public virtual bool IsInItsScene => GameController.instance != null;

    /// <summary>The event names that its steps may carry.</summary>
    public virtual string[] Events => [];

    /// <summary>The placeholders that its texts may use.</summary>
    public virtual string[] Placeholders => ["zhujuexingming", "zhujuechenghu", "zhujuexing"];

    M_S_TutorDetail? Current => Step(_Index);

    public static bool EqualsKey(string? s1, string? s2) => (s1 ?? "") == (s2 ?? "");

    public virtual void StartInit() { }

    public virtual bool CanStart() => false;

    /// <summary>A step's event: once when it is shown, and once more when it begins to hold.</summary>
    public virtual void TutorMsg(string event_name) { }

    /// <summary>A step that would tell this player nothing is not shown.</summary>
    public virtual bool PassesOver(M_S_TutorDetail step) => false;

    public bool Start()
    {
        if (!CanStart()) return false;
        _Index = 0;
        _IsHolding = false;
        Front = null!;
        _Tutor = M_S_Tutor.FindEntity(row => row.f_type == type)!;
        _Details = M_S_TutorDetail.FindEntities(step => step.f_type == type);
        actions["nextdialogue"] = nextdialogue;
        WuJiangs[PlayerRole] = ZhuJue.I.f_name;
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["zhujuechenghu"] = ZhuJue.I.GetChengHu();
        variables["zhujuexing"] = ZhuJue.I.f_xing;
        StartInit();
        return true;
    }

    /// <returns>The step to show; none when the lesson holds or has ended.</returns>
    public M_S_TutorDetail? Next()
    {
        variables["hasdialogue"] = false;
        variables["menunums"] = 0;
        _IsHolding = Current is { f_next_hold: true } && !_IsHolding;
        if (!_IsHolding) _Index = After(_Index);
        var step = Current;
        Shown = _IsHolding ? null : step;
        if (Shown != null) Prepare(Shown);
        if (step == null) Finish();
        else if (step.f_event_name != "") TutorMsg(step.f_event_name);
        return Shown;
    }

    /// <summary>A line that follows a line runs on in the same talk.</summary>
    public void nextdialogue()
    {
        var mustHold = Current is { f_next_hold: true } && !_IsHolding;
        if (mustHold || Step(After(_Index)) is not { f_detail_type: TutorDetailType.对话 }) GameTutor.Next();
        else
        {
            Next();
            ShowSpeaker();
        }
    }

    public virtual bool isNextKey(string key) => Current is { } step && EqualsKey(key, step.f_key);

    public bool IsCurrent(TutorType other) => type == other;

    public string GetText(string dialogue) => Blanks.Fill(dialogue, variables);

    public void Finish()
    {
        _Tutor.f_isfinish = true;
        DS.SendEvent(_Tutor.f_ds_event);
        GameTutor.Finish();
    }

    internal void ShowSpeaker()
    {
        var speaker = Shown!.f_character;
        GameDialogue.ShowTouXiang(speaker == "" ? null : M_S_WuJiang.GetEntity(WuJiangs.GetValueOrDefault(speaker, speaker)), "L");
    }

    /// <summary>The one choice of a menu step.</summary>
    protected void OfferChoice(string caption, Action chosen)
    {
        variables["menu1"] = caption;
        variables["menunums"] = 1;
        actions["select1"] = chosen;
    }

    M_S_TutorDetail? Step(int index) => _Details.Find(step => step.f_index == index);

    int After(int index) => Step(index + 1) is { } step && PassesOver(step) ? After(index + 1) : index + 1;

    void Prepare(M_S_TutorDetail step)
    {
        variables["hasdialogue"] = step.f_detail_type == TutorDetailType.对话;
        if (step.f_detail_type != TutorDetailType.教程) variables["dialogue"] = GetText(step.f_dialogue);
        else if (!step.f_is_keep_front || Front == null) Front = step;
    }
}
