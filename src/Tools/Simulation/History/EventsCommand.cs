namespace Fenggu.Tools;

/// <summary>`./dev events`: the proof of the shipped events, for authors.</summary>
sealed class EventsCommand : IDevCommand
{
    public string Name => "events";

    public string Usage =>
        "[NAME…] | --battles [--trials N]  plays every event, or those named, every way to its end; or fights the historical battles";

    public int Run(Arguments arguments)
    {
        Headless.Start(seed: 1);
        if (arguments.Has("battles")) return FightBattles(arguments.Number("trials", 20));
        var names = M_S_GameEvent.All.Select(row => row.f_name).ToList();
        List<string> Called(string wanted) => names.FindAll(name => name.StartsWith(wanted, StringComparison.Ordinal));
        if (arguments.Plain.FirstOrDefault(wanted => Called(wanted).Count == 0) is { } unknown) throw new UsageException($"no event is called {unknown}");
        if (arguments.Plain.Count > 0) names = [.. names.Intersect(arguments.Plain.SelectMany(Called))];
        var faults = 0;
        foreach (var name in names)
        {
            var proof = new EventProof(name).Run();
            Console.WriteLine($"{name}: {proof.Ways} ways");
            proof.Faults.ForEach(fault => Console.WriteLine($"  {fault}"));
            faults += proof.Faults.Count;
        }
        Console.WriteLine($"{names.Count} events, {faults} faults");
        return faults == 0 ? 0 : 1;
    }

    static int FightBattles(int trials)
    {
        QuickLife.Start();
        foreach (var battle in BattleTrial.Battles)
        {
            int Won(BattleTrial.Play play) => BattleTrial.Victories(battle, play, trials);
            Console.WriteLine($"{battle._EventName.PadRight(7, '　')} won of {trials}: "
                + $"{Won(BattleTrial.Play.Sound),2} led by the computer, {Won(BattleTrial.Play.Idle),2} standing idle, "
                + $"{Won(BattleTrial.Play.Reckless),2} blundering");
        }
        return 0;
    }
}
