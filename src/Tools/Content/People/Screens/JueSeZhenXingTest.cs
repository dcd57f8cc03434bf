namespace Fenggu.Tools;

/// <summary>角色阵形: the authoring screen for the formations that each historical person knows.</summary>
sealed class JueSeZhenXingTest : AuthoringPage
{
    readonly AbilityFigures figures = new(MissionAttr.军事, columns: 6);

    public JueSeZhenXingTest(SettledPersons settled) : base("武将阵形", settled)
    {
        var grid = new Grid(4, 40);
        foreach (var (formation, toggle) in Toggles)
            grid.Add(new Well { toggle, new Text(M_G_ZhenXing.Of(formation).f_desc, Theme.Small, Theme.Faded) }.Sized(height: 290));
        Body.Add(figures, new Section("阵形", Theme.Gap) { grid });
    }

    public IReadOnlyDictionary<ZhenXing, CheckBox> Toggles { get; } =
        Enum.GetValues<ZhenXing>().ToDictionary(formation => formation, formation => new CheckBox($"{formation}"));

    public void ReRandom() => ProposeAgain();

    protected override void Show(M_G_WuJiang person, M_G_NengLi abilities)
    {
        namelable.Value = $"{person.Index}:{person.f_xing}{person.f_ming}";
        figures.Show(person, abilities);
    }

    protected override void Propose(M_G_WuJiang person, M_G_NengLi abilities)
    {
        var drawn = FormationDraw.Draw(person.f_r_junshi, abilities);
        foreach (var (formation, toggle) in Toggles) toggle.IsOn = drawn.Contains(formation);
    }

    protected override bool Write(M_G_WuJiang person, M_G_NengLi abilities)
    {
        PersonRows.SetFormations(abilities, [.. Toggles.Keys.Where(formation => Toggles[formation].IsOn)]);
        return true;
    }

    [Sample("authoring/formations")]
    static Node Sample() => new JueSeZhenXingTest(SettledPersons.Shipped);
}
