namespace Fenggu.Graphics.Atlas;

/// <summary>Paints the world map: "Texture/Map/春" and the other seasons, and the plainer "Texture/Map/Overview".</summary>
public sealed class AtlasPainter : IPainter
{
    const string Folder = "Texture/Map/", Overview = Folder + "Overview";

    // Some 45 MB a season. Recording them anew each year takes more in the end: the native heap keeps what is freed.
    readonly Dictionary<string, SKPicture> painted = [];

    public IEnumerable<string> Paths => [.. Palette.SeasonNames.Select(season => Folder + season), Overview];

    public PictureInfo? Describe(string path) => Paths.Contains(path) ? new(Sheet.Width, Sheet.Height) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        if (!painted.TryGetValue(path, out var strokes))
            painted[path] = strokes = path == Overview
                ? new MapScroll(Palette.Of(Season.Spring)).PaintOverview()
                : new MapScroll(Palette.Named(path[^1])!).Paint();
        canvas.DrawPicture(strokes, SKMatrix.CreateScale(size.Width / Sheet.Width, size.Height / Sheet.Height));
    }
}
