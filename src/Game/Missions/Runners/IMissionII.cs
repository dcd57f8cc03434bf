namespace Fenggu.Game;

/// <summary>Runs one faction mission from its offer to its report, in the way of its level.</summary>
public interface IMissionII
{
    /// <summary>Makes this year's rows of a template: mostly one, but also none or two.</summary>
    void Create(M_G_MissionII template);

    void Init(M_S_MissionII mission);

    /// <summary>Begins the work, unless the player can't do it now.</summary>
    void Start();

    MissionInfo Info();

    /// <summary>Deletes the row and its points.</summary>
    void Clear();

    /// <summary>Pays for a run that has come to its end, and shows the result.</summary>
    void Finish();

    /// <returns>The next page; none when the quiz window is to close.</returns>
    MissionIIPlus.QA? Answer(MissionIIPlus.Answer answer);

    /// <summary>Opens the quiz again after a fight.</summary>
    void BackAction(FightOutcome outcome);

    /// <summary>Counts a run down.</summary>
    void MissionFinish();

    /// <summary>Moves the points to the player's present city.</summary>
    void ResetPoint();
}
