namespace Fenggu.Game;

/// <summary>The thirty sub-abilities in five columns, with the eight formations beneath.</summary>
public sealed class SubAbilityTable : VBox
{
    public SubAbilityTable(Func<M_G_Attribute, AbilityFigure> figureOf, Action<ZhenXingSprite> setFormation) : base(Theme.Gap)
    {
        var columns = Enum.GetValues<MissionAttr>().Select(kind => Column(kind, figureOf));
        var formations = Enum.GetValues<ZhenXing>().Select(formation => new ZhenXingSprite(formation).With(setFormation));
        Add(
            new HBox(12) { Grow = 1, Align = Align.Stretch, Children = { columns } },
            new Section("阵形") { new Grid(8, 14) { Children = { formations } } });
    }

    static Lacquer Column(MissionAttr kind, Func<M_G_Attribute, AbilityFigure> figureOf)
    {
        var column = new Lacquer(8) { Grow = 1, Padding = (18, 22, 24, 30), Justify = Align.Center };
        column.Add(Lacquer.Caption($"{kind}").Aligned(Align.Center));
        column.Add(M_G_Attribute.Subs(kind).Select(ability => Line(ability, figureOf(ability))));
        return column;
    }

    static HBox Line(M_G_Attribute ability, AbilityFigure value)
    {
        var name = new Text(ability.f_showname, 36, Theme.Cream) { Wrap = false, LineSpacing = 1.3f };
        var figure = new Text(value.Text, 36, value.Color) { Wrap = false, ShrinkToFit = true, Align = Align.End, LineSpacing = 1.3f };
        var bar = Lacquer.Bar(SkillSprite.GetColor(ability.f_type).WithAlpha(0.85f), 6).With(bar => bar.Value = value.Amount / 100f);
        var reading = new VBox(2) { new HBox(6) { name, figure.Grown() }.Sized(height: 58), bar };
        return new(10) { new Picture(ability.IconSprite(), 60, 60), reading.Grown() };
    }
}
