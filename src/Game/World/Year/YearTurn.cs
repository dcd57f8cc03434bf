namespace Fenggu.Game;

/// <summary>
/// The turning of the year: the year end and then the year start, as one run that stands at one step. Whatever takes it further,
/// a step's `next` or a named entry, voids every other way on from that step.
/// </summary>
public sealed class YearTurn
{
    IReadOnlyList<ChainStep> steps = [];
    int position, ticket, faultsBeforeStep;

    public static YearTurn Current => Session.State<YearTurn>();

    /// <summary>From the player's ending the year until the new one has been handed back to him.</summary>
    public bool IsTurning { get; private set; }

    /// <summary>The year for which the world was last refreshed.</summary>
    public int RefreshedYear { get; set; } = -1;

    /// <summary>Something has thrown since the waiting step began: it may have been the one who was to go on.</summary>
    public bool MayBeStuck => IsTurning && Guard.Faults != faultsBeforeStep;

    public void EndYear()
    {
        if (IsTurning) return;
        IsTurning = true;
        Enter<YearEnd>(YearEnd.Save);
    }

    public void StartYear()
    {
        IsTurning = true;
        DB.HoldSaves();
        Enter<YearStart>(YearStart.Player);
    }

    /// <summary>The year is the player's, and his slot may be saved again.</summary>
    public void HandBack()
    {
        IsTurning = false;
        DB.ReleaseSaves();
    }

    /// <summary>Whether the run stands at this step, which goes on later.</summary>
    public bool WaitsFor<TChain>(int order) => IsTurning && steps == Chain<TChain>.Steps && steps[position].Order == order;

    /// <summary>The step that waits is done, and the one after it follows. Saying so of a step that doesn't wait is a fault of the caller.</summary>
    public void Done<TChain>(int order)
    {
        if (WaitsFor<TChain>(order)) RunFrom(position + 1);
        else Log.Error($"{typeof(TChain).Name} doesn't wait at {order}: the year {(IsTurning ? $"is at {steps[position].Name}" : "isn't turning")}.");
    }

    /// <summary>Runs a chain from a place on, wherever the run stood.</summary>
    public void Enter<TChain>(int order)
    {
        steps = Chain<TChain>.Steps;
        RunFrom(steps.Count(step => step.Order < order));
    }

    /// <summary>Passes over the step that has failed, so that the game never stands still.</summary>
    public void GiveUpStep()
    {
        Troops.RecallLent();
        RunFrom(position + 1);
    }

    void RunFrom(int place)
    {
        ticket++;
        var own = ticket;
        bool IsOwn() => ticket == own && Current == this;
        if (place == steps.Count)
        {
            if (steps == Chain<YearEnd>.Steps) StartYear();
            return;
        }
        position = place;
        faultsBeforeStep = Guard.Faults;
        try
        {
            steps[place].Run(() =>
            {
                if (IsOwn()) RunFrom(place + 1);
            });
        }
        catch (Exception failure) when (IsOwn())
        {
            Log.Error($"{steps[place].Name}: {failure}");
            GiveUpStep();
        }
    }
}
