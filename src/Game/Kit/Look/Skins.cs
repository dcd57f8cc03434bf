namespace Fenggu.Game;

/// <summary>The grounds of buttons in their four states.</summary>
public static class Skins
{
    /// <summary>For the one thing a screen is there for.</summary>
    public static readonly Skin Red = Painted("Red", Theme.Cream);

    public static readonly Skin Dark = Painted("Dark", Theme.Cream);

    /// <summary>For small things inside a window. One that is off fades as a whole, caption and all.</summary>
    public static readonly Skin Light = Painted("Light", Theme.Ink) with { Disabled = null };

    public static readonly Skin Round = Painted("Round", Theme.Gold);

    public static readonly Skin Card = Painted("Card", Theme.Ink);

    public static readonly Skin ChosenCard = new(Art.ChosenCard) { TextColor = Theme.Vermilion };

    public static readonly Skin Tab = new(Art.Ground("Tab", "normal"), Art.Ground("Tab", "hover")) { TextColor = Theme.Ink };

    public static readonly Skin ChosenTab = new(Art.Ground("Tab", "chosen")) { TextColor = Theme.Cream };

    /// <summary>Nothing but a glimmer under the pointer: rows, links.</summary>
    public static readonly Skin Glimmer = new(default(Surface), Theme.Ochre.WithAlpha(0.15f), Theme.Ochre.WithAlpha(0.28f));

    static Skin Painted(string name, Color text)
    {
        Surface In(string state) => Art.Ground(name, state);
        return new(In("normal"), In("hover"), In("pressed"), In("disabled")) { TextColor = text };
    }
}
