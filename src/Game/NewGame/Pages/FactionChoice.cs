namespace Fenggu.Game;

/// <summary>The faction that the new character will serve, as a card that leads to the faction map.</summary>
public sealed class FactionChoice : Button
{
    readonly PortraitFrame ruler = new(220);
    readonly Text ShiLiText = new("", 56) { Face = FontFace.Brush, Align = Align.Center, Wrap = false, LineSpacing = 1.5f };
    readonly Field start = new("起始城池");

    public FactionChoice(Action clicked) : base(clicked)
    {
        AccessibleName = "更换势力";
        Skin = Skins.Card;
        Padding = 26;
        Silent = true;
        var words = new VBox(12) { ShiLiText, start, new Text("点此更换势力", 36, Theme.Azure) };
        Add(new HBox(28) { ruler, words.Grown() });
    }

    public void SetShiLiButton(M_JB_ShiLi shiLi)
    {
        ruler.Path = shiLi.GetJunZhu().TouXiang(M_JB_JuBen.Require(shiLi.f_juben));
        ShiLiText.Value = shiLi.ShowName();
        ShiLiText.Color = shiLi.Pigment().Lettering();
        ShiLiText.Background = Art.Tinted(Art.Chip, shiLi.Pigment());
        start.Value = M_G_City.Require(shiLi.f_default_city).f_showname;
    }
}
