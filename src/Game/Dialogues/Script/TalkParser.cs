using System.Text.RegularExpressions;

namespace Fenggu.Game;

/// <summary>Turns the text of a `.yarn` file into steps. It reads on after a mistake, so that one run reports them all.</summary>
public sealed partial class TalkParser
{
    const StringSplitOptions Words = StringSplitOptions.RemoveEmptyEntries;

    readonly record struct SourceLine(int Number, int Indent, string Text);

    readonly Queue<SourceLine> lines;
    readonly List<TalkStep> steps = [];
    readonly List<TalkProblem> problems = [];
    readonly Dictionary<string, TalkLabel> nodes = [];
    readonly List<(int Line, string Node)> jumps = [];

    TalkParser(string source) => lines = new(source.ReplaceLineEndings("\n").Replace("\t", "    ").Split('\n')
        .Select((text, index) => new SourceLine(index + 1, text.Length - text.TrimStart().Length, text.Trim()))
        .Where(line => line.Text.Length > 0 && !line.Text.StartsWith("//")));

    public static TalkScript Parse(string file, string source)
    {
        var parser = new TalkParser(source);
        while (parser.lines.Count > 0) parser.ReadNode();
        if (parser.steps.Count == 0) parser.problems.Add(new(1, "the file has no node"));
        parser.CheckJumps();
        return new TalkScript(file, parser.steps, parser.problems);
    }

    void ReadNode()
    {
        var first = lines.Peek().Number;
        ReadHeader(first);
        ReadBlock(0);
        while (lines.TryPeek(out var stray) && stray.Text != "===")
        {
            problems.Add(new(lines.Dequeue().Number, $"{stray.Text} has no <<if>>"));
            ReadBlock(0);
        }
        if (!lines.TryDequeue(out var end)) problems.Add(new(first, "the node doesn't end with ==="));
        steps.Add(new TalkStep.Stop(Math.Max(first, end.Number)));
    }

    void ReadHeader(int first)
    {
        string? title = null;
        while (lines.TryDequeue(out var line) && line.Text != "---")
            if (line.Text.StartsWith("title:")) title = line.Text["title:".Length..].Trim();
        if (title == null) problems.Add(new(first, "a node begins with 「title: NAME」 and 「---」"));
        else if (Node(title).Index >= 0) problems.Add(new(first, $"there are two nodes 「{title}」"));
        else Place(Node(title));
    }

    void ReadBlock(int indent)
    {
        while (lines.TryPeek(out var line) && line.Indent >= indent && !EndsBlock().IsMatch(line.Text))
        {
            if (line.Text.StartsWith("->")) ReadMenu(line);
            else if (line.Text.StartsWith("<<if ")) ReadBranches(indent);
            else Try(lines.Dequeue(), () => steps.Add(line.Text.StartsWith("<<") ? Command(line) : Speech(line)));
        }
    }

    void ReadMenu(SourceLine first)
    {
        var menu = new TalkStep.Menu(first.Number, [], new TalkLabel());
        steps.Add(menu);
        while (lines.TryPeek(out var line) && line.Indent == first.Indent && line.Text.StartsWith("->"))
        {
            Try(lines.Dequeue(), () => menu.Options.Add(Option(line)));
            ReadBlock(first.Indent + 1);
            steps.Add(new TalkStep.Jump(line.Number, menu.After));
        }
        Place(menu.After);
    }

    TalkOption Option(SourceLine line)
    {
        var parts = OptionParts().Match(line.Text).Groups;
        var condition = parts["if"].Success ? TalkExpressionParser.Parse(parts["if"].Value) : null;
        return new(line.Number, new TalkText(parts["text"].Value), condition, parts["back"].Success, new TalkLabel { Index = steps.Count });
    }

    void ReadBranches(int indent)
    {
        var first = lines.Peek();
        var end = new TalkLabel();
        do ReadBranch(lines.Dequeue(), indent, end);
        while (lines.TryPeek(out var next) && next.Text.StartsWith("<<else"));
        if (lines.TryPeek(out var last) && last.Text == "<<endif>>") lines.Dequeue();
        else problems.Add(new(first.Number, "<<if>> has no <<endif>>"));
        Place(end);
    }

    void ReadBranch(SourceLine head, int indent, TalkLabel end)
    {
        var otherwise = new TalkLabel();
        if (head.Text != "<<else>>")
            Try(head, () => steps.Add(new TalkStep.JumpUnless(head.Number, TalkExpressionParser.Parse(Split(head).Tail), otherwise)));
        ReadBlock(indent);
        steps.Add(new TalkStep.Jump(head.Number, end));
        Place(otherwise);
    }

    TalkStep Command(SourceLine line)
    {
        var (name, rest) = Split(line);
        return (name, rest.Split(' ', Words)) switch
        {
            ("stop", []) => new TalkStep.Stop(line.Number),
            ("jump", [var node]) => JumpTo(line.Number, node),
            ("DM", [var key]) => new TalkStep.Call(line.Number, key),
            ("TX", []) => new TalkStep.Portrait(line.Number, "", ""),
            ("TX", [var role, var side and ("L" or "R")]) => new TalkStep.Portrait(line.Number, role, side),
            ("set", [['$', .. var variable], "to" or "=", _, ..]) =>
                new TalkStep.Set(line.Number, variable, TalkExpressionParser.Parse(rest.Split(' ', 3, Words)[2])),
            _ => throw new FormatException($"{line.Text} is none of if, set $x to …, jump NODE, stop, DM KEY, TX ROLE L|R"),
        };
    }

    static (string Name, string Tail) Split(SourceLine command) =>
        CommandParts().Match(command.Text) is { Success: true } match
            ? (match.Groups[1].Value, match.Groups[2].Value.Trim())
            : throw new FormatException("a command stands alone on its line, between << and >>");

    static TalkStep.Say Speech(SourceLine line) => RolePrefix().Match(line.Text) is { Success: true } role
        ? new(line.Number, role.Groups[1].Value, new TalkText(line.Text[role.Length..]))
        : new(line.Number, null, new TalkText(line.Text));

    TalkStep.Jump JumpTo(int line, string node)
    {
        jumps.Add((line, node));
        return new(line, Node(node));
    }

    void CheckJumps()
    {
        var known = nodes.Where(node => node.Value.Index >= 0).Select(node => node.Key).ToList();
        foreach (var (line, node) in jumps.Where(jump => !known.Contains(jump.Node))) problems.Add(new(line, "node", node, known));
    }

    TalkLabel Node(string title) => nodes.GetOrAdd(title, _ => new TalkLabel());

    void Place(TalkLabel label) => label.Index = steps.Count;

    void Try(SourceLine line, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException mistake)
        {
            problems.Add(new(line.Number, mistake.Message));
        }
    }

    [GeneratedRegex("^(===$|<<else|<<endif)")]
    private static partial Regex EndsBlock();

    [GeneratedRegex(@"^->\s*(?<text>.*?)\s*(<<if (?<if>.*)>>)?\s*(?<back>#back)?$")]
    private static partial Regex OptionParts();

    [GeneratedRegex(@"^<<(\w+)(.*)>>$")]
    private static partial Regex CommandParts();

    [GeneratedRegex(@"^([A-Za-z]\w*)[:：]\s*")]
    private static partial Regex RolePrefix();
}
