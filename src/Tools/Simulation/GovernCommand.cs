namespace Fenggu.Tools;

/// <summary>`./dev govern`: whether the realm stays sound under any orders from the player's hall.</summary>
sealed class GovernCommand : IDevCommand
{
    public string Name => "govern";

    public string Usage =>
        "[--as governor|ruler] [--scenario NAME] [--seed FIRST] [--seeds N] [--years N]  gives the orders of the hall by chance and checks "
        + "the realm after each; a line a seed";

    public int Run(Arguments arguments)
    {
        ContentPack.Load();
        var standing = arguments.Text("as") switch
        {
            null or "governor" => Standing.Governor,
            "ruler" => Standing.Ruler,
            _ => throw new UsageException("--as takes governor or ruler"),
        };
        var first = arguments.Number("seed", 1);
        var faults = 0;
        foreach (var scenario in arguments.Scenarios())
            for (var seed = first; seed < first + arguments.Number("seeds", 3); seed++)
            {
                using var governor = new FitfulGovernor(scenario, seed, standing);
                for (var year = arguments.Number("years", 10); year > 0; year--) governor.PlayYear();
                Console.WriteLine($"{scenario} seed {seed,2}: {governor.Given} orders, {governor.Faults.Count} faults");
                foreach (var fault in governor.Faults) Console.WriteLine($"  {fault}");
                faults += governor.Faults.Count;
            }
        return faults == 0 ? 0 : 1;
    }
}
