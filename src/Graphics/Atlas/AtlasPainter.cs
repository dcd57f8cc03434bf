namespace Fenggu.Graphics.Atlas;

/// <summary>Paints the world map in its seasons, and the overview.</summary>
public sealed class AtlasPainter : IPainter
{
    // Some 45 MB: kept for the next wash, which comes with every change of a border, but only for the season that is.
    (string Season, SKPicture Strokes)? last;

    public IEnumerable<string> Paths =>
        [.. Palette.SeasonNames.Select(season => new MapPicture($"{season}").Path), MapPicture.Overview];

    public PictureInfo? Describe(string path) =>
        path == MapPicture.Overview || MapPicture.Read(path) is { } map && Palette.Named(map.Season) != null
            ? new(Sheet.Width, Sheet.Height) { Slow = true }
            : null;

    /// <summary>Most lives begin in spring; any other season finds the survey made and the code compiled.</summary>
    public void Prepare() => StrokesOf("春");

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        canvas.Scale(size.Width / Sheet.Width, size.Height / Sheet.Height);
        using var overview = path == MapPicture.Overview ? new MapScroll(Palette.Of(Season.Spring)).PaintOverview() : null;
        canvas.DrawPicture(overview ?? StrokesOf(MapPicture.Read(path)!.Season));
    }

    SKPicture StrokesOf(string season)
    {
        if (last?.Season == season) return last.Value.Strokes;
        last?.Strokes.Dispose();
        NativeHeap.Trim();
        last = (season, new MapScroll(Palette.Named(season)!).Paint());
        return last.Value.Strokes;
    }
}
