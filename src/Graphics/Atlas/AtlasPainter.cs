namespace Fenggu.Graphics.Atlas;

/// <summary>Paints the world map: "Texture/Map/春" and the other seasons, and the plainer "Texture/Map/Overview".</summary>
public sealed class AtlasPainter : IPainter
{
    const string Folder = "Texture/Map/", Overview = Folder + "Overview";

    // Some 45 MB: kept for the next wash, which comes with every change of a border, but only for the season that is.
    (string Path, SKPicture Strokes)? last;

    public IEnumerable<string> Paths => [.. Palette.SeasonNames.Select(season => Folder + season), Overview];

    public PictureInfo? Describe(string path) => Paths.Contains(path) ? new(Sheet.Width, Sheet.Height) { Slow = true } : null;

    /// <summary>Most lives begin in spring; any other season finds the survey made and the code compiled.</summary>
    public void Prepare() => SeasonAt(Paths.First());

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        canvas.Scale(size.Width / Sheet.Width, size.Height / Sheet.Height);
        using var overview = path == Overview ? new MapScroll(Palette.Of(Season.Spring)).PaintOverview() : null;
        canvas.DrawPicture(overview ?? SeasonAt(path));
    }

    SKPicture SeasonAt(string path)
    {
        if (last?.Path == path) return last.Value.Strokes;
        last?.Strokes.Dispose();
        NativeHeap.Trim();
        last = (path, new MapScroll(Palette.Named(path[Folder.Length..])!).Paint());
        return last.Value.Strokes;
    }
}
