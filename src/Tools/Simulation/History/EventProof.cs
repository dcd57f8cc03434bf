namespace Fenggu.Tools;

/// <summary>
/// Plays an event through the real year start in a world that fits it, once for every way through it, with its fight won and lost,
/// and looks at the world it leaves and at the year after.
/// </summary>
sealed class EventProof(string name)
{
    /// <summary>An encounter comes only by chance.</summary>
    const int MostSeeds = 20;

    public List<string> Faults { get; } = [];

    public int Ways { get; private set; }

    M_S_GameEvent Row => M_S_GameEvent.Require(name);

    public EventProof Run()
    {
        Headless.Start(seed: 1);
        var scenario = FittingWorld.ScenarioFor(Row);
        for (var open = new Queue<int[]>([[]]); open.TryDequeue(out var answers);)
        {
            var way = Walk(scenario, answers, FightResult.Win);
            if (way.HasFought) Walk(scenario, answers, FightResult.Lost);
            for (var at = answers.Length; at < way.Offered.Count; at++)
                foreach (var other in Enumerable.Range(0, way.Offered[at] - 1).Where(_ => NeedsNoStage))
                    open.Enqueue([.. way.Given[..at], other]);
        }
        return this;
    }

    /// <summary>The race is run in a window.</summary>
    bool NeedsNoStage => EventStep.Classes[name] is not SJE_01_SaiMa;

    Way Walk(string scenario, int[] answers, FightResult outcome)
    {
        Ways++;
        for (var seed = 1; seed <= MostSeeds; seed++)
        {
            var way = new Way(answers);
            using var fight = SideTrip.StandIn(_ => way.Fight(outcome));
            using var run = new WorldRun(scenario, seed, () => FittingWorld.Fit(Row), way.Answer);
            if (Row.f_gameeventtype == GameEventType.随机事件 && Row.f_cd == 0 && way.Offered.Count == 0) continue;
            List<string> faults = [.. Examine(way.HasFought && outcome == FightResult.Win)];
            fight.Dispose();
            run.PlayYear();
            var told = $"answers [{string.Join(' ', way.Given.Select(answer => answer + 1))}]" + (way.HasFought ? $", {outcome}" : "");
            Faults.AddRange(faults.Union(run.Faults.Keys).Select(fault => $"{name}, {told}: {fault}"));
            return way;
        }
        Faults.Add($"{name} never starts: {Unmet}");
        return new Way(answers);
    }

    string Unmet => Row.Conditions().Find(test => !GameEventII.GetObject(Row)!.Holds(test))?.Written() ?? "its conditions hold";

    IEnumerable<string> Examine(bool hasWon)
    {
        if (Row is { f_status: not GameEventStatus.已达成, f_cd: 0 }) yield return $"it did not come to its end: {Unmet}";
        if (GameEventII.GetObject(Row) is FightEvent && Row.f_special_finish != hasWon) yield return "it has mistaken the fight's outcome";
        if (M_S_Army.CountEntities > 0 || M_S_BuQu.All.Any(unit => unit.f_istemp)) yield return "armies were left on the field";
        if (GameController.yunsuanyear != Option.I.f_nian) yield return "the year did not go on";
        foreach (var fault in WorldFaults.Find()) yield return fault;
    }

    /// <summary>Gives the planned answers, and after them always the last one on offer.</summary>
    sealed class Way(int[] planned)
    {
        public List<int> Offered { get; } = [];

        public List<int> Given { get; } = [];

        public bool HasFought { get; private set; }

        public int Answer(int offered)
        {
            Offered.Add(offered);
            Given.Add(Given.Count < planned.Length ? planned[Given.Count] : offered - 1);
            return Given[^1];
        }

        public FightResult Fight(FightResult outcome)
        {
            HasFought = true;
            return outcome;
        }
    }
}
