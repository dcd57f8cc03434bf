namespace Fenggu.Game;

/// <summary>The session's state of talking: the descriptor, the variables, the running script and who is in view.</summary>
sealed class Conversation : ITalkHost
{
    const string PlayerRole = "zhujue";

    readonly Dictionary<string, string> sides = [];
    bool speakerIsFromScript;
    Node? scene;

    public DialogueInfo? Info { get; set; }

    public TalkVariables Variables { get; } = new();

    public TalkRunner? Runner { get; private set; }

    public M_S_WuJiang? Speaker { get; private set; }

    public bool SpeakerIsRight { get; private set; }

    /// <summary>The scene in which the talk began is gone or going.</summary>
    public bool IsLeftBehind => Runner != null && (Stage.Current.Scene != scene || Stage.Current.IsLoading);

    public TalkRunner Begin(TalkScript script)
    {
        Stop();
        sides.Clear();
        scene = Stage.Current.Scene;
        Runner = new TalkRunner(script, Variables, this);
        return Runner;
    }

    /// <summary>A portrait set by code stays: its owner sets it just before he starts or restarts the talk.</summary>
    public void Stop()
    {
        Runner?.Stop();
        Runner = null;
        if (speakerIsFromScript) Speaker = null;
    }

    /// <summary>The script ran to its end.</summary>
    public void End()
    {
        Stop();
        Speaker = null;
    }

    public void Show(M_S_WuJiang? person, string? side)
    {
        Speaker = person;
        SpeakerIsRight = side is "R" or "r";
        speakerIsFromScript = false;
    }

    public void ShowTX(string role, string? side)
    {
        if (side != null) sides[role] = side;
        var name = Info?.WuJiangs.GetValueOrDefault(role);
        if (name == null && role != "") Log.Error($"Nobody plays the role {role} in {Info?.DialogueName}.");
        Show(name == null ? null : M_S_WuJiang.GetEntity(name), sides.GetValueOrDefault(role, role == PlayerRole ? "R" : "L"));
        speakerIsFromScript = true;
    }

    public bool DialogueMsg(string key)
    {
        if (Info?.actions.GetValueOrDefault(key) is not { } callback) return false;
        var caller = Runner;
        callback();
        if (Session.State<Conversation>() != this || IsLeftBehind) caller?.Stop();
        else if (caller is { IsRunning: true } || Runner == null) GameDialogue.SetVariables(Info.variables);
        return true;
    }
}
