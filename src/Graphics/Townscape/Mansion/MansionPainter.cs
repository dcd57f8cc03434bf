namespace Fenggu.Graphics.Townscape;

/// <summary>The player's mansion, whole and yard by yard.</summary>
sealed class MansionPainter : IPainter
{
    const float Nearness = 1.5f;
    static readonly SKSize WholeSize = new(2560, 1200), CloseSize = new(460, 560);

    public IEnumerable<string> Paths =>
        from yard in Yard.All from level in (int[])[1, 3, 5] select new CourtyardPicture("春", yard.Name, level).Path;

    public PictureInfo? Describe(string path)
    {
        if (MansionPicture.Read(path) is { } whole)
            return Palette.Named(whole.Season) != null && whole.Levels.Count == Yard.All.Count ? Slow(WholeSize) : null;
        return CourtyardPicture.Read(path) is { Level: >= 1 and <= 9 } close && Palette.Named(close.Season) != null && YardOf(close) != null
            ? Slow(CloseSize)
            : null;
    }

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        if (MansionPicture.Read(path) is { } whole)
        {
            PaintLand(canvas, size, Nearness, whole.Season, (diorama, view) => PaintWhole(diorama, view, whole.Levels));
            return;
        }
        var close = CourtyardPicture.Read(path)!;
        var yard = YardOf(close)!;
        var (scale, gaze) = Framing(yard, close.Level);
        PaintLand(canvas, size, scale, close.Season, (diorama, view) => PaintClose(diorama, view, yard, close.Level, gaze));
    }

    static void PaintLand(SKCanvas canvas, SKSize size, float scale, string season, Action<Diorama, SKSize> paintYards)
    {
        var view = new SKSize(size.Width / scale, size.Height / scale);
        canvas.ClipRect(SKRect.Create(size));
        canvas.Scale(scale);
        using var brush = new Brush(canvas);
        using var diorama = new Diorama(brush, Palette.Named(season)!, TownStyle.Southern, "府邸", new(0, view.Height));
        Countryside.Meadow(diorama.Origin, view);
        paintYards(diorama, view);
        diorama.PaintStanding();
        Skies.Weather(diorama.Origin, view);
    }

    static PictureInfo Slow(SKSize size) => new(size.Width, size.Height) { Slow = true };

    static Yard? YardOf(CourtyardPicture picture) => Yard.All.Find(yard => yard.Name == picture.Yard);

    static void PaintWhole(Diorama diorama, SKSize view, IReadOnlyList<int> levels)
    {
        Horizons.Paint(diorama.Origin, view, Backdrop.Peaks);
        var court = diorama.Under(Yard.All[0].Sign / Nearness);
        Precinct.Paint(diorama.Origin.At(court.Place.X, 0), rank: levels[0]);
        foreach (var (yard, level) in Yard.All.Zip(levels)) yard.Paint(diorama.Under(yard.Sign / Nearness), level);
    }

    /// <summary>How near a yard is seen, and how far north of its edge the eye rests: the tall ones are seen from further off.</summary>
    static (float Scale, float Gaze) Framing(Yard yard, int level) => yard.Name switch
    {
        Yard.Residence => (1.5f - 0.07f * level, 5 + 0.15f * level),
        "万卷楼" => (1.85f - 0.12f * level, 3.9f + 0.35f * level),
        "学宫" => (1.4f, 4.9f),
        _ => (1.9f, 4),
    };

    static void PaintClose(Diorama diorama, SKSize view, Yard yard, int level, float gaze)
    {
        var site = diorama.Under(new(view.Width / 2, view.Height / 2)).At(Diorama.Slant * 0.7f, -gaze);
        site.Grove(new(-5, gaze + 2, 3, gaze + 2.8f), 14, height: 1.3f);
        yard.Paint(site, level);
    }
}
