namespace Fenggu.Pictures;

/// <summary>The interface's own pieces. Any of the grounds fits a box of any size.</summary>
public static class Art
{
    const string Folder = "Texture/UI/";

    // Grounds.
    public const string Paper = Folder + "Paper", Panel = Folder + "Panel", DarkPanel = Folder + "DarkPanel", Well = Folder + "Well";
    public const string Card = Folder + "Card/normal", ChosenCard = Folder + "Card/chosen", TitlePlate = Folder + "TitlePlate";
    public const string PortraitGround = Folder + "PortraitGround", PortraitFrame = Folder + "PortraitFrame", Hills = Folder + "Hills";
    public const string ScrollSheet = Folder + "ScrollSheet", Roller = Folder + "Roller", Seal = Folder + "Seal";
    public const string BarTrack = Folder + "BarTrack", BarFilling = Folder + "BarFill";
    public const string Knob = Folder + "Knob", ChipEdge = Folder + "ChipEdge";

    // Marks in their own colours.
    public const string Alert = Folder + "Alert", Star = Folder + "Star", StarOff = Folder + "StarOff";
    public const string Rule = Folder + "Rule", Trail = Folder + "Trail";

    // White, to be tinted. The arrow points up.
    public const string Close = Folder + "Close", Arrow = Folder + "Arrow", Check = Folder + "Check", Diamond = Folder + "Diamond";
    public const string Stroke = Folder + "Stroke", Chip = Folder + "Chip";

    /// <summary>The ground of a button, a card or a tab while it is "normal", "hover", "pressed", "disabled" or "chosen".</summary>
    public static string Ground(string skin, string state) => $"{Folder}{skin}/{state}";

    /// <summary>The tile behind an item of that grade, from 1 to 5.</summary>
    public static string GradeTile(int grade) => $"Texture/Rare/rare0{grade}";

    /// <summary>The ground of a toggle: a button of paper in the colour of its state.</summary>
    public static Surface Option(Color color) => Tinted(Ground("Light", "normal"), color);

    public static Surface BarFill(Color color) => Tinted(BarFilling, color);

    public static Surface Tinted(string path, Color color) => new() { Picture = path, Tint = color };
}
