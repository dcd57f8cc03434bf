namespace Fenggu.Graphics;

/// <summary>The mineral colours of the painters, and how they are deepened and thinned.</summary>
static class Pigments
{
    public static readonly Color Ink = Color.Rgb(0x241A17), SkinInk = Color.Rgb(0x5A3023), Lacquer = Color.Rgb(0x2D2A2E),
        Gold = Color.Rgb(0xC9A04E), Bronze = Color.Rgb(0x96744A), Silver = Color.Rgb(0xBCC3C8), Iron = Color.Rgb(0x757C84),
        DarkIron = Color.Rgb(0x484B55), Leather = Color.Rgb(0x74492F), Rattan = Color.Rgb(0xB08E52), Jade = Color.Rgb(0x8DB9A0),
        Cinnabar = Color.Rgb(0xB23A2A), Crimson = Color.Rgb(0x8E2F2B), Malachite = Color.Rgb(0x3B6B50), Azurite = Color.Rgb(0x38567F),
        Celadon = Color.Rgb(0x6B9794), Purple = Color.Rgb(0x5F426E), Gamboge = Color.Rgb(0xD2A53C), Ochre = Color.Rgb(0x96633B),
        Silk = Color.Rgb(0xEDE6D5), Ash = Color.Rgb(0x7C7E7D), Hemp = Color.Rgb(0xA99674), Peach = Color.Rgb(0xE0A39F),
        Soot = Color.Rgb(0x35343C), Wine = Color.Rgb(0x642F37), Olive = Color.Rgb(0x6B6C42), Teal = Color.Rgb(0x305C62),
        Mist = Color.Rgb(0x97ABBD), Lilac = Color.Rgb(0xA38BB4), Apricot = Color.Rgb(0xE0B679), Rouge = Color.Rgb(0xD2574F),
        BlackHair = Color.Rgb(0x1C191B), WhiteHair = Color.Rgb(0xE2DFD8);

    public static Color Deep(this Color color, float amount) =>
        Color.Lerp(color, new(color.R * 0.24f, color.G * 0.17f, color.B * 0.2f), amount);

    public static Color Pale(this Color color, float amount) => Color.Lerp(color, new(1, 0.97f, 0.9f), amount);

    public static Color Mix(this Color color, Color other, float amount) => Color.Lerp(color, other, amount);
}
