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
        var claims = RealmClaims.In(path);
        using var dots = new SKBitmap(WorldLayout.Width * DotsACell, WorldLayout.Height * DotsACell);
        var (width, count) = (dots.Width, dots.Width * dots.Height);
        dots.Pixels = [.. ParallelEnumerable.Range(0, count).AsOrdered().Select(i => Pigment(claims, PlaceOf(i % width, i / width)))];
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

    static SKColor Pigment(List<Claim> claims, Vector2 place)
    {
        if (claims.Count == 0) return SKColors.Empty;
        var bent = place + Meander(place);
        float Distance(Claim claim) => Vector2.Distance(claim.Place, bent);

        var nearest = claims.MinBy(Distance);
        if (nearest.Color is not { } color || Distance(nearest) > ReachCells + FadeCells) return SKColors.Empty;
        var toBorder = (claims.Min(claim => claim.Color == color ? float.MaxValue : Distance(claim)) - Distance(nearest)) / 2;
        var depth = float.Lerp(Rim, Body, Ramp(toBorder / RimCells)) * Ramp(toBorder / SeamCells);
        return Color.Lerp(color, Earth, Earthiness).ToSkia(depth * Ramp((ReachCells + FadeCells - Distance(nearest)) / FadeCells));
    }

    /// <summary>Bends the straight borders between cities.</summary>
    static Vector2 Meander(Vector2 place) => new(
        MathF.Sin(place.Y * 0.43f + place.X * 0.17f) * 0.8f + MathF.Sin(place.Y * 1.1f - place.X * 0.5f) * 0.3f,
        MathF.Sin(place.X * 0.39f - place.Y * 0.21f) * 0.8f + MathF.Sin(place.X * 1.2f + place.Y * 0.4f) * 0.3f);

    static float Ramp(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
