namespace Fenggu.Game;

static class Inks
{
    public static readonly Color Cream = Color.Rgb(0xF6EBD0), Gold = Color.Rgb(0xC9A35A), Paper = Color.Rgb(0xE6D8B8),
        Ink = Color.Rgb(0x2B2118), Vermilion = Color.Rgb(0xA62C22);
}
