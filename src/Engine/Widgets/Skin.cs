namespace Fenggu.Engine;

/// <summary>A button's ground in its four states, each a colour or a picture's path. A state left out looks like the normal one.</summary>
public sealed record Skin(Surface Normal, Surface? Hover = null, Surface? Pressed = null, Surface? Disabled = null)
{
    public static readonly Skin None = new(default(Surface));

    /// <summary>For buttons with a caption, and for toggles while off; the game may set its own.</summary>
    public static Skin Default { get; set; } = Plain(Color.Rgb(0x5A3D26));

    /// <summary>For toggles with a caption while on.</summary>
    public static Skin DefaultOn { get; set; } = Plain(Color.Rgb(0x9A2F26));

    public Color? TextColor { get; init; }

    public static Skin Plain(Color fill)
    {
        var normal = new Surface(fill, 10, Color.Rgb(0xC9A35A));
        Surface Towards(Color other, float part) => normal with { Fill = Color.Lerp(fill, other, part) };
        return new(normal, Towards(Color.White, 0.12f), Towards(Color.Black, 0.2f))
        {
            TextColor = Color.Rgb(0xF6EBD0),
        };
    }
}
