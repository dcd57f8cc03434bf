namespace Fenggu.Game;

/// <summary>A place in a script's steps, known only after the steps that lead there were read.</summary>
public sealed class TalkLabel
{
    public int Index { get; set; } = -1;
}

/// <summary>`-> text &lt;&lt;if condition&gt;&gt; #back`: one answer of a menu. Esc picks the one marked as the way back.</summary>
public sealed record TalkOption(int Line, TalkText Text, TalkExpression? Condition, bool IsBack, TalkLabel Target);

/// <summary>One step of a script, with the line it was written on.</summary>
public abstract record TalkStep(int Line)
{
    /// <summary>`role: text`. Without a role the portrait stays as it is.</summary>
    public sealed record Say(int Line, string? Role, TalkText Text) : TalkStep(Line);

    /// <summary>A menu. When none of its options is open, the script goes on at <paramref name="After"/>.</summary>
    public sealed record Menu(int Line, List<TalkOption> Options, TalkLabel After) : TalkStep(Line);

    public sealed record Jump(int Line, TalkLabel Target) : TalkStep(Line);

    public sealed record JumpUnless(int Line, TalkExpression Condition, TalkLabel Target) : TalkStep(Line);

    public sealed record Set(int Line, string Variable, TalkExpression Value) : TalkStep(Line);

    /// <summary>`&lt;&lt;DM key&gt;&gt;`: runs a callback of the class that started the talk.</summary>
    public sealed record Call(int Line, string Key) : TalkStep(Line);

    /// <summary>`&lt;&lt;TX role L&gt;&gt;`: shows a role on a side; without a role, nobody.</summary>
    public sealed record Portrait(int Line, string Role, string Side) : TalkStep(Line);

    public sealed record Stop(int Line) : TalkStep(Line);
}
