using static Fenggu.Game.GameEventResultType;

namespace Fenggu.Tools;

/// <summary>Makes the result rows of one event: 「结果 KIND ARGUMENTS [若 CONDITION [且 CONDITION]]」.</summary>
sealed class ResultWriter(ContentBuild build, string eventName)
{
    public enum Argument { Person, Ruler, City, Title, Number }

    readonly List<(string Text, M_S_GameEventResult Row)> written = [];

    public static Argument[] ArgumentsOf(GameEventResultType kind) => kind switch
    {
        武将死亡 => [Argument.Person],
        势力灭亡 => [Argument.Ruler],
        城市势力 => [Argument.City, Argument.Ruler],
        武将势力 => [Argument.Person, Argument.Ruler],
        城市兵力减少 or 城市士气减少 => [Argument.City, Argument.Number],
        国号 => [Argument.Ruler, Argument.Title],
        势力关系 => [Argument.Ruler, Argument.Ruler, Argument.Number],
        势力投降 => [Argument.Ruler, Argument.Ruler],
        替换君主 => [Argument.Person, Argument.Person],
        武将城市 or 建立势力 => [Argument.Person, Argument.City],
        城市废墟 => [Argument.City],
        变更据点 => [Argument.Ruler, Argument.City],
        _ => [Argument.Number],
    };

    public bool Take(ScriptLine line)
    {
        switch (line.Word)
        {
            case "结果": Add(line, SpecialFinishType.普通); break;
            case "胜果": Add(line, SpecialFinishType.特殊达成); break;
            case "败果": Add(line, SpecialFinishType.非特殊达成); break;
            case "胜免": Spare(line); break;
            default: return false;
        }
        return true;
    }

    void Add(ScriptLine line, SpecialFinishType ending)
    {
        var clauses = line.Rest.Split([" 若 ", " 且 "], StringSplitOptions.TrimEntries);
        var words = clauses[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!Enum.TryParse<GameEventResultType>(words.FirstOrDefault(), out var kind))
            build.Unknown(line.Place, "result", words.FirstOrDefault() ?? "", Enum.GetNames<GameEventResultType>());
        else if (words.Length != ArgumentsOf(kind).Length + 1)
            build.Error(line.Place, $"write 「{kind} {string.Join(' ', ArgumentsOf(kind))}」");
        else
        {
            var result = build.From(line.Place, M_S_GameEventResult.NewEntity());
            written.Add((string.Join(' ', words), result));
            result.f_name = $"{eventName}_结果{written.Count}";
            result.f_eventname = eventName;
            result.f_result_type = kind;
            result.f_finish_type = ending;
            SetArguments(result, [.. ArgumentsOf(kind).Zip(words[1..])]);
            if (clauses.Length > 1) result.f_panduan_tiaojian = result.f_name;
            var group = new ConditionWriter(build, result.f_name);
            foreach (var clause in clauses[1..])
                group.Add(line.Place, clause.Split(' ', StringSplitOptions.RemoveEmptyEntries), voids: false);
        }
    }

    void SetArguments(M_S_GameEventResult result, List<(Argument Kind, string Word)> arguments)
    {
        var rulers = new Houses(build, result, [.. arguments.Where(given => given.Kind == Argument.Ruler).Select(given => given.Word)]);
        var names = new Queue<string>(rulers.Names);
        result.f_is_jiazu = rulers.AreFamilies;
        foreach (var (at, (kind, word)) in arguments.Index())
        {
            var text = kind == Argument.Ruler ? names.Dequeue() : word;
            if (kind != Argument.Number && at == 0) result.f_param_str1 = text;
            else if (kind != Argument.Number) result.f_param_str2 = text;
            else if (int.TryParse(word, out var number) && number >= 0) result.f_param_int1 = number;
            else build.Error(result, $"needs a number, not 「{word}」");
        }
    }

    /// <summary>A result of the episode that doesn't come about when the player wins this variant's fight.</summary>
    void Spare(ScriptLine line)
    {
        var spared = written.FindAll(result => result.Text == string.Join(' ', line.Words[1..]));
        if (spared.Count == 0) build.Unknown(line.Place, "result", line.Rest, written.Select(result => result.Text));
        foreach (var (_, row) in spared) row.f_finish_type = SpecialFinishType.非特殊达成;
    }
}
