using System.Runtime.CompilerServices;
using Fenggu.Graphics.Atlas;

namespace Fenggu.Graphics;

/// <summary>
/// The wash of the factions over the map. Land belongs to the nearest city and fades into the wilds; as in watercolour, the pigment
/// gathers along the border with another owner.
/// </summary>
public sealed class RealmPainter : IPainter
{
    const int DotsACell = 5;
    const float Body = 0.13f, Rim = 0.66f, RimCells = 1.3f, SeamCells = 0.4f, ReachCells = 11, FadeCells = 6;

    // Flags are bright; on the land their colours are broken with ochre.
    const float Earthiness = 0.2f;
    static readonly Color Earth = Color.Rgb(0x8A6A3C);

    public IEnumerable<string> Paths =>
        [RealmClaims.PathOf([new(new(55, 60), Color.Rgb(0x2B55B5)), new(new(68, 60), Color.Rgb(0xB5352B)), new(new(60, 46), null)])];

    public PictureInfo? Describe(string path) =>
        RealmClaims.IsPath(path) ? new(WorldLayout.Width * DotsACell, WorldLayout.Height * DotsACell) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        Claim[] claims = [.. RealmClaims.In(path)];
        var (columns, rows) = (WorldLayout.Width * DotsACell, WorldLayout.Height * DotsACell);
        var colors = new SKColor[columns * rows];
        Parallel.For(0, rows, y =>
        {
            for (var x = 0; x < columns; x++) colors[y * columns + x] = Pigment(claims, PlaceOf(x, y));
        });
        using var dots = new SKBitmap(columns, rows) { Pixels = colors };
        using var image = SKImage.FromBitmap(dots);
        KeepOffTheSea(canvas, size);
        canvas.DrawImage(image, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear));
    }

    static void KeepOffTheSea(SKCanvas canvas, SKSize size)
    {
        SKPoint OnSheet(Vector2 place) => new(place.X / Sheet.Width * size.Width, place.Y / Sheet.Height * size.Height);
        foreach (var sea in Survey.Shipped.Seas)
        {
            using var shore = new SKPathBuilder();
            shore.AddPoly([.. sea.Where((_, i) => i % 3 == 0).Select(OnSheet)], close: true);
            using var outline = shore.Detach();
            canvas.ClipPath(outline, SKClipOperation.Difference, antialias: true);
        }
    }

    static Vector2 PlaceOf(int x, int y) => new((x + 0.5f) / DotsACell, WorldLayout.Height - (y + 0.5f) / DotsACell);

    // Plain loops, optimised from the first call: every dot asks every city, and the map waits for it.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static SKColor Pigment(Claim[] claims, Vector2 place)
    {
        var bent = place + Meander(place);
        var (owner, toOwner, toOther) = (default(Color?), float.MaxValue, float.MaxValue);
        foreach (var claim in claims)
            if (Vector2.Distance(claim.Place, bent) is var distance && distance < toOwner) (owner, toOwner) = (claim.Color, distance);
        if (owner is not { } color || toOwner > ReachCells + FadeCells) return SKColors.Empty;
        foreach (var claim in claims)
            if (Vector2.Distance(claim.Place, bent) is var distance && distance < toOther && claim.Color != color) toOther = distance;

        var toBorder = (toOther - toOwner) / 2;
        var depth = float.Lerp(Rim, Body, Noise.Ramp(toBorder, 0, RimCells)) * Noise.Ramp(toBorder, 0, SeamCells);
        return Color.Lerp(color, Earth, Earthiness).ToSkia(depth * Noise.Ramp(toOwner, ReachCells + FadeCells, ReachCells));
    }

    /// <summary>Bends the straight borders between cities.</summary>
    static Vector2 Meander(Vector2 place) => new(
        MathF.Sin(place.Y * 0.43f + place.X * 0.17f) * 0.8f + MathF.Sin(place.Y * 1.1f - place.X * 0.5f) * 0.3f,
        MathF.Sin(place.X * 0.39f - place.Y * 0.21f) * 0.8f + MathF.Sin(place.X * 1.2f + place.Y * 0.4f) * 0.3f);
}
