namespace Fenggu.Graphics;

/// <summary>The colours, outlines and strokes that all pieces of the interface are made of.</summary>
static class Lacquer
{
    public static readonly SKColor Paper = new(0xFFF1E7CF), PaperShade = new(0xFFE3D3AF), Ink = new(0xFF2A2018), Umber = new(0xFF7A5C34);
    public static readonly SKColor Gold = new(0xFFC7A05A), PaleGold = new(0xFFF0DCA4), DarkGold = new(0xFF8A6630);
    public static readonly SKColor Vermilion = new(0xFFB03A2C), Oxblood = new(0xFF741D18), Wood = new(0xFF4A3626), Ebony = new(0xFF231913);

    public static SKColor Fade(this SKColor color, float opacity) => color.WithAlpha((byte)(255 * opacity));

    public static SKColor Toward(this SKColor from, SKColor to, float share) => new(
        (byte)float.Lerp(from.Red, to.Red, share), (byte)float.Lerp(from.Green, to.Green, share),
        (byte)float.Lerp(from.Blue, to.Blue, share), from.Alpha);

    public static SKRect Shrunk(this SKRect box, float by) => SKRect.Inflate(box, -by, -by);

    /// <summary>An outline in the path language of SVG.</summary>
    public static SKPath Outline(FormattableString commands) => SKPath.ParseSvgPathData(FormattableString.Invariant(commands));

    /// <summary>A rectangle with a quarter circle bitten out of each corner, as on a plaque.</summary>
    public static SKPath Plaque(SKRect box, float bite) => Cornered(box, bite, bulges: false);

    public static SKPath Rounded(SKRect box, float radius) => Cornered(box, radius, bulges: true);

    static SKPath Cornered(SKRect box, float radius, bool bulges)
    {
        var w = box.Width - 2 * radius;
        var h = box.Height - 2 * radius;
        string Arc(int x, int y) => FormattableString.Invariant($"a{radius} {radius} 0 0 {(bulges ? 1 : 0)} {x * radius} {y * radius}");
        return Outline($"M{box.Left + radius} {box.Top}h{w}{Arc(1, 1)}v{h}{Arc(-1, 1)}h{-w}{Arc(-1, -1)}v{-h}{Arc(1, -1)}Z");
    }

    public static SKPath Disc(float x, float y, float radius) =>
        Rounded(new SKRect(x - radius, y - radius, x + radius, y + radius), radius);

    public static SKPath Lozenge(float x, float y, float radius) =>
        Outline($"M{x - radius} {y}L{x} {y - radius}L{x + radius} {y}L{x} {y + radius}Z");

    extension(SKCanvas canvas)
    {
        /// <summary>Fills a shape with one colour, or with several from its top to its bottom.</summary>
        public void Coat(SKPath shape, params SKColor[] colors)
        {
            using var paint = PaintOf(colors, new(0, shape.Bounds.Top), new(0, shape.Bounds.Bottom));
            canvas.DrawPath(shape, paint);
        }

        /// <summary>Fills a shape with colours from its left to its right.</summary>
        public void CoatAcross(SKPath shape, params SKColor[] colors)
        {
            using var paint = PaintOf(colors, new(shape.Bounds.Left, 0), new(shape.Bounds.Right, 0));
            canvas.DrawPath(shape, paint);
        }

        public void Edge(SKPath shape, float width, params SKColor[] colors)
        {
            using var paint = PaintOf(colors, new(0, shape.Bounds.Top), new(0, shape.Bounds.Bottom));
            paint.IsStroke = true;
            paint.StrokeWidth = width;
            canvas.DrawPath(shape, paint);
        }

        public void Glow(SKPath shape, SKColor color, float blur, float drop = 0)
        {
            using var paint = new SKPaint { Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            using var saved = new SKAutoCanvasRestore(canvas);
            canvas.Translate(0, drop);
            canvas.DrawPath(shape, paint);
        }

        /// <summary>Darkens a shape softly from its rim inwards.</summary>
        public void Tan(SKPath shape, SKColor color, float depth)
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, depth / 2);
            using var paint = new SKPaint { Color = color, IsStroke = true, StrokeWidth = depth, MaskFilter = blur };
            using var saved = new SKAutoCanvasRestore(canvas);
            canvas.ClipPath(shape, antialias: true);
            canvas.DrawPath(shape, paint);
        }

        /// <summary>Draws one ornament, given for the top left, mirrored into all four corners.</summary>
        public void InCorners(SKRect box, Action draw)
        {
            foreach (var (x, y) in new[] { (1, 1), (-1, 1), (1, -1), (-1, -1) })
            {
                using var saved = new SKAutoCanvasRestore(canvas);
                canvas.Translate(x > 0 ? box.Left : box.Right, y > 0 ? box.Top : box.Bottom);
                canvas.Scale(x, y);
                draw();
            }
        }

        /// <summary>Draws the left half of something symmetrical, then its mirror image.</summary>
        public void OnBothSides(SKRect box, Action draw)
        {
            draw();
            using var saved = new SKAutoCanvasRestore(canvas);
            canvas.Scale(-1, 1, box.MidX, 0);
            draw();
        }
    }

    static SKPaint PaintOf(SKColor[] colors, SKPoint from, SKPoint to) => colors is [var only]
        ? new SKPaint { IsAntialias = true, Color = only }
        : new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(from, to, colors, SKShaderTileMode.Clamp) };
}
