using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>
/// Makes the dialogue rows of one event. The first line is row 1 and the places that the class names get their numbers; all other
/// rows are numbered from 101 in steps of two, and every row names its next, so an author never counts lines.
/// </summary>
sealed partial class SceneWriter(ContentBuild build, M_S_GameEvent row, EventIICommon runner)
{
    const int FirstFreeRow = 101, Unset = 0;

    static readonly Dictionary<string, string> Roles = new()
    {
        ["旁白"] = "", ["我"] = EventIICommon.PlayerRole, ["主公"] = EventIICommon.LordRole, ["来客"] = "wujiangname",
    };

    static readonly Dictionary<string, string> Variables = new()
    {
        ["姓名"] = "zhujuexingming", ["姓"] = "zhujuexing", ["称呼"] = "zhujuechenghu", ["主公"] = "junzhuxingming", ["居城"] = "zhujuecity",
        ["资金"] = "zhujuezijin",
    };

    readonly HashSet<string> onTheRight = ["我"];
    readonly Dictionary<string, int> places = new() { ["完"] = EventIICommon.Ends };
    readonly List<(M_S_GameEventDetail Row, string Place)> jumps = [];
    readonly List<string> labels = [];
    readonly List<M_S_GameEventDetail> open = [];
    M_S_GameEventDetail? spoken;
    string? picture;
    int rows;

    public static IEnumerable<string> CommonVariables => Variables.Values;

    public bool TakeSetting(ScriptLine line)
    {
        if (line.Word == "对面") onTheRight.UnionWith(line.Words[1..]);
        else if (line.Word == "题") EventStaging.Add(row, EventStaging.CoupletRow, string.Join('　', line.Words[1..]));
        return line.Word is "对面" or "题";
    }

    public void Write(Place heading, List<ScriptLine> lines)
    {
        lines.ForEach(Take);
        if (labels.Count > 0) build.Error(heading, $"no line follows 「@{labels[0]}」");
        LeadTo("完");
        foreach (var (from, place) in jumps)
        {
            if (places.TryGetValue(place, out var target)) from.f_next = target;
            else build.Unknown(build.PlaceOf(from), "place", place, places.Keys);
        }
        if (runner.Terms == EventTerms.None) AddLandings();
    }

    void Take(ScriptLine line)
    {
        if (line.Word is ['@', .. var label]) labels.Add(label);
        else if (line.Words is ["完"]) LeadTo("完");
        else if (line.Words is ["转", var place]) LeadTo(place);
        else if (line.Words is ["景", var scene]) picture = PictureOf(line, scene);
        else if (Answer().Match(line.Text) is { Success: true } answer) Offer(line, answer.Groups);
        else if (Speech().Match(line.Text) is { Success: true } speech) Speak(line, speech.Groups[1].Value, speech.Groups[2].Value);
        else build.Error(line.Place, "is neither 「SPEAKER：TEXT」 nor an answer, a result, @, 景, 转 or 完; conditions belong in the head");
    }

    void Speak(ScriptLine line, string speaker, string text)
    {
        var fixedRow = labels.Select(FixedRow).FirstOrDefault(number => number != Unset);
        spoken = NewRow(line.Place, rows == 0 ? 1 : fixedRow != Unset ? fixedRow : NextFreeRow, text);
        spoken.f_wujiang = Roles.GetValueOrDefault(speaker, speaker);
        spoken.f_weizhi = spoken.f_wujiang == "" ? TouXiangWeiZhi.无 : onTheRight.Contains(speaker) ? TouXiangWeiZhi.右 : TouXiangWeiZhi.左;
        foreach (var label in labels.Where(label => !places.TryAdd(label, spoken.f_index)))
            build.Error(line.Place, $"「@{label}」 stands twice");
        foreach (var before in open) before.f_next = spoken.f_index;
        if (picture != null) EventStaging.Add(row, spoken.f_index, picture);
        picture = null;
        labels.Clear();
        open.Clear();
        open.Add(spoken);
    }

    /// <summary>An answer that names no place leads to the next line.</summary>
    void Offer(ScriptLine line, GroupCollection parts)
    {
        if (spoken == null)
        {
            build.Error(line.Place, "an answer needs a line before it");
            return;
        }
        var answer = NewRow(line.Place, NextFreeRow, parts["text"].Value);
        answer.f_is_menu = true;
        answer.f_menu_msg = parts["keyword"].Value;
        spoken.f_menus = [.. spoken.f_menus, answer.f_index];
        spoken.f_next = EventIICommon.Ends;
        open.Remove(spoken);
        if (parts["place"].Success) jumps.Add((answer, parts["place"].Value));
        else open.Add(answer);
    }

    void LeadTo(string place)
    {
        jumps.AddRange(open.Select(from => (from, place)));
        open.Clear();
        spoken = null;
    }

    /// <summary>An event without a rule for answers reaches their targets through the row before, which is never shown.</summary>
    void AddLandings()
    {
        var answers = M_S_GameEventDetail.By_eventname(row.f_name).FindAll(line => line is { f_is_menu: true, f_next: > 1 });
        foreach (var answer in answers.DistinctBy(answer => answer.f_next)) NewRow(build.PlaceOf(answer), answer.f_next - 1, "");
    }

    int NextFreeRow => FirstFreeRow + 2 * rows;

    int FixedRow(string label) => (label, runner) switch
    {
        ("胜", FightEvent fight) when fight.WinRow != fight.LossRow => fight.WinRow,
        ("败", FightEvent fight) when fight.WinRow != fight.LossRow => fight.LossRow,
        ("战后", FightEvent fight) when fight.WinRow == fight.LossRow && fight.WinRow > 0 => fight.WinRow,
        _ => int.TryParse(label, out var number) && runner.Terms.Rows.Contains(number) ? number : Unset,
    };

    M_S_GameEventDetail NewRow(Place place, int index, string text)
    {
        rows++;
        var line = build.From(place, M_S_GameEventDetail.NewEntity());
        line.f_name = $"{row.f_name}_{index}";
        line.f_eventname = row.f_name;
        line.f_index = index;
        line.f_dialogue = Variable().Replace(text, name =>
            $"[var={Variables.GetValueOrDefault(name.Groups[1].Value, name.Groups[1].Value)}]")
            .Replace("【", "[em1]").Replace("】", "[/em1]").Replace("〖", "[em2]").Replace("〗", "[/em2]").Replace("\\n", "\n");
        return line;
    }

    string? PictureOf(ScriptLine line, string scene)
    {
        var scenes = build.Sheet(EventStep.Scenes);
        if (scenes.FirstOrDefault(known => known["name"] == scene) is { } found) return found["picture"];
        build.Unknown(line.Place, "景", scene, scenes.Select(known => known["name"]));
        return null;
    }

    [GeneratedRegex(@"^- (?:\[(?<keyword>\w+)\] )?(?<text>.+?)(?: > (?<place>\S+))?$")]
    private static partial Regex Answer();

    [GeneratedRegex(@"^(\w+)：(.+)$")]
    private static partial Regex Speech();

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Variable();
}
