namespace Fenggu.Graphics;

/// <summary>A change of a picture's colours: turned to the grey of ash, multiplied by a tint, or both.</summary>
readonly record struct Dye(Color Tint, bool Grey)
{
    static readonly Color Ash = Color.Rgb(0xFFF2DA);

    public static Dye? Of(PictureStyle style)
    {
        var tint = style.Tint?.WithAlpha(1) ?? Color.White;
        return style.Grey || tint != Color.White ? new(Color.AsDrawn(tint), style.Grey) : null;
    }

    public SKColorFilter ToFilter() => Grey
        ? SKColorFilter.CreateColorMatrix(
            [.. Brightness(Tint.R * Ash.R), .. Brightness(Tint.G * Ash.G), .. Brightness(Tint.B * Ash.B), 0, 0, 0, 1, 0])
        : SKColorFilter.CreateBlendMode(Tint.ToSkia(), SKBlendMode.Modulate);

    public SKImage Apply(SKImage image)
    {
        using var surface = SKSurface.Create(image.Info);
        using var filter = ToFilter();
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
        return surface.Snapshot();
    }

    static float[] Brightness(float part) => [0.299f * part, 0.587f * part, 0.114f * part, 0, 0];
}
