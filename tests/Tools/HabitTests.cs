using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Fenggu.Tools.Tests;

/// <summary>Habits of the house that the compiler doesn't keep.</summary>
public class HabitTests
{
    /// <summary>What tells the names of a pair apart once their common ends are cut off: of `minX` and `maxX` that is "in ax".</summary>
    static readonly string[] Pairs = ["x y", "Width Height", "width height", "Min Max", "in ax", "least most", "1 2"];

    [Fact]
    public void A_line_assigns_one_thing_unless_two_are_swapped_or_make_a_pair()
    {
        var files = new[] { "src", "tests" }.SelectMany(folder =>
            Directory.GetFiles(Path.Combine(RealProgram.Checkout, folder), "*.cs", SearchOption.AllDirectories));
        var crowded = files.AsParallel().SelectMany(file => Crowded(File.ReadAllText(file)).Select(line => $"{file}:{line}")).ToList();
        Assert.True(crowded.Count == 0, string.Join('\n', crowded));
    }

    [Theory]
    [InlineData("(Title, Width) = (title, 500);", false)]
    [InlineData("(a.Title, b.Title) = (title, other);", false)]
    [InlineData("(a.Title, b.Title) = (b.Title, a.Title);", true)]
    [InlineData("(x, y) = (1, 2);", true)]
    [InlineData("(Width, Height) = (size, size);", true)]
    [InlineData("(row[0], row[1]) = (first, second);", true)]
    [InlineData("(low, rest) = Split(all);", true)]
    [InlineData("var (low, rest) = Split(all);", true)]
    [InlineData("var (x, y) = (1, 2);", false)]
    [InlineData("a.Title = b.Title = title;", false)]
    [InlineData("Show(shown = title);", false)]
    [InlineData("Show(left -= part);", false)]
    [InlineData("(jobs ??= []).Add(job);", true)]
    [InlineData("row?.Title = title;", true)]
    [InlineData("Clicked = () => shown = title;", true)]
    public void Swaps_and_pairs_are_told_from_the_rest(string line, bool isFine) => Assert.Equal(isFine, !Crowded(line).Any());

    [Fact]
    public void Every_link_of_a_page_about_the_house_leads_somewhere()
    {
        var pages = new[] { "content", "src", "tests" }
            .SelectMany(folder => Directory.GetFiles(Path.Combine(RealProgram.Checkout, folder), "*.md", SearchOption.AllDirectories))
            .Append(Path.Combine(RealProgram.Checkout, "README.md"));
        Assert.Empty(
            from page in pages
            from Match link in Regex.Matches(File.ReadAllText(page), @"\]\((?!https?:)([^)#]+)")
            let target = Path.Combine(Path.GetDirectoryName(page)!, link.Groups[1].Value)
            where !Path.Exists(target)
            select $"{page}: {link.Groups[1]}");
    }

    static IEnumerable<int> Crowded(string code) =>
        from assignment in CSharpSyntaxTree.ParseText(code).GetRoot().DescendantNodes().OfType<AssignmentExpressionSyntax>()
        where !assignment.IsKind(SyntaxKind.CoalesceAssignmentExpression) && (!StandsAlone(assignment) || AssignsSeveral(assignment))
        select assignment.GetLocation().GetLineSpan().StartLinePosition.Line + 1;

    /// <summary>Not in the middle of something else, where it would be overlooked.</summary>
    static bool StandsAlone(AssignmentExpressionSyntax assignment) => assignment.Parent is ExpressionStatementSyntax or LambdaExpressionSyntax
        or ArrowExpressionClauseSyntax or InitializerExpressionSyntax or ForStatementSyntax or ConditionalAccessExpressionSyntax;

    static bool AssignsSeveral(AssignmentExpressionSyntax assignment) => assignment.Right is TupleExpressionSyntax
        && (assignment.Left is DeclarationExpressionSyntax
            || assignment.Left is TupleExpressionSyntax && !BelongTogether(Parts(assignment.Left), Parts(assignment.Right)));

    static List<ExpressionSyntax> Parts(ExpressionSyntax tuple) => [.. ((TupleExpressionSyntax)tuple).Arguments.Select(part => part.Expression)];

    static bool BelongTogether(List<ExpressionSyntax> targets, List<ExpressionSyntax> values) => IsPair(targets) || IsSwap(targets, values);

    static bool IsSwap(List<ExpressionSyntax> targets, List<ExpressionSyntax> values) =>
        $"{values[0]}".Contains($"{targets[1]}") && $"{values[1]}".Contains($"{targets[0]}");

    static bool IsPair(List<ExpressionSyntax> targets)
    {
        if (targets.Count != 2) return false;
        if (targets is [ElementAccessExpressionSyntax one, ElementAccessExpressionSyntax two]) return one.Expression.ToString() == two.Expression.ToString();
        var first = $"{targets[0]}";
        var second = $"{targets[1]}";
        var head = first.Zip(second).TakeWhile(letters => letters.First == letters.Second).Count();
        var tail = first[head..].Reverse().Zip(second[head..].Reverse()).TakeWhile(letters => letters.First == letters.Second).Count();
        return Pairs.Contains($"{first[head..^tail]} {second[head..^tail]}");
    }
}
