using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>Reads one quiz script, a tree of pages and answers by indentation, into rows. `missions/README.md` tells the format.</summary>
sealed partial class QuizCompiler(ContentBuild build, string mission)
{
    const string GoOn = "继续", Conclude = "了结此事";

    readonly List<M_G_MissionIIQA> chain = [];
    readonly Stack<(int Indent, M_G_MissionIIQA Row)> open = [];
    readonly Dictionary<string, M_G_MissionIIQA> labels = [];
    readonly List<(M_G_MissionIIQA Answer, int Slot, string Label, Place Place)> jumps = [];
    readonly HashSet<string> names = [];
    string[] heading = [];
    Place place, headingPlace;

    public void Compile(string script)
    {
        foreach (var (index, line) in script.Split('\n').Index())
        {
            place = new Place(QuizStep.FileOf(mission), index + 1);
            if (line.Trim() is [not '#', ..] words) Read(words, line.Length - line.TrimStart().Length);
        }
        CloseChain();
    }

    [GeneratedRegex(@"^\+(\d{1,3}) +(.+)$")]
    private static partial Regex PageLine();

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Variable();

    static int Best(M_G_MissionIIQA step, int depth) =>
        (step.f_type == QAType.问题 ? step.f_progress : 0) + (depth < 0 ? 0 : step.Next().Select(next => Best(next, depth - 1)).DefaultIfEmpty().Max());

    void Read(string line, int indent)
    {
        var parts = line.Split('|', StringSplitOptions.TrimEntries);
        while (open.TryPeek(out var top) && top.Indent >= indent) open.Pop();
        var parent = open.TryPeek(out var above) ? above.Row : null;
        if (line.StartsWith("= ")) OpenChain(parts);
        else if (heading is []) build.Error(place, "stands before the first chain, which begins with 「= name」");
        else if (line.StartsWith("->") && parent?.f_type == QAType.选项)
        {
            jumps.Add((parent, parent.f_main_deal_next.Count, line[2..].Trim(), place));
            parent.f_main_deal_next = [.. parent.f_main_deal_next, -1];
        }
        else if (line.StartsWith("- ") && parent?.f_type == QAType.问题) open.Push((indent, Step(parent, QAType.选项, parts[0][2..], parts[1..])));
        else if (PageLine().Match(parts[0]) is { Success: true } page && (parent?.f_type == QAType.选项 || chain is []))
        {
            var question = Step(parent, QAType.问题, page.Groups[2].Value, parts[1..]);
            question.f_progress = int.Parse(page.Groups[1].Value);
            open.Push((indent, question));
        }
        else build.Error(place, "is neither an answer 「- text」 under a page, nor a page 「+N text」 or 「-> label」 under an answer");
    }

    void OpenChain(string[] parts)
    {
        CloseChain();
        heading = [parts[0][2..].Trim(), .. parts[1..]];
        headingPlace = place;
        if (names.Add(heading[0])) return;
        build.Error(place, $"there is a chain 「{heading[0]}」 already");
        heading[0] += place.Line;
    }

    M_G_MissionIIQA Step(M_G_MissionIIQA? parent, QAType type, string text, string[] clauses)
    {
        var row = build.From(place, M_G_MissionIIQA.NewEntity());
        row.f_name = $"{mission}_{heading[0]}_{chain.Count}";
        row.f_mission = mission;
        row.f_eventname = heading[0];
        row.f_event_index = chain.Count;
        row.f_type = type;
        row.f_dialogue = Variable().Replace(text.Trim(), "[var=$1]").Replace(@"\n", "\n");
        parent?.f_main_deal_next = [.. parent.f_main_deal_next, chain.Count];
        chain.Add(row);
        foreach (var clause in clauses)
            if (QuizClause.Words(clause) is ["标记", var label] && type == QAType.问题)
            {
                if (!labels.TryAdd(label, row)) build.Error(place, $"there is a label 「{label}」 already");
            }
            else QuizClause.Apply(build, row, clause);
        return row;
    }

    void CloseChain()
    {
        if (chain is [var first, ..]) ReadHeading(first);
        else if (heading is not []) build.Error(headingPlace, "the chain has no page");
        foreach (var (answer, slot, label, where) in jumps)
            if (labels.TryGetValue(label, out var target))
                answer.f_main_deal_next = [.. answer.f_main_deal_next.Select((next, at) => at == slot ? target.f_event_index : next)];
            else build.Unknown(where, "label", label, labels.Keys);
        foreach (var page in chain.FindAll(row => row is { f_type: QAType.问题, f_main_deal_next: [] })) AddClosingAnswer(page);
        foreach (var answer in chain.Where(row => row.f_type == QAType.选项))
        {
            if (answer.f_main_dealtype == QADealType.无) answer.f_main_dealtype = answer.f_main_deal_next is [] ? QADealType.结束 : QADealType.跳转;
            answer.f_progress = Best(answer, CheckQuizChains.MostSteps);
        }
        chain.Clear();
        open.Clear();
        labels.Clear();
        jumps.Clear();
    }

    void ReadHeading(M_G_MissionIIQA first)
    {
        foreach (var clause in heading[1..])
            if (QuizClause.Words(clause) is [var kind and ("需要" or "结局"), var number] && int.TryParse(number, out var needed))
            {
                first.f_require_progress = needed;
                if (kind == "结局") first.f_event_type = QAEventType.结束;
            }
            else build.Error(headingPlace, $"「{clause}」 is neither 「需要 N」 nor 「结局 N」");
    }

    void AddClosingAnswer(M_G_MissionIIQA page)
    {
        place = build.PlaceOf(page);
        var answer = Step(page, QAType.选项, chain[0].IsEnding() ? Conclude : GoOn, []);
        if (page.f_main_dealtype != QADealType.显示结果) return;
        answer.f_main_dealtype = page.f_main_dealtype;
        answer.f_maindeal_param_int = page.f_maindeal_param_int;
        page.f_main_dealtype = QADealType.无;
        page.f_maindeal_param_int = [];
    }
}
