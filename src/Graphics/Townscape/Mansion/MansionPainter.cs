namespace Fenggu.Graphics.Townscape;

/// <summary>
/// The player's mansion: "Texture/Mansion/春_1100…" with a digit for the level of each yard, and one yard close up, "Texture/Yard/春_书斋_2".
/// </summary>
sealed class MansionPainter : IPainter
{
    const string Whole = "Texture/Mansion/", Close = "Texture/Yard/";
    const float Nearness = 1.5f;
    static readonly SKSize WholeSize = new(2560, 1200), CloseSize = new(460, 560);

    public IEnumerable<string> Paths => from yard in Yard.All from level in (int[])[1, 3, 5] select $"{Close}春_{yard.Name}_{level}";

    public PictureInfo? Describe(string path) =>
        Parse(path, Whole) is [_, var levels] && levels.Length == Yard.All.Count && levels.All(char.IsAsciiDigit) ? Slow(WholeSize)
        : Parse(path, Close) is [_, var name, [>= '1' and <= '9']] && Yard.All.Exists(yard => yard.Name == name) ? Slow(CloseSize)
        : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var words = Parse(path, Whole) ?? Parse(path, Close)!;
        var yard = Yard.All.Find(yard => yard.Name == words[1]);
        var level = words[^1][0] - '0';
        var scale = yard == null ? Nearness : Framing(yard, level).Scale;
        var view = new SKSize(size.Width / scale, size.Height / scale);
        canvas.ClipRect(SKRect.Create(size));
        canvas.Scale(scale);
        using var brush = new Brush(canvas);
        using var diorama = new Diorama(brush, Palette.Named(words[0])!, TownStyle.Southern, "府邸", new(0, view.Height));
        Countryside.Meadow(diorama.Origin, view);
        if (yard == null) PaintWhole(diorama, view, words[1]);
        else PaintClose(diorama, view, yard, level);
        diorama.PaintStanding();
        Skies.Weather(diorama.Origin, view);
    }

    static PictureInfo Slow(SKSize size) => new(size.Width, size.Height) { Slow = true };

    static string[]? Parse(string path, string folder) =>
        path.StartsWith(folder, StringComparison.Ordinal) && path[folder.Length..].Split('_') is [var season, ..] words
        && Palette.Named(season) != null ? words : null;

    static void PaintWhole(Diorama diorama, SKSize view, string levels)
    {
        Horizons.Paint(diorama.Origin, view, Backdrop.Peaks);
        var court = diorama.Under(Yard.All[0].Sign / Nearness);
        Precinct.Paint(diorama.Origin.At(court.Place.X, 0), rank: levels[0] - '0');
        foreach (var (yard, level) in Yard.All.Zip(levels)) yard.Paint(diorama.Under(yard.Sign / Nearness), level - '0');
    }

    /// <summary>How near a yard is seen, and how far north of its edge the eye rests: the tall ones are seen from further off.</summary>
    static (float Scale, float Gaze) Framing(Yard yard, int level) => yard.Name switch
    {
        Yard.Residence => (1.5f - 0.07f * level, 5 + 0.15f * level),
        "万卷楼" => (1.85f - 0.12f * level, 3.9f + 0.35f * level),
        "学宫" => (1.4f, 4.9f),
        _ => (1.9f, 4),
    };

    static void PaintClose(Diorama diorama, SKSize view, Yard yard, int level)
    {
        var gaze = Framing(yard, level).Gaze;
        var site = diorama.Under(new(view.Width / 2, view.Height / 2)).At(Diorama.Slant * 0.7f, -gaze);
        site.Grove(new(-5, gaze + 2, 3, gaze + 2.8f), 14, height: 1.3f);
        yard.Paint(site, level);
    }
}
