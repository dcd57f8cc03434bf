namespace Fenggu.Tools;

/// <summary>`./dev events`: the proof of the shipped events, for authors.</summary>
sealed class EventsCommand : IDevCommand
{
    public string Name => "events";

    public string Usage => "[NAME…]  plays every event, or those that begin so, every way to its end in a world that fits it";

    public int Run(Arguments arguments)
    {
        ContentPack.Load();
        var names = M_S_GameEvent.All.Select(row => row.f_name)
            .Where(name => arguments.Plain.Count == 0 || arguments.Plain.Any(wanted => name.StartsWith(wanted, StringComparison.Ordinal))).ToList();
        if (names.Count == 0) throw new UsageException("no event is called so");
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
}
