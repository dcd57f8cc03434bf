namespace Fenggu.Tools.Tests;

/// <summary>Proves content checks on the shipped content: each is silent before an author's slip and reports it afterwards.</summary>
static class Slips
{
    public static void AssertEachIsReported(IEnumerable<(IContentCheck Check, Action Slip, string Report)> slips)
    {
        var build = ContentBuild.Run();
        foreach (var (check, slip, report) in slips)
        {
            check.Check(build);
            Assert.DoesNotContain(build.Errors, error => error.Text.Contains(report));
            slip();
            check.Check(build);
            Assert.Contains(build.Errors, error => error.Text.Contains(report));
        }
    }
}
