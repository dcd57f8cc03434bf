using System.Globalization;
using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>What stands after a bar in a quiz script: an action by its name and parameters, a face, fame or prestige.</summary>
static class QuizClause
{
    /// <summary>The parameters of each action, as a pattern: w a word, n a whole number, f a fraction.</summary>
    static readonly Dictionary<QADealType, string> Signatures = new()
    {
        [QADealType.随机宝物] = "ww", [QADealType.随机兵种] = "n", [QADealType.出战角色] = "w",
        [QADealType.单挑武将] = "nn?", [QADealType.舌战武将] = "nn?", [QADealType.战斗武将] = "n",
        [QADealType.单挑] = "wwn?", [QADealType.舌战] = "wwn?", [QADealType.战斗] = "www?nnnn?",
        [QADealType.性格判定] = "w", [QADealType.能力判定] = "wwnnn?", [QADealType.显示结果] = "nn",
        [QADealType.任务时间] = "n", [QADealType.主角体力] = "n", [QADealType.命数] = "n", [QADealType.资金] = "n",
        [QADealType.资金比例] = "f", [QADealType.增加部曲] = "n", [QADealType.减少部曲] = "f", [QADealType.资源] = "wn",
        [QADealType.部曲士气] = "n", [QADealType.体魄] = "n",
    };

    static readonly string[] EffectSlots = ["other1", "other2", "other3"];

    public static string[] Words(string clause) => clause.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static void Apply(ContentBuild build, M_G_MissionIIQA row, string clause)
    {
        var place = build.PlaceOf(row);
        var isPage = row.f_type == QAType.问题;
        switch (Words(clause))
        {
            case [['@', .. var face]] when isPage: row.f_maindeal_param_str = [face]; break;
            case ["名声", var fame] when isPage && row.f_event_index > 0 && IsWhole(fame): row.f_mingsheng = int.Parse(fame); break;
            case ["威望", var awe] when isPage && row.f_event_index > 0 && IsWhole(awe): row.f_weiwang = int.Parse(awe); break;
            case [['@', ..] or "名声" or "威望" or "标记", ..] or []: build.Error(place, $"「{clause}」 is ill-formed or can't stand here"); break;
            case [var name, .. var parameters] when Enum.GetNames<QADealType>().Contains(name):
                if (Put(row, Enum.Parse<QADealType>(name), parameters) is { } fault) build.Error(place, $"「{clause}」 {fault}");
                break;
            case [var name, ..]: build.Unknown(place, "action", name, Enum.GetNames<QADealType>()); break;
        }
    }

    static bool IsWhole(string word) => int.TryParse(word, out _);

    static char KindOf(string word) => IsWhole(word) ? 'n' : float.TryParse(word, CultureInfo.InvariantCulture, out _) ? 'f' : 'w';

    /// <returns>What is wrong, if anything.</returns>
    static string? Put(M_G_MissionIIQA row, QADealType type, string[] parameters)
    {
        var signature = Signatures.GetValueOrDefault(type, "");
        if (!Regex.IsMatch(string.Concat(parameters.Select(KindOf)), $"^{signature}$"))
            return $"needs the parameters 「{signature}」 (w word, n whole number, f fraction, ? may be left out)";
        var isMain = type is >= QADealType.单挑 and < QADealType.任务时间;
        if (isMain && row.f_type == QAType.问题 && type != QADealType.显示结果) return "belongs to an answer";
        string[] slots = isMain ? ["main"] : type < QADealType.单挑 ? ["pre"] : EffectSlots;
        if (slots.FirstOrDefault(free => row.Get<QADealType>($"{free}_dealtype") == QADealType.无) is not { } slot)
            return "is one too many: a step has one preparation, one test and three effects";
        void Set(string column, object value) => row.SetCell(row.Owner.Column(column).Position, value);
        Set($"{slot}_dealtype", type);
        var lists = slot is "main" or "pre" ? $"{slot}deal_param" : $"{slot}_param";
        var given = parameters.ToLookup(KindOf);
        if (given['w'].Any()) Set($"{lists}_str", given['w'].ToList());
        if (given['n'].Any()) Set($"{lists}_int", given['n'].Select(int.Parse).ToList());
        if (given['f'].Any()) Set($"{lists}_float", given['f'].Select(word => float.Parse(word, CultureInfo.InvariantCulture)).ToList());
        return null;
    }
}
