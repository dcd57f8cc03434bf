using System.Runtime.CompilerServices;

namespace Fenggu.Game;

/// <summary>The game's colours and text sizes: ink on parchment, vermilion for what matters, old gold for edges.</summary>
public static class Theme
{
    /// <summary>Text sizes. Nothing is set smaller than <see cref="Small"/>.</summary>
    public const float Small = 34, Body = 40, Large = 48, Title = 60;

    /// <summary>The room between neighbours.</summary>
    public const float Gap = 24;

    /// <summary>The stage's layers above the scene.</summary>
    public const int TalkLayer = 10, ResultLayer = 20, TutorLayer = 24, HelpLayer = 26;

    // On paper.
    public static readonly Color Ink = Color.Rgb(0x2A2018), Faded = Color.Rgb(0x735C3E), Vermilion = Color.Rgb(0xA63226);
    public static readonly Color Jade = Color.Rgb(0x2E7148), Azure = Color.Rgb(0x0A5F8F), Ochre = Color.Rgb(0xB8742A);

    // On lacquer.
    public static readonly Color Cream = Color.Rgb(0xF8EDD2), Gold = Color.Rgb(0xE2C07A);

    // Grounds.
    public static readonly Color Paper = Color.Rgb(0xF1E7CF), Ebony = Color.Rgb(0x231913), Oxblood = Color.Rgb(0x741D18);
    public static readonly Color Veil = Color.Rgb(0x140E0A).WithAlpha(0.58f), Stripe = Color.Bytes(0, 0, 0, 16);

    public static string Colored(this string text, Color color) => $"<color={color.Hex}>{text}</color>";

    public static string Colored(this int figure, Color color) => $"{figure}".Colored(color);

    /// <summary>Puts talk panel, result messages, guide and help on the current stage, where they outlive every scene.</summary>
    public static void Install()
    {
        if (GameDialogue._instance == null) Stage.Current.Layer(TalkLayer).Add(new GameDialogue());
        if (GameResult.instance == null) Stage.Current.Layer(ResultLayer).Add(new GameResult());
        if (GameTutor.instance == null) Stage.Current.Layer(TutorLayer).Add(new GameTutor());
        if (HelpManager.instance == null) Stage.Current.Layer(HelpLayer).Add(new HelpManager());
    }

    // Runs before any code of the game, so that no widget is ever made in the engine's plain look.
    [ModuleInitializer]
    internal static void DressEngine()
    {
        Color.AsDrawn = Pigment.Of;
        Text.DefaultSize = Body;
        Text.DefaultColor = Ink;
        Skin.Default = Skins.Dark;
        Skin.DefaultOn = Skins.Red;
        ProgressBar.DefaultTrack = Art.BarTrack;
        ProgressBar.DefaultFill = Art.BarFill(Vermilion);
        Slider.DefaultThumb = Art.Knob;
        TextField.DefaultBackground = Art.Well;
        Button.AnyClicked = _ => SE.Click.Play();

        Color[] emphasis = [Azure, Vermilion, Jade, Ochre, Color.Rgb(0x801B6B), Faded];
        foreach (var (index, color) in emphasis.Index()) Marks.Emphasis[1 + index] = color;
        for (var grade = Rare.下品; grade <= Rare.逸品; grade++) Marks.Emphasis[7 + (int)grade] = grade.NameColor();
        Marks.Inks[Rare.下品.DarkColor()] = Rare.下品.NameColor();
    }
}
