namespace Fenggu.Graphics.Townscape;

/// <summary>The city scenes: "Texture/City/春_许昌" without an owner, "Texture/City/春_许昌@#34549B曹" under his colour and mark.</summary>
sealed class TownPainter : IPainter
{
    public const int Columns = 64, Rows = 30;
    const string Folder = "Texture/City/";
    const int ColorLength = 7;

    static readonly Dictionary<string, Func<Diorama, TownFace, Town>> Plans = new()
    {
        ["01"] = (diorama, face) => new FrontierTown(diorama, face),
        ["02"] = (diorama, face) => new RiverTown(diorama, face),
        ["03"] = (diorama, face) => new HillCapital(diorama, face),
    };

    /// <summary>Every city once, the seasons taking turns.</summary>
    public IEnumerable<string> Paths =>
        TownFace.All.Keys.Select((city, index) => $"{Folder}{Palette.SeasonNames[index % Palette.SeasonNames.Length]}_{city}");

    public PictureInfo? Describe(string path) =>
        Read(path) == null ? null : new(Columns * Diorama.Cell, Rows * Diorama.Cell) { Slow = true };

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var (season, face, owner) = Read(path)!.Value;
        var livery = owner.Length >= ColorLength && Color.TryParse(owner.AsSpan(0, ColorLength), out var cloth)
            ? (cloth, owner[ColorLength..])
            : (Pigments.Hemp, "");
        // The plan's columns meet those of the scene at the south wall.
        var anchor = new Vector2(-Diorama.Slant * Town.SouthWall * Diorama.Cell, size.Height);
        using var brush = new Brush(canvas);
        using var diorama = new Diorama(brush, face.PaletteIn(season), face.Style with { Livery = livery }, face.City, anchor);
        canvas.ClipRect(SKRect.Create(size));
        Plans[face.Plan](diorama, face).Paint(size);
    }

    static (Season Season, TownFace Face, string Owner)? Read(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal)
        && path[Folder.Length..].Split(['_', '@'], 3) is [var sign, var city, .. var rest]
        && Palette.Named(sign) is { } palette && TownFace.All.TryGetValue(city, out var face)
            ? (palette.Season, face, string.Concat(rest))
            : null;
}
