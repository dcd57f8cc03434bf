namespace Fenggu.Graphics.Atlas;

/// <summary>Paints the map's stand-in.</summary>
public sealed class DraftPainter : IPainter
{
    public IEnumerable<string> Paths => [MapPicture.Draft];

    public PictureInfo? Describe(string path) => path == MapPicture.Draft ? new(Sheet.Width, Sheet.Height) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        using var brush = new Brush(canvas);
        var palette = Palette.Of(Season.Spring);
        var towns = Town.ReadAll();
        brush.Box(0, 0, size.Width, size.Height, Palette.Paper.Mix(palette.Grass, 0.35f));
        foreach (var landform in Geography.Shipped.Landforms)
        {
            Color? color = landform.Kind switch
            {
                LandformKind.Sea or LandformKind.Lake or LandformKind.River => palette.Water,
                LandformKind.Range or LandformKind.Highland => palette.Slope.WithAlpha(0.3f),
                LandformKind.Island => palette.Grass,
                _ => null,
            };
            if (color != null) Sheet.Cover(brush, landform, color.Value);
        }
        brush.Lines(RoadTracer.Trace(towns), 7, Palette.Bark.WithAlpha(0.3f));
        foreach (var town in towns) brush.Box(town.Centre.X - 48, town.Centre.Y - 36, 96, 80, Palette.Masonry);
    }
}
