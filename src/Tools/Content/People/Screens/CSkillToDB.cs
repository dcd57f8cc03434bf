namespace Fenggu.Tools;

/// <summary>技能: the authoring screen for the skills that each historical person starts with.</summary>
sealed class CSkillToDB : AuthoringPage
{
    /// <summary>Which skills are chosen, by name. The rows show it, and a click on one changes it.</summary>
    static Dictionary<string, bool> _skillDic = [];

    readonly Dictionary<MissionAttr, (AbilityFigures Figures, ScrollView List)> groups =
        Enum.GetValues<MissionAttr>().ToDictionary(kind => kind, kind => (new AbilityFigures(kind), new ScrollView()));

    readonly Dictionary<string, CSKillToggle> rows = [];

    public CSkillToDB(SettledPersons settled) : base("武将技能", settled) =>
        AddColumns(groups.Values.Select(group =>
            new VBox(Theme.Gap) { group.Figures, new Well { group.List.Grown() }.Padded(12).Grown() }));

    public static int getNum(int value) => SkillDraw.getNum(value);

    public void RandomSkill() => ProposeAgain();

    public static void setSkill(string skillname, bool isOn) => _skillDic[skillname] = isOn;

    public static bool skillIsOn(string skillname) => _skillDic.GetValueOrDefault(skillname);

    protected override void Show(M_G_WuJiang person, M_G_NengLi abilities)
    {
        Log.Info($"{Unsaved.Count}");
        _skillDic = M_G_Skill.All.ToDictionary(skill => skill.f_name, _ => false);
        namelable.Value = $"{person.Index}：{person.f_xing}{person.f_ming}";
        foreach (var group in groups.Values) group.Figures.Show(person, abilities);
        foreach (var skill in M_G_Skill.All) RowOf(skill).Init(skill.f_name, skill.Fit(abilities), ison: false);
    }

    protected override void Propose(M_G_WuJiang person, M_G_NengLi abilities)
    {
        var drawn = SkillDraw.Draw(person, abilities);
        foreach (var skill in M_G_Skill.All) setSkill(skill.f_name, drawn.Contains(skill));
    }

    protected override bool Write(M_G_WuJiang person, M_G_NengLi abilities)
    {
        PersonRows.SetSkills(person, M_G_Skill.All.Where(skill => skillIsOn(skill.f_name)));
        return true;
    }

    CSKillToggle RowOf(M_G_Skill skill) => rows.GetOrAdd(skill.f_name, _ =>
        groups.GetValueOrDefault(skill.f_attrtype, groups[MissionAttr.武艺]).List.Add(new CSKillToggle()));

    [Sample("authoring/skills")]
    static Node Sample() => new CSkillToDB(SettledPersons.Shipped);
}
