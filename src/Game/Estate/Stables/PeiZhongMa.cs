namespace Fenggu.Game;

/// <summary>The place of one parent.</summary>
public sealed class PeiZhongMa : Button
{
    readonly Picture figure = new(FigurePicture.Horse.Path, height: 340) { Opacity = 0.25f };
    readonly Text name = new("点选一匹马", 48, Theme.Faded) { Face = FontFace.Brush, Align = Align.Center, Wrap = false };
    readonly Text facts = new("", 36, Theme.Faded) { Align = Align.Center, MinHeight = 54 };

    public PeiZhongMa(Action clicked) : base(clicked) =>
        Add(new VBox(10) { Justify = Align.Center, Padding = 28, Children = { figure, name, facts } });

    public M_S_BaoWu? SelectedMa { get; private set; }

    public void SetMa(M_S_BaoWu Ma)
    {
        SelectedMa = Ma;
        var model = Ma.f_baowu;
        figure.Opacity = 1;
        figure.Path = model.IconSprite();
        name.Value = Ma.f_showname;
        name.Color = model.f_rare.NameColor();
        facts.Value = $"{model.f_rare} · 可配种{Breeding.TimesLeft(Ma)}次";
    }
}
