using Microsoft.CodeAnalysis;

namespace Fenggu.Tables.Generator;

/// <summary>Writes the openers of the windows and pages that `screens.txt` lists, each leading to its class.</summary>
[Generator]
public sealed class OpenerGenerator : IIncrementalGenerator
{
    const string Namespace = "Fenggu.Game";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var source = context.AdditionalTextsProvider.Where(file => Path.GetFileName(file.Path) == "screens.txt")
            .Select((file, cancel) => Source(file.GetText(cancel)!.ToString()));
        context.RegisterSourceOutput(source, (output, text) => output.AddSource("Openers.g.cs", text));
    }

    static string Source(string list)
    {
        var lines = list.Split('\n').Select(line => line.Trim().Split(' ')).ToLookup(words => words[0]);
        return $$"""
            namespace {{Namespace}};

            partial class GameWindow
            {
                {{string.Join("\n    ", lines["window"].Select(WindowOpener))}}
            }

            partial class GamePage
            {
                {{string.Join("\n    ", lines["page"].Select(PageOpener))}}
            }
            """;
    }

    static string WindowOpener(string[] words)
    {
        var opener = words.Length > 2 ? words[2] : "Show" + words[1];
        return $"public static {words[1]} {opener}() => ShowWindow(new {words[1]}());";
    }

    static string PageOpener(string[] words)
    {
        var hasArgument = words.Length > 3;
        var head = $"public static void Show{words[1]}({(hasArgument ? $"{words[4]} {words[5]}" : "")})";
        var show = $"navigator.showPage(new {words[2]}())";
        if (!hasArgument) return $"{head} => Open(new(\"show{words[1]}\", null, navigator => {show}));";
        return $"{head} => Open(new(\"show{words[1]}\", {words[5]}, navigator => {show}.{words[3]}({words[5]})));";
    }
}
