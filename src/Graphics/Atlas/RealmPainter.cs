using Fenggu.Graphics.Atlas;

namespace Fenggu.Graphics;

/// <summary>The wash of the factions over the map: thin over the land, and deepening in bands to a border of ink.</summary>
public sealed class RealmPainter : IPainter
{
    const float UnitsACell = 5, Body = 0.17f, InkCells = 0.07f;

    /// <summary>A gate with its name beneath, around the middle of its pass.</summary>
    static readonly SKRect Gate = new(-46, -22, 46, 42);

    /// <summary>How many cells each band reaches inland, and how strong it is.</summary>
    static readonly (float Cells, float Strength)[] Bands = [(0.95f, 0.08f), (0.55f, 0.14f), (0.2f, 0.7f)];

    public IEnumerable<string> Paths =>
    [
        new RealmPicture([new(new(55, 60), Color.Rgb(0x34549B)), new(new(68, 60), Color.Rgb(0xB3372B)), new(new(60, 46), null)]).Path,
    ];

    public PictureInfo? Describe(string path) =>
        RealmPicture.Read(path) == null ? null : new(WorldLayout.Width * UnitsACell, WorldLayout.Height * UnitsACell) { Slow = true };

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var claims = RealmPicture.Read(path)!.Claims;
        canvas.Scale(size.Width / Sheet.Width, size.Height / Sheet.Height);
        canvas.ClipRect(Sheet.Area);
        foreach (var sea in Survey.Shipped.Seas)
        {
            using var outline = Area([[.. sea.Where((_, i) => i % 3 == 0)]]);
            canvas.ClipPath(outline, SKClipOperation.Difference, antialias: true);
        }
        using var brush = new Brush(canvas);
        foreach (var realm in claims.Where(claim => claim.Color != null).GroupBy(claim => claim.Color!.Value))
            PaintRealm(brush, realm.Key, [.. realm.Select(seat => new Domain(seat, claims))]);
    }

    static void PaintRealm(Brush brush, Color color, Domain[] domains)
    {
        var sides = domains.SelectMany(domain => domain.Sides);
        Vector2[][] border = [.. sides.Where(side => side.Beyond?.Color != color).Select(side => OnSheet(side.Line))];
        using var land = Area(domains.Select(domain => OnSheet(domain.Sides.SelectMany(side => side.Line))));
        using (new SKAutoCanvasRestore(brush.Canvas))
        {
            brush.Canvas.ClipPath(land, antialias: true);
            brush.Box(0, 0, Sheet.Width, Sheet.Height, color.WithAlpha(Body));
            SpareGates(brush.Canvas);
            using var line = Area(border, close: false);
            using var band = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };
            band.StrokeJoin = SKStrokeJoin.Round;
            foreach (var (cells, strength) in Bands)
            {
                band.StrokeWidth = 2 * cells * Sheet.Cell;
                band.Color = color.ToSkia(strength);
                brush.Canvas.DrawPath(line, band);
            }
        }
        using var _ = new SKAutoCanvasRestore(brush.Canvas);
        SpareGates(brush.Canvas);
        brush.Lines(border, InkCells * Sheet.Cell, color.Deep(0.7f).WithAlpha(0.7f));
    }

    /// <summary>Borders run through the passes, and would strike out their names.</summary>
    static void SpareGates(SKCanvas canvas)
    {
        foreach (var pass in Geography.Shipped.All(LandformKind.Pass))
        {
            var gate = Gate;
            var place = Sheet.PlaceOf(pass.Position);
            gate.Offset(place.X, place.Y);
            using var outline = new SKRoundRect(gate, gate.Height / 2);
            canvas.ClipRoundRect(outline, SKClipOperation.Difference, antialias: true);
        }
    }

    static Vector2[] OnSheet(IEnumerable<Vector2> cells) => [.. cells.Select(Sheet.PlaceOf)];

    static SKPath Area(IEnumerable<Vector2[]> outlines, bool close = true)
    {
        using var builder = new SKPathBuilder();
        foreach (var outline in outlines) builder.AddPoly([.. outline.Select(point => new SKPoint(point.X, point.Y))], close);
        return builder.Detach();
    }
}
