using System.Runtime.InteropServices;
using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>渲染: colour laid on wet or dry, without a clean edge.</summary>
static class Washes
{
    const int Side = 192, Blotch = 24;

    static readonly SKImage Blotches = Blot();

    extension(Brush brush)
    {
        /// <summary>A shape on wet silk, whose edge bleeds.</summary>
        public void Bleed(Vector2[] shape, float blur, Color color)
        {
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            using var paint = new SKPaint { Color = color.ToSkia(), MaskFilter = filter };
            using var path = PathOf(shape);
            brush.Canvas.DrawPath(path, paint);
        }

        /// <summary>Uneven colour: stains when the blotches are large, a dry brush when they are small and long.</summary>
        public void Mottle(Vector2[] shape, Vector2 blotch, Color color, float slant = 0)
        {
            using var shader = Blotched(blotch, slant);
            using var paint = new SKPaint { Color = color.ToSkia(), Shader = shader };
            using var path = PathOf(shape);
            brush.Canvas.DrawPath(path, paint);
        }

        /// <summary>A haze that is torn into clouds.</summary>
        public void Billow(Vector2 centre, float halfWidth, float halfHeight, Color color)
        {
            SKColor[] colors = [color.ToSkia(), color.WithAlpha(color.A * 0.8f).ToSkia(), color.WithAlpha(0).ToSkia()];
            var place = SKMatrix.CreateScaleTranslation(halfWidth, halfHeight, centre.X, centre.Y);
            using var haze = SKShader.CreateRadialGradient(default, 1, colors, null, SKShaderTileMode.Clamp, place);
            using var tatters = Blotched(new Vector2(2.6f, 0.8f) * (20 + halfHeight * 0.3f), slant: -0.08f);
            using var shader = SKShader.CreateCompose(haze, tatters, SKBlendMode.DstIn);
            using var paint = new SKPaint { Shader = shader };
            brush.Canvas.DrawOval(centre.X, centre.Y, halfWidth, halfHeight, paint);
        }

        /// <summary>Keeps the brush inside a shape until the result is disposed.</summary>
        public SKAutoCanvasRestore Inside(Vector2[] shape)
        {
            var restore = new SKAutoCanvasRestore(brush.Canvas);
            using var path = PathOf(shape);
            brush.Canvas.ClipPath(path, antialias: true);
            return restore;
        }

        /// <summary>Like At, but a negative size turns what is painted to face the other way.</summary>
        public SKAutoCanvasRestore Facing(Vector2 origin, float size, float radians = 0)
        {
            var restore = brush.At(origin, MathF.Abs(size), radians);
            brush.Canvas.Scale(MathF.Sign(size), 1);
            return restore;
        }

        /// <summary>Paints something that fades to nothing between a height and the bottom of its area.</summary>
        public void Dissolving(SKRect area, float from, Action draw)
        {
            brush.Canvas.SaveLayer(area, null);
            draw();
            SKColor[] loss = [SKColors.Empty, new(0, 0, 0, 70), new(0, 0, 0, 205), SKColors.Black];
            using var shader = SKShader.CreateLinearGradient(new(0, from), new(0, area.Bottom), loss, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstOut };
            brush.Canvas.DrawRect(new(area.Left - 8, from, area.Right + 8, area.Bottom + 8), paint);
            brush.Canvas.Restore();
        }

        /// <summary>A closed contour, washed from light to dark and outlined.</summary>
        public void Shape(Contour outline, Color color, float line = 1.2f)
        {
            var points = outline.Trace(closed: true);
            var box = Bounds(points);
            brush.Wash(points, box.Top, box.Bottom, [color.Pale(0.12f).WithAlpha(color.A), color, color.Deep(0.3f).WithAlpha(color.A)]);
            brush.Line(points, line * 0.75f, Palette.Ink.WithAlpha(0.8f * color.A));
        }
    }

    static SKShader Blotched(Vector2 blotch, float slant)
    {
        var place = SKMatrix.CreateScale(blotch.X / Blotch, blotch.Y / Blotch).PostConcat(SKMatrix.CreateRotation(slant));
        return Blotches.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), place);
    }

    static SKPath PathOf(Vector2[] shape)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(MemoryMarshal.Cast<Vector2, SKPoint>(shape), true);
        return builder.Detach();
    }

    static SKImage Blot()
    {
        static float At(float x, float y) => Noise.Rough(x / Blotch, y / Blotch, layers: 4);
        var cover = new byte[Side * Side];
        for (var i = 0; i < cover.Length; i++)
        {
            // Each edge passes into what lies beyond the opposite one, so that the tile repeats without a seam.
            var (y, x) = Math.DivRem(i, Side);
            float across = Noise.Ramp(x, Side - Blotch, Side), down = Noise.Ramp(y, Side - Blotch, Side);
            float Row(float row) => across == 0 ? At(x, row) : float.Lerp(At(x, row), At(x - Side, row), across);
            cover[i] = Color.ToByte(Noise.Ramp(down == 0 ? Row(y) : float.Lerp(Row(y), Row(y - Side), down), -0.3f, 0.65f));
        }
        return SKImage.FromPixelCopy(new SKImageInfo(Side, Side, SKColorType.Alpha8), cover);
    }
}
