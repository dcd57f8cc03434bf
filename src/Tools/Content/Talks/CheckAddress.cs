using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>Nobody calls a woman 兄弟 or an old man 后生 who can hear it, in any branch that the conditions leave open to them.</summary>
sealed class CheckAddress : IContentCheck
{
    readonly record struct Line(Place Place, bool IsPlayers, string Text);

    public void Check(ContentBuild build)
    {
        var written = Rows(build).ToList();
        foreach (var listener in Listener.All)
        {
            var called = Called(listener);
            var boasted = new Regex(listener.Boasts);
            foreach (var line in written.Concat(Talks(build, listener)))
            {
                var slips = (line.IsPlayers ? boasted : called).Matches(line.Text);
                if (slips.FirstOrDefault(match => !IsSaidToAnother(line.Text[..match.Index])) is { } slip)
                    build.Error(line.Place, $"「{slip}」 doesn't fit a player who is {listener.Who}: say it otherwise, or under a condition");
            }
        }
    }

    /// <summary>A title stands by itself like a name, or says what 「你」 are.</summary>
    static Regex Called(Listener listener) => new(
        $@"(?<=^|[\s，。！？…—「""])(这位|好)?({listener.Titles})(?=[，。！？…—]|饶命|留步|$)"
        + $@"|(你|\[称\])，?[是算]一?条?({listener.Titles})|你这个?({listener.Titles})|叫你?({listener.Titles})|{listener.Phrases}");

    static IEnumerable<Line> Talks(ContentBuild build, Listener listener)
    {
        foreach (var path in Directory.GetFiles(Path.Combine(build.Root, TalkScript.Folder), "*.yarn").Order(StringComparer.Ordinal))
        {
            var file = $"{TalkScript.Folder}/{Path.GetFileName(path)}";
            var text = build.Text(file);
            var lines = text.Split('\n');
            foreach (var (line, isPlayers) in TalkWalker.LeftFor(TalkParser.Parse(file, text), listener.Known).SelectMany(Words))
                yield return new(new(file, line), isPlayers, Marks.Strip(lines[line - 1]));
        }
    }

    static IEnumerable<(int Line, bool IsPlayers)> Words(TalkStep step) => step switch
    {
        TalkStep.Say say => [(say.Line, say.Role == "zhujue")],
        TalkStep.Set set => [(set.Line, false)],
        TalkStep.Menu menu => menu.Options.Select(option => (option.Line, true)),
        _ => [],
    };

    static IEnumerable<Line> Rows(ContentBuild build)
    {
        Line Read(Row row, string text, bool isPlayers = false) => new(build.PlaceOf(row), isPlayers, Marks.Strip(text));
        return
        [
            .. M_S_GameEventDetail.All.Select(row => Read(row, row.f_dialogue, row.f_is_menu || row.f_wujiang == EventIICommon.PlayerRole)),
            .. M_G_MissionIIQA.All.Select(row => Read(row, row.f_dialogue)),
            .. M_G_XianCe.All.Select(row => Read(row, row.f_talk)),
            .. M_S_TutorDetail.All.Select(row => Read(row, row.f_dialogue, row.f_character == TutorCommon.PlayerRole)),
            .. M_G_WenHou.All.SelectMany(row => ((string[])[row.f_chujian, row.f_zhijiao, row.f_xiangshi, row.f_wanju, row.f_yingyun])
                .Select(text => Read(row, text))),
        ];
    }

    static bool IsSaidToAnother(string before) => before.EndsWith('，') && M_G_WuJiang.All.Any(person =>
        person.f_type == NPCType.武将 && (before.EndsWith($"{person.f_name}，") || before.EndsWith($"{person.f_xing}{person.f_zi}，")));
}
