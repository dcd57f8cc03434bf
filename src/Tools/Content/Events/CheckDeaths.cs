using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>Whoever is told dead has died: by the event's own results, by those of an earlier episode, or before the story began.</summary>
sealed class CheckDeaths : IContentCheck
{
    const string Died = "死了|已死|死在|死于|战死|病死|病故|遇害|自刎|被斩|被诛|挟死|的首级在此|的首级已|的死讯";

    public void Check(ContentBuild build)
    {
        var names = string.Join('|', M_G_WuJiang.FindEntities(person => person.f_type == NPCType.武将).Select(person => person.f_name)
            .OrderByDescending(name => name.Length).Select(Regex.Escape));
        // Behind another name or a 的 it is somebody else who died.
        var between = $"((?!{names}|的)[^，。！？；：…、]){{0,8}}?";
        var toldDead = new Regex($"(?<name>{names})(、(?<name>{names}))*{between}({Died})|[斩杀诛挑砍]了(?<name>{names})");
        HashSet<string> gone = [];
        foreach (var episode in Chronicle.Episodes)
        {
            foreach (var row in episode) CheckLines(build, row, toldDead, gone);
            gone.UnionWith(episode.SelectMany(Victims));
        }
    }

    static void CheckLines(ContentBuild build, M_S_GameEvent row, Regex toldDead, HashSet<string> gone)
    {
        var victims = Victims(row).ToHashSet();
        var beginning = M_JB_JuBen.FindEntities(row.BelongsTo).Min(scenario => scenario.f_nianfen);
        foreach (var line in M_S_GameEventDetail.By_eventname(row.f_name))
        {
            var names = toldDead.Matches(Marks.Strip(line.f_dialogue)).SelectMany(match => match.Groups["name"].Captures);
            foreach (var name in names.Select(name => name.Value).Except(victims).Except(gone)
                .Where(name => M_G_WuJiang.Require(name).f_siwang >= beginning))
                build.Error(line, $"tells that {name} is dead, who lives on: add 「结果 武将死亡 {name}」");
        }
    }

    static IEnumerable<string> Victims(M_S_GameEvent row) => M_S_GameEventResult.By_eventname(row.f_name)
        .Where(result => result.f_result_type is GameEventResultType.武将死亡 or GameEventResultType.替换君主)
        .Select(result => result.f_param_str1);
}
