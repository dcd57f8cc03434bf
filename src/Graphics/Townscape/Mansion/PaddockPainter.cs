namespace Fenggu.Graphics.Townscape;

/// <summary>"Texture/Paddock/春_2": the stalls of a stable of that level behind a pasture, into which the game puts the foals.</summary>
sealed class PaddockPainter : IPainter
{
    const string Folder = "Texture/Paddock/";
    const int Levels = 3;
    const float Nearness = 2, FenceLine = 0.62f, Reach = 16;

    public IEnumerable<string> Paths =>
        from season in Palette.SeasonNames from level in Enumerable.Range(1, Levels) select $"{Folder}{season}_{level}";

    public PictureInfo? Describe(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && Paths.Contains(path) ? new(2376, 890) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var view = new SKSize(size.Width / Nearness, size.Height / Nearness);
        canvas.ClipRect(SKRect.Create(size));
        canvas.Scale(Nearness);
        using var brush = new Brush(canvas);
        using var diorama = new Diorama(brush, Palette.Named(path[^3])!, TownStyle.Southern, "马舍", new(0, view.Height));
        Countryside.Meadow(diorama.Origin, view);
        Horizons.Paint(diorama.Origin, view, Backdrop.Peaks);
        Stalls(diorama.Under(new(view.Width / 2, view.Height * FenceLine)), level: path[^1] - '0');
        diorama.PaintStanding();
        Skies.Weather(diorama.Origin, view);
    }

    static void Stalls(Site site, int level)
    {
        var roofing = level == 1 ? Roofing.Thatch : new(level == 2 ? site.Style.Tiles : site.Style.Glaze);
        site.Earth(new(-1.6f * level - 2, 0.1f, 1.6f * level + 2, 2));
        foreach (var side in new[] { -1, 1 })
        {
            site.At(side, 0).Fence(side * Reach, 0);
            site.At(side * (1.6f * level + 1.2f), 0.9f).Haystack();
            site.At(side * (1.6f * level + 3.4f), 1.2f).Tree(TreeKind.Willow, 2.6f);
        }
        site.Grove(new(-Reach, 1.4f, -8, 3), 12, height: 1.8f);
        site.Grove(new(7, 1.4f, Reach, 3), 12, height: 1.8f);
        for (var stall = 0; stall < level; stall++) site.At((stall - (level - 1) / 2f) * 3.2f, 1).Shelter(2.6f, 1, roofing, height: 1.05f);
        site.At(0.4f, 0.4f).Person(Pigments.Hemp);
        site.At(-1.6f * level - 2.2f, 0.5f).Well();
        site.At(1.6f * level + 2.2f, 0.5f).Cart();
    }
}
