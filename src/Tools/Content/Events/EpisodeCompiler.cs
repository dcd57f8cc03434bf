namespace Fenggu.Tools;

/// <summary>
/// Makes the events of one episode. All variants get the conditions of its head and differ only in the side they are told for,
/// so that exactly one of them fits the player.
/// </summary>
sealed class EpisodeCompiler(ContentBuild build, List<ScriptLine> lines)
{
    const string Others = "其";

    readonly List<List<ScriptLine>> sections = ScriptLine.Sections(lines, line => line.Word == "==");

    ScriptLine Title => lines[0];

    List<ScriptLine> Head => sections[0][1..];

    List<List<ScriptLine>> Variants => sections[1..];

    public void Compile()
    {
        if (Title.Words is not (["篇" or "遇", _, _]) || Variants.Count == 0)
            build.Error(Title.Place, "an episode begins 「篇 NAME YEARS」 or 「遇 NAME REST」, and its lines follow a 「==」");
        else Variants.ForEach(CompileVariant);
    }

    void CompileVariant(List<ScriptLine> variant)
    {
        var heading = variant[0];
        var name = heading.Words is [_, var side, ..] ? $"{Title.Words[1]}_{side}" : Title.Words[1];
        if (!EventStep.Classes.TryGetValue(name, out var runner)) build.Unknown(heading.Place, "event class ", name, EventStep.Classes.Keys);
        else if (M_S_GameEvent.GetEntity(name) != null) build.Error(heading.Place, $"「{name}」 is written twice");
        else Fill(build.From(heading.Place, NewEvent(name, runner)), runner, variant);
    }

    M_S_GameEvent NewEvent(string name, EventIICommon runner)
    {
        var row = M_S_GameEvent.NewEntity();
        row.f_name = name;
        row.f_event_id = Title.Words[1];
        row.f_classname = runner.GetType().Name;
        row.f_gameeventtype = runner is Encounter ? GameEventType.随机事件 : GameEventType.历史事件;
        row.f_is_open = true;
        return row;
    }

    void Fill(M_S_GameEvent row, EventIICommon runner, List<ScriptLine> variant)
    {
        var conditions = new ConditionWriter(build, row.f_name);
        var results = new ResultWriter(build, row.f_name);
        var scene = new SceneWriter(build, row, runner);
        Schedule(row, conditions);
        foreach (var line in Head.Where(line => !conditions.Take(line) && !results.Take(line) && !scene.TakeSetting(line)))
            build.Unknown(line.Place, "in an episode's head, ", line.Word, ["必须", "等到", "健在", "结果", "题", "对面"]);
        if (variant[0].Words is [_, _, ..]) conditions.Add(variant[0].Place, SideTest(variant[0]), voids: false);
        scene.Write(variant[0].Place, [.. variant.Skip(1).Where(line => !results.Take(line) && !scene.TakeSetting(line))]);
    }

    void Schedule(M_S_GameEvent row, ConditionWriter conditions)
    {
        void Require(string test, bool voids = true) => conditions.Add(Title.Place, test.Split(' '), voids);
        switch (Title.Words[2].Split('-'))
        {
            case [var rest] when row.f_gameeventtype == GameEventType.随机事件 && int.TryParse(rest, out var years):
                row.f_max_cd = years;
                break;
            case ["开场"] when M_JB_JuBen.FindEntity(scenario => Chronicle.OpeningOf(scenario) == row.f_name) is { } scenario:
                Require("回合数 <= 1");
                Require($"时间 == {scenario.f_nianfen}");
                break;
            case [var from, var to] when int.TryParse(from, out var first) && int.TryParse(to, out var last) && first <= last:
                row.f_year = first;
                foreach (var scenario in M_JB_JuBen.All.Where(scenario => scenario.f_is_huanxiang || scenario.f_nianfen > first))
                    Require($"前置事件 {Chronicle.OpeningOf(scenario)} != 已达成");
                Require($"时间 >= {first}", voids: false);
                Require($"时间 <= {last}");
                break;
            default:
                build.Error(Title.Place,
                    $"「{Title.Words[2]}」 is neither FIRST-LAST, nor 开场 of a scenario, nor an encounter's years of rest");
                break;
        }
    }

    string[] SideTest(ScriptLine heading) => heading.Words[1] == Others
        ? ["主角势力", "!=", string.Join('|', Variants.SelectMany(variant => variant[0].Words.Skip(2)))]
        : ["主角势力", "==", string.Join('|', heading.Words.Skip(2))];
}
