using System.Numerics;

namespace Fenggu.Graphics;

// A picture is drawn in a space whose unit is one pixel of the surface and whose origin is its corner, on a whole pixel when it is upright.
sealed partial class SkiaCanvas
{
    const float TiledBeyond = 1.6f, LargestSmoothedTurning = 450 * 450;
    static readonly SKSamplingOptions Copying = new(SKFilterMode.Nearest), Smoothing = new(SKFilterMode.Linear);

    public SortedSet<string> UnknownPictures { get; } = new(StringComparer.Ordinal);

    public void DrawPicture(string path, Rect box, PictureStyle style = default) => DrawPicture(path, box, style, isStandIn: false);

    public void PaintAhead(string path, Vector2 size)
    {
        if (library.Catalogue.Find(path) is not { Info: var info } source) UnknownPictures.Add(path);
        else library.OrderAhead(new(source, info.Size, ToPixels(size + 2 * info.Outset * size / info.Size)));
    }

    void DrawPicture(string path, Rect box, PictureStyle style, bool isStandIn)
    {
        if (library.Catalogue.Find(path) is not { } source)
        {
            UnknownPictures.Add(path);
            return;
        }
        if (style.StandIn is { } standIn && !library.HasArrived(source))
            DrawPicture(standIn, box, style with { StandIn = null }, isStandIn: true);
        var info = source.Info;
        if (box.IsEmpty || !Sees(box.Inset(-info.Outset))) return;
        var slice = info.AnySize ? default : info.Slice;
        var fills = info.AnySize || slice != default;
        var frame = fills ? box : style.Frame(info.Size, box);
        var outset = info.Outset * (fills ? Vector2.One : frame.Size / info.Size);
        var extent = new Rect(frame.TopLeft - outset, frame.Size + 2 * outset);

        Push(Matrix3x2.Identity, clip: !fills && style.Fit == Fit.Cover ? box : null);
        var pixels = EnterPixels(extent, style.FlipX);
        if (slice != default) DrawSliced(source, slice, pixels, style);
        else if (info.AnySize || !WantsTiles(pixels)) DrawWhole(new(source, info.AnySize ? box.Size : info.Size, pixels), style);
        else if (isStandIn) DrawAsStandIn(new(source, info.Size, pixels), style);
        else DrawTiled(new(source, info.Size, pixels), style);
        Pop();
    }

    bool WantsTiles(SKSizeI pixels)
    {
        var across = pixels.Width / surfaceSize.X;
        var down = pixels.Height / surfaceSize.Y;
        return across > TiledBeyond || down > TiledBeyond || across * down > TiledBeyond;
    }

    Vector2 PixelScale =>
        new(new Vector2(state.Matrix.M11, state.Matrix.M12).Length(), new Vector2(state.Matrix.M21, state.Matrix.M22).Length());

    SKSizeI ToPixels(Vector2 size) => Print.PixelsOf(size * PixelScale);

    SKSizeI EnterPixels(Rect extent, bool flipX)
    {
        var pixels = ToPixels(extent.Size);
        var matrix = Matrix3x2.CreateScale(extent.Width / pixels.Width, extent.Height / pixels.Height)
            * Matrix3x2.CreateTranslation(extent.TopLeft) * state.Matrix;
        if (IsUpright)
            matrix = Matrix3x2.CreateScale(MathF.Sign(matrix.M11), MathF.Sign(matrix.M22))
                * Matrix3x2.CreateTranslation(MathF.Floor(matrix.M31 + 0.5f), MathF.Floor(matrix.M32 + 0.5f));
        target.SetMatrix((flipX ? new Matrix3x2(-1, 0, 0, 1, pixels.Width, 0) * matrix : matrix).ToSkia());
        return pixels;
    }

    void DrawWhole(Print print, PictureStyle style)
    {
        if (library.Fetch(print) is not { } image) return;
        if (style.FlipX && Dye.Of(style) == null && library.Mirrored(print) is { } mirrored)
        {
            target.Scale(-1, 1, print.Pixels.Width / 2f, 0);
            image = mirrored;
        }
        Copy(Prepare(print, image, style), image.Info.Rect, print.Area);
    }

    void DrawSliced(PictureSource source, Edges slice, SKSizeI pixels, PictureStyle style)
    {
        var info = source.Info;
        var whole = info.Size + new Vector2(2 * info.Outset);
        var print = new Print(source, info.Size, ToPixels(whole));
        if (library.Fetch(print) is not { } image) return;
        image = Prepare(print, image, style);
        var first = (slice.TopLeft + new Vector2(info.Outset)) / whole;
        var last = (slice.Total - slice.TopLeft + new Vector2(info.Outset)) / whole;
        var across = NineSlice.Cut(first.X, last.X, image.Width, print.Pixels.Width, pixels.Width, info.Tiled);
        var down = NineSlice.Cut(first.Y, last.Y, image.Height, print.Pixels.Height, pixels.Height, info.Tiled);
        foreach (var y in down)
            foreach (var x in across)
            {
                var from = SKRect.Create(x.From, y.From, x.FromLength, y.FromLength);
                var to = SKRect.Create(x.To, y.To, x.ToLength, y.ToLength);
                // Smoothing the wide, even middle of a frame shows nothing and takes longest of all.
                if (IsUpright && x.IsStretched && y.IsStretched) target.DrawImage(image, from, to, Copying, paint);
                else Copy(image, from, to);
            }
    }

    // A large picture that turns is not smoothed: that would take most of a frame, and its motion hides the difference.
    void Copy(SKImage image, SKRect from, SKRect to)
    {
        var isExact = from.Size == to.Size && (IsUpright || to.Width * to.Height > LargestSmoothedTurning);
        target.DrawImage(image, from, to, isExact ? Copying : Smoothing, paint);
    }

    /// <summary>Sets the paint up for a print, and gives the image to draw with it.</summary>
    SKImage Prepare(Print print, SKImage image, PictureStyle style)
    {
        var dyed = Dye.Of(style) is { } dye ? library.Dyed(print, dye) : null;
        SetPaint(print, style, isDyed: dyed != null);
        return dyed ?? image;
    }

    void SetPaint(Print print, PictureStyle style, bool isDyed = false)
    {
        Ink(Color.White.WithAlpha((style.Tint?.A ?? 1) * library.Presence(print.Source))).IsAntialias = !IsUpright;
        if (isDyed || Dye.Of(style) is not { } dye) return;
        using var filter = dye.ToFilter();
        paint.ColorFilter = filter;
    }
}
