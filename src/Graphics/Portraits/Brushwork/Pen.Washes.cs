namespace Fenggu.Graphics.Portraits;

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
        var rim = Place([.. Enumerable.Range(0, 13).Select(i => float.SinCosPi(i / 6f)).Select(at => new Vector2(x + at.CosPi * width, y + at.SinPi * height))]);
        var centre = warp(new(x, y));
        Mesh([.. rim.Select(_ => centre)], [.. rim.Select(point => point - centre)], color, [(0, 1), (0.3f, 0.82f), (0.7f, 0.22f), (1, 0)]);
    }

    /// <summary>Colour that is strongest along a curve and fades to both sides and ends.</summary>
    public void Soft(float width, Color color, params ReadOnlySpan<Contour> curves)
    {
        foreach (var curve in curves) Ribbon(curve, width, color, [(-1, 0), (0, 1.1f), (1, 0)]);
    }

    /// <summary>Colour that fades away from a curve: to the left of one that runs down, below one that runs right.</summary>
    public void Shade(float width, Color color, params ReadOnlySpan<Contour> curves)
    {
        foreach (var curve in curves) Ribbon(curve, width, color, [(0, 0.9f), (0.8f, 0)]);
    }

    /// <summary>Folds of a cloth: a line each, with its shadow beside it.</summary>
    public void Fold(Color cloth, float width, params ReadOnlySpan<Contour> folds)
    {
        Shade(width, cloth.Deep(0.8f).WithAlpha(cloth.Luminance > 0.6f ? 0.32f : 0.55f), folds);
        if (cloth.Luminance < 0.6f) Line(Math.Abs(width) * 0.3f, cloth.Pale(0.5f).WithAlpha(0.13f), [.. folds.ToArray().Select(fold => fold.Beside(-width * 0.16f))]);
        Line(2.3f, cloth.Deep(0.95f).WithAlpha(0.9f), folds);
    }

    void Ribbon(Contour curve, float width, Color color, (float Offset, float Strength)[] profile)
    {
        var spine = curve.Spaced(9);
        var reach = spine.Select((point, i) => warp(point + Contour.Across(spine, i) * width) - warp(point)).ToArray();
        Mesh(Place(spine), reach, color, profile, fades: true);
    }

    void Mesh(Vector2[] spine, Vector2[] reach, Color color, (float Offset, float Strength)[] profile, bool fades = false)
    {
        if (IsHidden([.. spine, .. spine.Zip(reach, Vector2.Add)])) return;
        var lanes = profile.Length;
        var (points, colors, triangles) = (new SKPoint[spine.Length * lanes], new SKColor[spine.Length * lanes], new List<ushort>());
        for (var i = 0; i < points.Length; i++)
        {
            var (row, lane) = Math.DivRem(i, lanes);
            var presence = fades ? Math.Min(1, 1.4f * MathF.Sin(MathF.PI * row / (spine.Length - 1))) : 1;
            points[i] = (spine[row] + reach[row] * profile[lane].Offset).ToSkia();
            colors[i] = color.ToSkia(profile[lane].Strength * presence);
            if (row == 0 || lane == 0) continue;
            foreach (var corner in (ReadOnlySpan<int>)[i, i - 1, i - lanes, i - 1, i - lanes, i - lanes - 1]) triangles.Add((ushort)corner);
        }
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, points, null, colors, [.. triangles]);
        paint.Color = SKColors.White;
        canvas.DrawVertices(mesh, SKBlendMode.Dst, paint);
    }
}
