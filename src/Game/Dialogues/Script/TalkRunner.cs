namespace Fenggu.Game;

/// <summary>What a running script asks of the game.</summary>
public interface ITalkHost
{
    /// <summary>Shows a role; <paramref name="side"/> is null where the script leaves it open.</summary>
    void ShowTX(string role, string? side);

    /// <summary>Runs a callback and answers whether the key is known. The callback may stop the runner.</summary>
    bool DialogueMsg(string key);
}

/// <summary>An answer on offer.</summary>
public sealed record TalkChoice(string Text, bool IsBack, int Target);

/// <summary>Plays one script from its top, once. It runs until the player has a line to read or a choice to make.</summary>
public sealed class TalkRunner(TalkScript script, TalkVariables variables, ITalkHost host)
{
    const int MostStepsWithoutPause = 10_000;

    int next, sourceLine;
    bool isBusy;

    public bool IsRunning { get; private set; } = true;

    /// <summary>The line spoken last; it stays in view under a menu.</summary>
    public string Line { get; private set; } = "";

    /// <summary>How many lines were spoken so far: tells a repeated line from a standing one.</summary>
    public int LinesSpoken { get; private set; }

    public IReadOnlyList<TalkChoice> Choices { get; private set; } = [];

    /// <summary>Goes on from the top or after a line. A menu waits for <see cref="Choose"/>.</summary>
    public void Advance()
    {
        if (isBusy || Choices.Count > 0) return;
        isBusy = true;
        try
        {
            RunToPause();
        }
        catch (Exception failure)
        {
            Guard.Note($"{script.File}:{sourceLine} {failure}");
            Stop();
        }
        isBusy = false;
    }

    public void Choose(int index)
    {
        if (index < 0 || index >= Choices.Count) return;
        next = Choices[index].Target;
        Choices = [];
        Advance();
    }

    public void Stop()
    {
        IsRunning = false;
        Choices = [];
    }

    void RunToPause()
    {
        for (var count = 0; IsRunning; count++)
        {
            if (count == MostStepsWithoutPause) throw new InvalidOperationException("the script goes round without a word");
            var step = script.Steps[next++];
            Run(step);
            // A question and its answers come into view together.
            if (step is TalkStep.Say && script.Steps[next] is TalkStep.Menu) Run(script.Steps[next++]);
            if (step is TalkStep.Say || Choices.Count > 0) return;
        }
    }

    void Run(TalkStep step)
    {
        sourceLine = step.Line;
        switch (step)
        {
            case TalkStep.Say say: Speak(say); break;
            case TalkStep.Menu menu: Offer(menu); break;
            case TalkStep.Jump jump: next = jump.Target.Index; break;
            case TalkStep.JumpUnless branch when !branch.Condition.Holds(variables): next = branch.Target.Index; break;
            case TalkStep.Set set: variables[set.Variable] = set.Value.Evaluate(variables); break;
            case TalkStep.Call call: Call(call.Key); break;
            case TalkStep.Portrait portrait: host.ShowTX(portrait.Role, portrait.Side); break;
            case TalkStep.Stop: Stop(); break;
        }
    }

    void Call(string key)
    {
        var known = host.DialogueMsg(key);
        if (IsRunning) variables[TalkVariables.Known] = known;
    }

    void Speak(TalkStep.Say say)
    {
        if (say.Role != null) host.ShowTX(say.Role, null);
        Line = say.Text.Fill(variables);
        LinesSpoken++;
    }

    void Offer(TalkStep.Menu menu)
    {
        next = menu.After.Index;
        Choices =
        [
            .. menu.Options.Where(option => option.Condition?.Holds(variables) ?? true)
                .Select(option => new TalkChoice(option.Text.Fill(variables), option.IsBack, option.Target.Index)),
        ];
    }
}
