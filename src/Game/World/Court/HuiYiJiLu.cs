namespace Fenggu.Game;

/// <summary>Plays a meeting of the court. Whatever it grants is booked already.</summary>
public delegate void CourtMeetingHook(HuiYiJiLu meeting, Action next);

/// <summary>One line of a meeting; without a speaker it is a marker for the scene.</summary>
public sealed record HuiYiDialogue(M_S_WuJiang? wuJiang, string dialogue);

/// <summary>会议记录: the script of a court meeting.</summary>
public sealed partial class HuiYiJiLu(M_S_WuJiang host, List<M_S_WuJiang> attendees)
{
    public const string ShowPaiHangBang = "[ShowPaiHangBang]";
    public const string ShowJinSheng = "[ShowJinSheng]";

    public M_S_WuJiang zhuchi { get; } = host;

    public List<M_S_WuJiang> xiashus { get; } = attendees;

    /// <summary>One official stands before the host, instead of rows on both sides.</summary>
    public bool isShengGuan { get; init; }

    /// <summary>The ranking board, best first.</summary>
    public List<M_S_WuJiang> paihangbang { get; init; } = [];

    public List<HuiYiDialogue> dialogues { get; } = [];

    public void AddDialogue(M_S_WuJiang? speaker, string line) => dialogues.Add(new HuiYiDialogue(speaker, line));

    public void Hold(Action next) => Hooks.Top<CourtMeetingHook>()!(this, next);

    [Hook<CourtMeetingHook>]
    static void PassOver(HuiYiJiLu meeting, Action next) => next();
}
