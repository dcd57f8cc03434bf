using static Fenggu.Graphics.Pigments;

namespace Fenggu.Graphics.Icons;

/// <summary>The colours of a horse.</summary>
sealed record Coat(Color Hide, Color Hair, bool IsDappled = false)
{
    public static readonly Coat Bay = new(Color.Rgb(0xA8663A), Soot), Dun = new(Color.Rgb(0xE0B468), Leather),
        Black = new(Color.Rgb(0x565560), BlackHair), White = new(Color.Rgb(0xF4F0E8), Silver, IsDappled: true),
        Chestnut = new(Color.Rgb(0xC8502E), Wine);
}
