namespace Fenggu.Game;

/// <summary>The colours in which single words stand out in a text, for <see cref="Theme.Colored(string, Color)"/>.</summary>
public static class Ink
{
    public static readonly Color Name = Color.Rgb(0x0A73A6), Good = Color.Rgb(0x015200), Bad = Color.Rgb(0xAB4848);

    /// <summary>What an effort takes: days and stamina, or whom it strikes.</summary>
    public static readonly Color Price = Color.Rgb(0x790000);

    /// <summary>What a report tells of.</summary>
    public static readonly Color Subject = Color.Rgb(0x3F1000);
}
