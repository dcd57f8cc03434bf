namespace Fenggu.Graphics;

// 染: colour that fades out.
sealed partial class Pen
{
    /// <summary>A blurred area. Dear for large ones: cloth is shaded with <see cref="Shade"/>.</summary>
    public void Wash(Contour area, Color color, float blur)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        paint.MaskFilter = filter;
        Fill(area, color);
        paint.MaskFilter = null;
    }

    /// <summary>An oval of colour that is strongest in its middle.</summary>
    public void Glow(float x, float y, float width, float height, Color color)
    {
        var centre = warp(new(x, y));
        var across = (warp(new(x + width, y)) - warp(new(x - width, y))) / 2;
        var down = (warp(new(x, y + height)) - warp(new(x, y - height))) / 2;
        using var shader = SKShader.CreateRadialGradient(default, 1, [color.ToSkia(1.05f), color.ToSkia(0.48f), color.ToSkia(0)],
            SKShaderTileMode.Clamp);
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Concat(new SKMatrix(across.X, down.X, centre.X, across.Y, down.Y, centre.Y, 0, 0, 1));
        paint.Color = SKColors.White;
        paint.Shader = shader;
        paint.IsAntialias = false;
        canvas.DrawCircle(default, 1, paint);
        paint.Shader = null;
        paint.IsAntialias = true;
    }

    /// <summary>Colour that is strongest along a curve and fades to both sides and ends.</summary>
    public void Soft(float width, Color color, params ReadOnlySpan<Contour> curves)
    {
        foreach (var spine in curves.ToArray().Select(curve => curve.Spaced(curve.Length < 70 ? 6 : 9)))
            Mesh(Place(spine), Reach(spine, width), color);
    }

    /// <summary>Colour that fades away from a curve: to the left of one that runs down, below one that runs right.</summary>
    public void Shade(float width, Color color, params ReadOnlySpan<Contour> curves)
    {
        if (color.A < 0.02f) return;

        // Thin flat glazes, each narrower than the last, are several times faster than a graded one.
        var glazes = (int)Math.Clamp(Math.Min(Math.Abs(width) / pixel / 5, color.A * 14), 2, 6);
        var glaze = color.WithAlpha(1 - MathF.Pow(1 - color.A * 0.85f, 1f / glazes));
        paint.IsAntialias = false;
        foreach (var curve in curves)
        {
            var spine = curve.Spaced(14);
            var edge = Place(spine);
            var reach = Reach(spine, width);
            if (IsHidden([.. edge, .. edge.Zip(reach, Vector2.Add)])) continue;
            for (var i = 1; i <= glazes; i++) Draw(Crescent(edge, reach, (float)i / glazes), glaze);
        }
        paint.IsAntialias = true;
    }

    /// <summary>Flat colour between corners, for places where lines will cover its hard edge.</summary>
    public void Glaze(Vector2[] corners, Color color)
    {
        paint.IsAntialias = false;
        Draw(Place(corners), color);
        paint.IsAntialias = true;
    }

    /// <summary>Folds of a cloth: a line each, with its shadow beside it.</summary>
    public void Fold(Color cloth, float width, params ReadOnlySpan<Contour> folds)
    {
        Shade(width, cloth.Deep(0.8f).WithAlpha(cloth.Luminance > 0.6f ? 0.32f : 0.55f), folds);
        if (cloth.Luminance < 0.6f && IsFine) Shade(-width * 0.55f, cloth.Pale(0.5f).WithAlpha(0.2f), folds);
        Line(2.3f, cloth.Deep(0.95f).WithAlpha(0.9f), folds);
    }

    Vector2[] Reach(Vector2[] spine, float width) =>
        [.. spine.Select((point, i) => warp(point + Contour.Across(spine, i) * width) - warp(point))];

    static Vector2[] Crescent(Vector2[] edge, Vector2[] reach, float part)
    {
        var outline = new Vector2[edge.Length * 2];
        for (var i = 0; i < edge.Length; i++)
        {
            var swell = Math.Clamp(1.7f * MathF.Sin(MathF.PI * i / (edge.Length - 1)) - (1 - part) * 0.6f, 0, 1);
            (outline[i], outline[^(i + 1)]) = (edge[i], edge[i] + reach[i] * swell * part * (0.45f + 0.4f * part));
        }
        return outline;
    }

    void Mesh(Vector2[] spine, Vector2[] reach, Color color)
    {
        if (IsHidden([.. spine, .. spine.Zip(reach, Vector2.Add)])) return;
        const int lanes = 3;
        var points = new SKPoint[spine.Length * lanes];
        var colors = new SKColor[spine.Length * lanes];
        var triangles = new List<ushort>();
        for (var i = 0; i < points.Length; i++)
        {
            var (row, lane) = Math.DivRem(i, lanes);
            var presence = Math.Min(1, 1.4f * MathF.Sin(MathF.PI * row / (spine.Length - 1)));
            points[i] = (spine[row] + reach[row] * (lane - 1)).ToSkia();
            colors[i] = color.ToSkia(lane == 1 ? 1.1f * presence : 0);
            if (row == 0 || lane == 0) continue;
            foreach (var corner in (ReadOnlySpan<int>)[i, i - 1, i - lanes, i - 1, i - lanes, i - lanes - 1]) triangles.Add((ushort)corner);
        }
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, points, null, colors, [.. triangles]);
        paint.Color = SKColors.White;
        canvas.DrawVertices(mesh, SKBlendMode.Dst, paint);
    }
}
