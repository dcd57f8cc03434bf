namespace Fenggu.Game;

/// <summary>会议: the court scene. Callers go through <see cref="SideTrip.Court"/>.</summary>
public sealed partial class HuiYiManager : Stack
{
    /// <summary>The meeting to play.</summary>
    public static HuiYiJiLu HuiYiJiLu { get => Agenda.Meeting; set => Agenda.Meeting = value; }

    /// <summary>The player chose to argue it out at the last council on independence.</summary>
    public static bool HasSpecial { get => Agenda.HasDebate; set => Agenda.HasDebate = value; }

    static CourtAgenda Agenda => Session.State<CourtAgenda>();

    sealed class CourtAgenda
    {
        public HuiYiJiLu Meeting = null!;
        public bool HasDebate;
    }
}
