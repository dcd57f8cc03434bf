namespace Fenggu.Tools;

static class TraitRules
{
    public const string Fault = "needs one to three traits, no two of them of one pair";

    public static bool AreValid(List<string> traits) =>
        traits.Count is >= 1 and <= 3 && XingGe.xinggeLists.Count(pair => pair.Any(traits.Contains)) == traits.Count;
}
