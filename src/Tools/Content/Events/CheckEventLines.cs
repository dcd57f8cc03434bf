using Fenggu.Graphics;

namespace Fenggu.Tools;

/// <summary>Walks every way through every event, and holds its lines against what its class expects and offers.</summary>
sealed class CheckEventLines : IContentCheck
{
    const int LongestLine = 110, LongestAnswer = 24;

    public void Check(ContentBuild build)
    {
        foreach (var row in M_S_GameEvent.All)
        {
            var runner = EventStep.Classes[row.f_name];
            var lines = M_S_GameEventDetail.By_eventname(row.f_name).FindAll(line => line.f_dialogue != "");
            foreach (var line in lines) CheckText(build, line, runner.Terms);
            CheckAnswers(build, row, runner, lines);
            CheckWays(build, row, runner, lines);
            if (EventStaging.At(row, 1) == null) build.Error(row, "needs a 景 before its first line");
        }
        foreach (var scene in build.Sheet(EventStep.Scenes).Where(scene => PictureCatalogue.Shipped.Describe(scene["picture"]) == null))
            build.Error(scene, $"nobody paints 「{scene["picture"]}」");
    }

    static void CheckText(ContentBuild build, M_S_GameEventDetail line, EventTerms terms)
    {
        var text = line.f_dialogue;
        string[] roles = ["", EventIICommon.PlayerRole, EventIICommon.LordRole, .. TalkAttribute.Names(terms.Roles)];
        string[] variables = [.. SceneWriter.CommonVariables, .. TalkAttribute.Names(terms.Variables)];
        if (!roles.Contains(line.f_wujiang)) build.Find<M_G_WuJiang>(build.PlaceOf(line), "speaker", line.f_wujiang);
        foreach (var name in LineMarks.Variables(text).Except(variables))
            build.Unknown(build.PlaceOf(line), "variable", name, variables);
        foreach (var mark in ((string[])["em1", "em2"]).Where(mark => text.Split($"[{mark}]").Length != text.Split($"[/{mark}]").Length))
            build.Error(line, $"[{mark}]不正确：a bracket has no partner");
        if (text.AsSpan().ContainsAny('{', '}')) build.Error(line, "has a brace without a partner");
        var most = line.f_is_menu ? LongestAnswer : LongestLine;
        if (LineMarks.PlainLength(text) > most) build.Error(line, $"is longer than the {most} characters that fit");
    }

    static void CheckAnswers(ContentBuild build, M_S_GameEvent row, EventIICommon runner, List<M_S_GameEventDetail> lines)
    {
        var keywords = TalkAttribute.Names(runner.Terms.Keywords);
        var answers = lines.FindAll(line => line.f_is_menu);
        var menus = lines.FindAll(line => line.f_menus.Count > 0);
        foreach (var keyword in keywords.Except(answers.Select(answer => answer.f_menu_msg)))
            build.Error(row, $"offers no answer [{keyword}]");
        foreach (var answer in answers
            .Where(answer => !keywords.Contains(answer.f_menu_msg) && (answer.f_menu_msg != "" || runner.Terms.KeywordsOnly)))
            build.Unknown(build.PlaceOf(answer), "keyword", answer.f_menu_msg, keywords);
        foreach (var menu in menus.Where(menu => menu.f_menus.Count > EventIICommon.MostAnswers))
            build.Error(menu, $"has more than {EventIICommon.MostAnswers} answers");
        if (runner is FightEvent && (menus is not [{ f_menus.Count: > 1 }] || answers[^1].f_menu_msg != ""))
            build.Error(row, "has a fight, so it needs exactly one question, whose last answer refuses");
    }

    static void CheckWays(ContentBuild build, M_S_GameEvent row, EventIICommon runner, List<M_S_GameEventDetail> lines)
    {
        var byIndex = lines.ToDictionary(line => line.f_index);
        foreach (var missing in runner.Terms.Rows.Append(1).Except(byIndex.Keys)) build.Error(row, $"lacks {PlaceName(runner, missing)}");

        IEnumerable<int> Next(int index) => !byIndex.TryGetValue(index, out var line) ? []
            : line.f_menus.Count > 0 ? line.f_menus
            : !line.f_is_menu ? [line.Following]
            : runner is FightEvent fight ? [fight.WinRow, fight.LossRow]
            : line.f_menu_msg == "" ? [line.Following]
            : [line.Following, .. runner.Terms.Rows];
        HashSet<int> Reach(int start)
        {
            HashSet<int> reached = [];
            for (var open = new Stack<int>([start]); open.TryPop(out var at);)
                foreach (var next in Next(at).Where(reached.Add))
                    open.Push(next);
            return reached;
        }

        var shown = Reach(1).Append(1).ToHashSet();
        foreach (var line in lines.Where(line => !shown.Contains(line.f_index))) build.Error(line, "no way leads to this line");
        if (lines.Find(line => Reach(line.f_index).Contains(line.f_index)) is { } circle)
            build.Error(circle, "leads back to itself: no end is sure");
        if (runner is FightEvent { WinRow: var win, LossRow: var loss } && win != loss
            && (Reach(win).Contains(loss) || Reach(loss).Contains(win)))
            build.Error(row, "runs on from one outcome of its fight into the other: end it with 完 or 转");
    }

    static string PlaceName(EventIICommon runner, int row) => runner switch
    {
        _ when row == 1 => "its lines",
        FightEvent fight => fight.WinRow == fight.LossRow ? "「@战后」" : row == fight.WinRow ? "「@胜」" : "「@败」",
        _ => $"「@{row}」",
    };
}
