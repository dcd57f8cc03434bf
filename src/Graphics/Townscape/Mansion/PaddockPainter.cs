namespace Fenggu.Graphics.Townscape;

/// <summary>The stalls of the stable behind a pasture.</summary>
sealed class PaddockPainter : IPainter
{
    const int Levels = 3;
    const float Nearness = 4, Distance = 0.5f, FenceLine = 0.64f, Reach = 9;

    public IEnumerable<string> Paths =>
        from season in Palette.SeasonNames from level in Enumerable.Range(1, Levels) select new PaddockPicture($"{season}", level).Path;

    public PictureInfo? Describe(string path) =>
        PaddockPicture.Read(path) is { Level: >= 1 and <= Levels } paddock && Palette.Named(paddock.Season) != null
            ? new(2376, 890) { Slow = true }
            : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var paddock = PaddockPicture.Read(path)!;
        var view = new SKSize(size.Width / Nearness, size.Height / Nearness);
        canvas.ClipRect(SKRect.Create(size));
        canvas.Scale(Nearness);
        using var brush = new Brush(canvas);
        using var diorama = new Diorama(brush, Palette.Named(paddock.Season)!, TownStyle.Southern, "马舍", new(0, view.Height));
        Countryside.Meadow(diorama.Origin, view);
        using (brush.At(default, Distance)) Horizons.Paint(diorama.Origin, new(view.Width / Distance, view.Height), Backdrop.Peaks);
        Stalls(diorama.Under(new(view.Width / 2, view.Height * FenceLine)), paddock.Level);
        diorama.PaintStanding();
        Skies.Weather(diorama.Origin, view);
    }

    static void Stalls(Site site, int level)
    {
        var roofing = level == 1 ? Roofing.Thatch : new(level == 2 ? site.Style.Tiles : site.Style.Glaze);
        var half = 1.4f * level;
        site.Earth(new(-half - 0.8f, 0.1f, half + 0.8f, 1.4f));
        foreach (var side in new[] { -1, 1 })
        {
            site.At(side * 0.6f, 0).Fence(side * Reach, 0);
            site.At(side * (half + 0.5f), 0.5f).Haystack();
            site.At(side * (half + 1.7f), 0.9f).Tree(TreeKind.Willow, 2.2f);
            site.Grove(new(side * 6.4f - 2, 0.8f, side * 6.4f + 1, 2), 8, height: 1.6f);
        }
        site.At(0, 0.5f).Shelter(2 * half - 0.4f, 0.8f, roofing, height: 1.1f);
        site.At(-half - 1.1f, 0.35f).Well();
    }
}
