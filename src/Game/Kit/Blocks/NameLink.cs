namespace Fenggu.Game;

/// <summary>An underlined name that leads to its person, city or faction. Without a target it is a plain dash.</summary>
public sealed class NameLink : Button
{
    public NameLink(string name = "", Action? clicked = null)
    {
        Skin = Skins.Glimmer;
        Show(name, clicked);
    }

    public NameLink Show(string name, Action? clicked)
    {
        Caption = name == "" ? "—" : name;
        Clicked = clicked;
        IgnoresPointer = clicked == null;
        Label.Color = clicked == null ? Theme.Ink : Theme.Azure;
        return this;
    }

    public NameLink Show(M_S_WuJiang? person) =>
        person == null ? Show("", null) : Show(person.FullName(), () => GamePage.ShowCharacter(person));

    public NameLink Show(M_S_City? city) => city == null ? Show("", null) : Show(city.f_city.f_showname, () => GamePage.ShowCity(city));

    public NameLink Show(M_S_ShiLi? faction) =>
        faction == null ? Show("", null) : Show(faction.ShowName(), () => GamePage.ShowShiLiInfo(faction));

    protected override void DrawOverChildren(ICanvas canvas)
    {
        if (Clicked != null) canvas.DrawBox(new(0, Size.Y / 2 + Label.FontSize * 0.6f, Size.X, 2), Label.Color.WithAlpha(0.45f));
    }
}
