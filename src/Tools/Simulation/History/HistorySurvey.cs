namespace Fenggu.Tools;

/// <summary>How much of history comes about when the player only rests: a line an episode, over many seeds.</summary>
sealed class HistorySurvey(string scenario)
{
    const int Strongest = 4;

    readonly OrderedDictionary<string, Tally> tallies = [];
    bool isSound = true;

    /// <returns>Whether nothing was wrong in any run.</returns>
    public bool Print(int firstSeed, int seeds, int? untilYear)
    {
        for (var seed = firstSeed; seed < firstSeed + seeds; seed++) Play(seed, untilYear);
        foreach (var (episode, tally) in tallies) Console.WriteLine($"{episode.PadRight(6, '　')} {tally.Describe(seeds)}");
        Console.WriteLine(tallies.Count == 0 ? $"{scenario} has no episodes"
            : $"episodes {100 * tallies.Values.Sum(tally => tally.Years.Count) / (tallies.Count * seeds)} %");
        return isSound;
    }

    void Play(int seed, int? untilYear)
    {
        using var run = new WorldRun(scenario, seed);
        var pending = Chronicle.Episodes
            .FindAll(episode => !episode.First().IsOpening() && episode.First().BelongsTo(M_JB_JuBen.Require(scenario)));
        foreach (var episode in pending) tallies.TryAdd(episode.Key, new());
        var end = untilYear ?? pending.Select(episode => episode.First().LastYear() + 1).DefaultIfEmpty().Max();
        while (Option.I.f_nian < end)
        {
            run.PlayYear();
            pending.RemoveAll(IsSettled);
        }
        var powers = M_S_ShiLi.All.Where(faction => !faction.f_isfinished).OrderByDescending(faction => faction.GetCities().Count).ToList();
        var leaders = powers.Take(Strongest).Select(faction => $"{faction.f_junzhu} {faction.GetCities().Count}");
        Console.WriteLine($"{scenario} seed {seed,2} in {Option.I.f_nian}: {powers.Count} factions, {string.Join(' ', leaders)}");
        foreach (var (fault, year) in run.Faults) Console.WriteLine($"  wrong since {year}: {fault}");
        isSound &= run.Faults.Count == 0;
    }

    bool IsSettled(IGrouping<string, M_S_GameEvent> episode)
    {
        if (episode.Any(row => row.f_status == GameEventStatus.未达成)) return false;
        if (episode.Any(row => row.f_status == GameEventStatus.已达成)) tallies[episode.Key].Years.Add(Option.I.f_nian);
        else tallies[episode.Key].Obstacles.Add(Obstacle(episode)?.Written() ?? "other episodes filled its years");
        return true;
    }

    static M_S_GameEventTiaoJian? Obstacle(IEnumerable<M_S_GameEvent> variants) =>
        variants.Select(row => GameEventII.GetObject(row)!.Obstacle)
        .FirstOrDefault(test => test is { f_tiaojian_type: not GameEventTiaoJianType.主角势力 });

    sealed class Tally
    {
        public List<int> Years { get; } = [];

        public List<string> Obstacles { get; } = [];

        public string Describe(int runs) => $"{Years.Count,2} of {runs}"
            + (Years.Count > 0 ? $"  in {string.Join(' ', Years.Distinct().Order())}" : "")
            + string.Concat(Obstacles.CountBy(text => text).OrderByDescending(found => found.Value).Take(2)
                .Select(found => $"  void {found.Value}×: {found.Key}"));
    }
}
