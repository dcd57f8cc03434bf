namespace Fenggu.Game;

/// <summary>The five ratings side by side, each over a bar of the experience towards its next point.</summary>
public sealed class RatingStrip : Lacquer
{
    readonly Grid grid = new(5, 36);

    public RatingStrip() => Add(grid);

    public void Show(Func<M_G_Attribute, AbilityFigure> figureOf, Func<M_G_Attribute, int> experienceOf)
    {
        grid.DestroyChildren();
        foreach (var kind in Enum.GetValues<MissionAttr>())
        {
            var rating = M_G_Attribute.Main(kind);
            grid.Add(Column(kind, figureOf(rating), experienceOf(rating)));
        }
    }

    static VBox Column(MissionAttr kind, AbilityFigure rating, int experience)
    {
        var figure = new Text(rating.Text, 72, rating.Color) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
        var bar = Bar(SkillSprite.GetColor(kind), 10).With(bar => bar.Value = experience / 100f);
        var note = new Text("经验", Theme.Small, Theme.Cream.WithAlpha(0.55f)) { Wrap = false, LineSpacing = 1.2f };
        var name = Caption($"{kind}", 48).With(text => text.Color = Color.Lerp(SkillSprite.GetColor(kind), Theme.Cream, 0.45f));
        return new(4) { new HBox(16) { name, figure.Grown() }.Sized(height: 92), new HBox(14) { note, bar.Grown() }.Padded((0, 0, 30, 0)) };
    }
}
