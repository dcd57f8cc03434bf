namespace Fenggu.Graphics.Townscape;

/// <summary>The city scenes.</summary>
sealed class TownPainter : IPainter
{
    public const int Columns = 64, Rows = 30;

    static readonly Dictionary<string, Func<Diorama, TownFace, Town>> Plans = new()
    {
        ["01"] = (diorama, face) => new FrontierTown(diorama, face),
        ["02"] = (diorama, face) => new RiverTown(diorama, face),
        ["03"] = (diorama, face) => new HillCapital(diorama, face),
    };

    /// <summary>Every city once, the seasons taking turns.</summary>
    public IEnumerable<string> Paths =>
        TownFace.All.Keys.Select((city, index) => new CityPicture($"{Palette.SeasonNames[index % Palette.SeasonNames.Length]}", city).Path);

    public PictureInfo? Describe(string path) =>
        CityPicture.Read(path) is { } city && Palette.Named(city.Season) != null && TownFace.All.ContainsKey(city.City)
            ? new(Columns * Diorama.Cell, Rows * Diorama.Cell) { Slow = true }
            : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var city = CityPicture.Read(path)!;
        var face = TownFace.All[city.City];
        var palette = face.PaletteIn(Palette.Named(city.Season)!.Season);
        var style = face.Style with { Livery = city.Banner ?? (Pigments.Hemp, "") };
        // The plan's columns meet those of the scene at the south wall.
        var anchor = new Vector2(-Diorama.Slant * Town.SouthWall * Diorama.Cell, size.Height);
        using var brush = new Brush(canvas);
        using var diorama = new Diorama(brush, palette, style, face.City, anchor);
        canvas.ClipRect(SKRect.Create(size));
        Plans[face.Plan](diorama, face).Paint(size);
    }
}
