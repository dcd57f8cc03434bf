namespace Fenggu.Game;

/// <summary>An ability that the player may ask of the general whom his lord is to send.</summary>
public sealed class RenCaiTiAnNengLiOption : Button
{
    readonly string _Attr;

    public RenCaiTiAnNengLiOption(string name, Action<string> action) : base(() => action(name))
    {
        AccessibleName = name;
        _Attr = name;
        Height = 140;
        var icon = new Picture(M_G_Attribute.FindEntity(ability => ability.f_showname == name)?.IconSprite(), 96, 96);
        Add(new HBox(28) { Justify = Align.Center, Children = { icon, new Text(name, Theme.Large) { Wrap = false } } });
    }

    public void Show(List<string> chosen) => Skin = chosen.Contains(_Attr) ? Skins.ChosenCard : Skins.Card;
}
