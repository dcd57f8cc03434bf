using static Fenggu.Game.GameEventTiaoJianType;

namespace Fenggu.Tools;

/// <summary>Makes the condition rows of one event, or of one result's group: 「KIND [SUBJECT] SIGN TARGET」.</summary>
sealed class ConditionWriter(ContentBuild build, string group)
{
    static readonly string[] Signs = ["==", "!=", ">", "<", ">=", "<="];

    int count;

    public bool Take(ScriptLine line)
    {
        if (line.Word is "必须" or "等到") Add(line.Place, line.Words[1..], voids: line.Word == "必须");
        else if (line.Word != "健在") return false;
        else
            foreach (var person in line.Words[1..]) Add(line.Place, ["武将状态", person, "==", "TRUE"], voids: true);
        return true;
    }

    public void Add(Place place, string[] words, bool voids)
    {
        if (!Enum.TryParse<GameEventTiaoJianType>(words.FirstOrDefault(), out var kind))
        {
            build.Unknown(place, "condition", words.FirstOrDefault() ?? "", Enum.GetNames<GameEventTiaoJianType>());
            return;
        }
        var hasSubject = kind is 城市势力 or 武将势力 or 前置事件 or 势力状态 or 武将状态 or 府邸设施等级;
        if (words.Length != (kind == 其他 ? 1 : hasSubject ? 4 : 3))
        {
            build.Error(place, $"write 「{kind}{(hasSubject ? " SUBJECT" : "")}{(kind == 其他 ? "" : " SIGN TARGET")}」");
            return;
        }
        var test = build.From(place, M_S_GameEventTiaoJian.NewEntity());
        count++;
        test.f_name = $"{group}_条件{count}";
        test.f_eventname = group;
        test.f_tiaojian_type = kind;
        test.f_is_shixiao = voids;
        if (kind != 其他) Compare(test, hasSubject ? words[1] : "", words[^2], words[^1]);
    }

    void Compare(M_S_GameEventTiaoJian test, string subject, string sign, string target)
    {
        var kind = test.f_tiaojian_type;
        var isNumber = kind is 时间 or 回合数 or 亲密武将 or 主角资金 or 府邸设施等级;
        var signs = isNumber || kind == 主角官阶 ? Signs : Signs[..2];
        if (!signs.Contains(sign)) build.Error(test, $"compares with 「{sign}」; {kind} knows {string.Join(' ', signs)}");
        test.f_fuhao = sign;
        test.f_param = subject;
        if (!isNumber) test.f_jieguo_str = target;
        else if (int.TryParse(target, out var number)) test.f_jieguo_int = number;
        else build.Error(test, $"needs a number, not 「{target}」");
        if (kind is 势力状态 or 主角势力 or 城市势力 or 武将势力) NameRulers(test);
    }

    void NameRulers(M_S_GameEventTiaoJian test)
    {
        var isSubject = test.f_tiaojian_type == 势力状态;
        var rulers = new Houses(build, test, (isSubject ? test.f_param : test.f_jieguo_str).Split('|'));
        test.f_is_jiazu = rulers.AreFamilies;
        test.f_is_batch = rulers.Names.Length > 1;
        if (test is { f_is_batch: true, f_tiaojian_type: 势力状态 or 武将势力 }) build.Error(test, "can name only one ruler");
        if (isSubject) test.f_param = rulers.Names[0];
        else test.f_jieguo_str = string.Join('|', rulers.Names);
    }
}

/// <summary>Factions as they are written: 「曹操」 is the one he rules, 「曹操家」 the one that any of his family rules, 「无主」 none.</summary>
sealed class Houses
{
    public Houses(ContentBuild build, Row row, string[] written)
    {
        var named = written.Where(word => word != "无主").ToList();
        AreFamilies = named.Exists(IsFamily);
        Names = [.. written.Select(word => word == "无主" ? "" : word.TrimEnd('家'))];
        if (AreFamilies && !named.TrueForAll(IsFamily)) build.Error(row, "must write all its rulers with 家, or none");
    }

    public string[] Names { get; }

    public bool AreFamilies { get; }

    static bool IsFamily(string word) => word.EndsWith('家');
}
