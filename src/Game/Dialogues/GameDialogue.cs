namespace Fenggu.Game;

/// <summary>
/// The only way to the conversation engine. A talk keeps no position: coming back to it starts it from the top.
/// Without a panel on the stage, lines pass by themselves and only a menu waits.
/// </summary>
public sealed partial class GameDialogue
{
    static Conversation State => Session.State<Conversation>();

    /// <summary>The descriptor started last; it stays after its talk has ended.</summary>
    public static DialogueInfo? _info => State.Info;

    /// <summary>The talk in progress.</summary>
    public static TalkRunner? Running => State.Runner is { IsRunning: true } runner ? runner : null;

    public static void StartConversation(DialogueInfo info)
    {
        State.Info = info;
        foreach (var key in info.MissingKeys)
            Log.Error($"{info.GetType().Name} promises its script the key {key} and doesn't register it.");
        ContinueConversation();
    }

    public static void StartConversation(string title)
    {
        if (TalkScript.Find(title) is { Problems.Count: 0 } script)
        {
            Play(script);
            return;
        }
        StopConversation();
        Log.Error($"The conversation {title} is missing or can't be read.");
        GameResult.Say("这段对话已损坏，无法进行", ResultType.BAD);
    }

    /// <summary>Runs the callback <paramref name="msg"/>, then starts the current descriptor's talk again.</summary>
    public static void ContinueConversation(string msg)
    {
        StopConversation();
        if (_info?.actions.GetValueOrDefault(msg) is { } callback) callback();
        else Log.Warning($"The current conversation has no key {msg}.");
        ContinueConversation();
    }

    public static void ContinueConversation()
    {
        if (_info is not { } info) return;
        StopConversation();
        SetVariables(info.variables);
        if (info.Script != null) Play(info.Script);
        else StartConversation(info.DialogueName);
    }

    public static void StopConversation()
    {
        State.Stop();
        _instance?.Refresh();
    }

    public static void SetVariables(IEnumerable<KeyValuePair<string, object>> variables)
    {
        foreach (var (name, value) in variables) State.Variables[name] = value;
    }

    /// <summary>Shows a person for the lines that name no role; "R" is the right side, anything else the left.</summary>
    public static void ShowTouXiang(M_S_WuJiang? wuJiang, string LeftRight) => State.Show(wuJiang, LeftRight);

    /// <summary>The player has read the line.</summary>
    public static void Advance() => Drive(Running, runner => runner.Advance());

    /// <summary>The player picks one of the choices on offer, counted from 0.</summary>
    public static void Choose(int index) => Drive(Running, runner => runner.Choose(index));

    static void Play(TalkScript script)
    {
        var runner = State.Begin(script);
        _instance?.Follow(runner);
        Drive(runner, _ => runner.Advance());
    }

    static void Drive(TalkRunner? runner, Action<TalkRunner> move)
    {
        if (runner == null) return;
        move(runner);
        while (_instance == null && runner is { IsRunning: true, Choices.Count: 0 }) runner.Advance();
        if (!runner.IsRunning && State.Runner == runner) State.End();
        _instance?.Refresh();
    }
}
