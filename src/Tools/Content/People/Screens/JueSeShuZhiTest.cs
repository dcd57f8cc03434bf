using System.Globalization;

namespace Fenggu.Tools;

/// <summary>角色数值: the authoring screen for each person's ratings and sub-abilities. Every visit starts from a fresh draw.</summary>
sealed class JueSeShuZhiTest : AuthoringPage
{
    public JueSeShuZhiTest(SettledPersons settled) : base("武将能力", settled) => AddColumns(Groups);

    public IReadOnlyList<RatingInputs> Groups { get; } = [.. Enum.GetValues<MissionAttr>().Select(kind => new RatingInputs(kind))];

    /// <summary>A typed number; 0, and a line in the log, when it is none.</summary>
    public static int GetValue(string text) => Read(text) ?? 0;

    public static int RandomValue(int shuxing) => AbilityDraw.RandomValue(shuxing);

    /// <summary>The mean sub-ability as a percentage of its rating, and the band that the draws come from.</summary>
    public static void SetPercent(int shuxing, int total, Text percentText)
    {
        var percent = shuxing == 0 ? 0 : Mathf.RoundToInt(total / 6f / shuxing * 100);
        var quarter = shuxing * 2.5f / 10;
        percentText.Value = string.Create(CultureInfo.InvariantCulture, $"{percent}% [{quarter + 40}% - {quarter + 50}%]");
    }

    public void ReRandom() => ProposeAgain();

    public void jsChange(string value) => Groups[(int)MissionAttr.军事].Changed(value);

    public void nzChange(string value) => Groups[(int)MissionAttr.内政].Changed(value);

    public void mlChange(string value) => Groups[(int)MissionAttr.谋略].Changed(value);

    public void wcChange(string value) => Groups[(int)MissionAttr.文才].Changed(value);

    public void wyChange(string value) => Groups[(int)MissionAttr.武艺].Changed(value);

    protected override void Show(M_G_WuJiang person, M_G_NengLi abilities)
    {
        namelable.Value = person.f_xing + person.f_ming;
        foreach (var group in Groups) group.Rating.init(group.Rating.Ability.f_type, group.Rating.Ability.In(person));
    }

    protected override void Propose(M_G_WuJiang person, M_G_NengLi abilities)
    {
        foreach (var group in Groups) group.Propose(GetValue(group.Rating.text));
    }

    protected override bool Write(M_G_WuJiang person, M_G_NengLi abilities)
    {
        var typed = Groups.SelectMany(group => group.Subs.Prepend(group.Rating))
            .Select(row => (row.Ability, Value: Read(row.text))).ToList();
        if (typed.Exists(cell => cell.Value == null)) return false;
        foreach (var (ability, value) in typed) (ability.f_ismain ? (Row)person : abilities).Set(ability.f_dbname, value!.Value);
        return true;
    }

    static int? Read(string text)
    {
        if (int.TryParse(text, out var value)) return value;
        Log.Warning("ERROR!!!");
        return null;
    }

    [Sample("authoring/abilities")]
    static Node Sample() => new JueSeShuZhiTest(SettledPersons.Shipped);
}
