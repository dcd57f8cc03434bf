namespace Fenggu.Graphics.Atlas;

/// <summary>A value from 0 to 1 for every place of the sheet, made by painting in white on a small copy of it and blurring that.</summary>
sealed class Field
{
    const float Step = 8;
    const int Columns = (int)(Sheet.Width / Step), Rows = (int)(Sheet.Height / Step);

    readonly byte[] values;

    public Field(float blur, Action<Brush> paint)
    {
        using var sharp = SKSurface.Create(new SKImageInfo(Columns, Rows, SKColorType.Alpha8));
        using (var brush = new Brush(sharp.Canvas))
        using (brush.At(Vector2.Zero, 1 / Step))
            paint(brush);
        using var pixels = sharp.PeekPixels();
        values = pixels.GetPixelSpan().ToArray();
        var radius = (int)(blur / Step);
        for (var pass = 0; pass < 2 && radius > 0; pass++)
            values = Blur(Blur(values, radius, Columns, 1, Columns), radius, Rows, Columns, 1);
    }

    public float this[Vector2 place] =>
        values[Math.Clamp((int)(place.Y / Step), 0, Rows - 1) * Columns + Math.Clamp((int)(place.X / Step), 0, Columns - 1)] / 255f;

    public static Field Of(LandformKind kind, float blur) => new(blur, brush =>
    {
        foreach (var landform in Geography.Shipped.All(kind)) Sheet.Cover(brush, landform, Color.White);
    });

    // A running mean along every row or every column.
    static byte[] Blur(byte[] source, int radius, int length, int stride, int lineStride)
    {
        var blurred = new byte[source.Length];
        for (var line = 0; line < source.Length / length; line++)
        {
            var start = line * lineStride;
            var sum = 0;
            for (var i = -radius; i <= radius; i++) sum += source[start + Math.Max(i, 0) * stride];
            for (var i = 0; i < length; i++)
            {
                blurred[start + i * stride] = (byte)(sum / (2 * radius + 1));
                sum += source[start + Math.Min(i + radius + 1, length - 1) * stride] - source[start + Math.Max(i - radius, 0) * stride];
            }
        }
        return blurred;
    }
}
