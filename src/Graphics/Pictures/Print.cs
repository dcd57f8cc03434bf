namespace Fenggu.Graphics;

/// <summary>A picture at one size in pixels, whole or one tile of it.</summary>
/// <param name="Size">The size the painter is asked for.</param>
/// <param name="Pixels">Of the whole picture with its outset.</param>
readonly record struct Print(PictureSource Source, Vector2 Size, SKSizeI Pixels, SKPointI? Tile = null)
{
    public const int TileSide = 256;

    public Dye? Dye { get; init; }

    public bool IsMirrored { get; init; }

    /// <summary>The pixels of the whole that this print holds.</summary>
    public SKRectI Area => Tile is { } tile
        ? SKRectI.Intersect(SKRectI.Create(tile.X * TileSide, tile.Y * TileSide, TileSide, TileSide), SKRectI.Create(Pixels))
        : SKRectI.Create(Pixels);

    /// <summary>Pixels to one of the painter's units.</summary>
    public Vector2 Scale => new Vector2(Pixels.Width, Pixels.Height) / (Size + new Vector2(2 * Source.Info.Outset));

    /// <summary>The tiles that touch an area of the whole.</summary>
    public IEnumerable<Print> TilesIn(SKRect area)
    {
        var left = (int)Math.Max(0, area.Left) / TileSide;
        var right = (int)Math.Min(Pixels.Width - 1, area.Right) / TileSide;
        var top = (int)Math.Max(0, area.Top) / TileSide;
        var bottom = (int)Math.Min(Pixels.Height - 1, area.Bottom) / TileSide;
        for (var y = top; y <= bottom; y++)
            for (var x = left; x <= right; x++)
                yield return this with { Tile = new(x, y) };
    }

    /// <summary>The whole of a picture at its own size, with so many pixels to a unit.</summary>
    public static Print Natural(PictureSource source, float scale) =>
        new(source, source.Info.Size, PixelsOf((source.Info.Size + new Vector2(2 * source.Info.Outset)) * scale));

    /// <summary>Rounded up, so that pictures side by side leave no gap.</summary>
    public static SKSizeI PixelsOf(Vector2 extent) =>
        new(Math.Max(1, (int)MathF.Ceiling(extent.X - 0.01f)), Math.Max(1, (int)MathF.Ceiling(extent.Y - 0.01f)));

    public static SKImage Mirror(SKImage image)
    {
        using var surface = SKSurface.Create(image.Info);
        surface.Canvas.Scale(-1, 1, image.Width / 2f, 0);
        surface.Canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        return surface.Snapshot();
    }

    public SKImage Make()
    {
        using var strokes = Tile == null ? Source.Record(Size, Scale) : Source.BorrowStrokes();
        return Make(strokes, Tile == null ? Vector2.One : Scale);
    }

    /// <param name="scale">Pixels to one unit of the strokes.</param>
    public SKImage Make(SKPicture strokes, Vector2 scale)
    {
        var area = Area;
        var info = new SKImageInfo(area.Width, area.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var pixels = SKData.Create(info.BytesSize);
        var isLarge = area.Width * area.Height > 4 * TileSide * TileSide;
        Bands.Draw(info, pixels.Data, info.RowBytes, isLarge ? Environment.ProcessorCount : 1, canvas =>
        {
            canvas.Clear();
            canvas.Translate(-area.Left, -area.Top);
            canvas.Scale(scale.X, scale.Y);
            canvas.DrawPicture(strokes);
        });

        // An opaque image is copied to the screen instead of being blended.
        using var map = new SKPixmap(info, pixels.Data);
        return SKImage.FromPixels(map.ComputeIsOpaque() ? info.WithAlphaType(SKAlphaType.Opaque) : info, pixels, info.RowBytes);
    }
}
