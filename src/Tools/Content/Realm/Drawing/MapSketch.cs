using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>A working picture for the author of the map: the cells over the geography, with coordinates.</summary>
sealed class MapSketch(Geography land, TileLayout layout)
{
    const int Scale = 16;

    readonly SKFont font = new(SKFontManager.Default.MatchCharacter('城'), 15);

    public void Save(string file)
    {
        using var surface = SKSurface.Create(new SKImageInfo(WorldLayout.Width * Scale, WorldLayout.Height * Scale));
        var canvas = surface.Canvas;
        canvas.Clear(new SKColor(0xFFEBDFBE));
        foreach (var landform in land.Landforms.Where(landform => landform.Kind < LandformKind.Pass)) DrawLandform(canvas, landform);
        foreach (var cell in WorldLayout.Positions) DrawCell(canvas, cell, layout.SignAt(cell));
        foreach (var place in land.All(LandformKind.Pass).Concat(land.All(LandformKind.Ferry)))
            Write(canvas, "•" + place.Name, place.Position - new Vector2(0.3f), 0xFF1F4E8C);
        foreach (var city in M_G_City.All) Write(canvas, city.f_name, city.f_pos + new Vector2(0, 2.2f), 0xFF000000);
        for (var x = 10; x < WorldLayout.Width; x += 10) Write(canvas, $"{x}", new Vector2(x, 0), 0xFF000000);
        for (var y = 10; y < WorldLayout.Height; y += 10) Write(canvas, $"{y}", new Vector2(0, y), 0xFF000000);
        using var picture = surface.Snapshot();
        using var png = picture.Encode();
        File.WriteAllBytes(file, png.ToArray());
    }

    static void DrawLandform(SKCanvas canvas, Landform landform)
    {
        using var paint = Paint(ColorOf(landform.Kind), landform.IsArea ? 0 : landform.Width);
        using var path = new SKPathBuilder();
        path.AddPoly([.. landform.Curve.Points.Select(OnPaper)], landform.IsArea);
        using var outline = path.Detach();
        canvas.DrawPath(outline, paint);
    }

    static void DrawCell(SKCanvas canvas, Vector2 cell, char sign)
    {
        var centre = Geography.CentreOf(cell);
        using var paint = Paint(sign == WorldLayout.City ? 0xFFB2332A : 0xFF7A4A22, sign == WorldLayout.Open ? 0.1f : 0.25f);
        if (sign == WorldLayout.City) canvas.DrawCircle(OnPaper(centre), Scale * 0.4f, paint);
        if (sign == WorldLayout.Open) canvas.DrawLine(OnPaper(centre), OnPaper(centre), paint);
        foreach (var exit in WorldLayout.Exits(sign)) canvas.DrawLine(OnPaper(centre), OnPaper(centre + exit / 2), paint);
    }

    void Write(SKCanvas canvas, string text, Vector2 at, uint color)
    {
        using var paint = Paint(color, 0);
        canvas.DrawText(text, OnPaper(at), SKTextAlign.Left, font, paint);
    }

    static SKPaint Paint(uint color, float width) =>
        new() { Color = color, IsAntialias = true, IsStroke = width > 0, StrokeWidth = width * Scale, StrokeCap = SKStrokeCap.Round };

    static SKPoint OnPaper(Vector2 point) => new(point.X * Scale, (WorldLayout.Height - point.Y) * Scale);

    static uint ColorOf(LandformKind kind) => kind switch
    {
        LandformKind.Sea or LandformKind.Lake or LandformKind.River => 0xFF86B2C0,
        LandformKind.Range or LandformKind.Highland => 0xB09A957E,
        LandformKind.Forest or LandformKind.Marsh or LandformKind.Steppe => 0x7080A868,
        LandformKind.Wall => 0xFF5A5048,
        _ => 0xC0DCC68E,
    };
}
