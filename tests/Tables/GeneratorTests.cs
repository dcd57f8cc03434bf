using Fenggu.Tables.Generator;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Fenggu.Tables.Tests;

public class GeneratorTests
{
    const string Shared = "[Fenggu.Tables.Columns] interface IWeighed { int f_weight { get; set; } }";
    const string Row = "[Fenggu.Tables.Table] partial class M_S_Thing : IWeighed { public partial int f_size { get; set; } }";

    /// <summary>In an editor the generators run at every letter that is typed.</summary>
    [Theory]
    [InlineData(Shared + " class Elsewhere;", Row, true)]
    [InlineData(Shared, Row + " // a remark", true)]
    [InlineData(Shared, "[Fenggu.Tables.Table] partial class M_S_Thing : IWeighed { public partial float f_size { get; set; } }", false)]
    [InlineData("[Fenggu.Tables.Columns] interface IWeighed { float f_weight { get; set; } }", Row, false)]
    public void Row_classes_are_written_anew_only_when_a_column_changes(string shared, string row, bool staysAsItWas)
    {
        var driver = CSharpGeneratorDriver.Create([new RowClassGenerator().AsSourceGenerator()],
            driverOptions: new(IncrementalGeneratorOutputKind.None, trackIncrementalGeneratorSteps: true));
        var written = driver.RunGenerators(Code(Shared, Row), TestContext.Current.CancellationToken);
        Assert.NotEmpty(written.GetRunResult().GeneratedTrees);

        var after = written.RunGenerators(Code(shared, row), TestContext.Current.CancellationToken).GetRunResult().Results[0];

        Assert.Equal(staysAsItWas, after.TrackedOutputSteps.Values.SelectMany(steps => steps).SelectMany(step => step.Outputs)
            .All(output => output.Reason == IncrementalStepRunReason.Cached));
    }

    [Theory, InlineData("Names(typeof(string))"), InlineData("Vital")]
    public void A_mark_that_nobody_would_read_on_a_shared_column_breaks_the_build(string mark)
    {
        var shared = $"[Fenggu.Tables.Columns] interface IWeighed {{ [Fenggu.Tables.{mark}] string f_owner {{ get; set; }} }}";
        var driver = CSharpGeneratorDriver.Create(new RowClassGenerator());
        var result = driver.RunGenerators(Code(shared, Row), TestContext.Current.CancellationToken).GetRunResult();
        var fault = Assert.Single(result.Diagnostics);
        Assert.Equal(DiagnosticSeverity.Error, fault.Severity);
        Assert.StartsWith("f_owner: ", fault.GetMessage());
    }

    static CSharpCompilation Code(params string[] files) => CSharpCompilation.Create("Trial",
        files.Select(file => CSharpSyntaxTree.ParseText(file)),
        AppDomain.CurrentDomain.GetAssemblies().Where(loaded => loaded.Location != "").Select(loaded => MetadataReference.CreateFromFile(loaded.Location)));
}
