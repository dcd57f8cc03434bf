namespace Fenggu.Tools;

/// <summary>`./dev visitors`: puts the visitors' questions to every scenario, year after year.</summary>
sealed class VisitorsCommand : IDevCommand
{
    public string Name => "visitors";

    public string Usage => "[--years N] [--seed S]  proves that each question of a visitor has exactly one right answer";

    public int Run(Arguments arguments)
    {
        ContentPack.Load();
        var isSound = true;
        foreach (var scenario in M_JB_JuBen.All.Select(row => row.f_name).ToList())
        {
            var audit = QuestionAudit.Of(scenario, arguments.Number("seed", 1), arguments.Number("years", 60));
            Console.WriteLine($"{scenario}: {audit.Asked} questions, {audit.Faults.Count} wrong");
            audit.Faults.ForEach(Console.WriteLine);
            isSound &= audit.Faults.Count == 0;
        }
        return isSound ? 0 : 1;
    }
}
