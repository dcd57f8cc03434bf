namespace Fenggu.Graphics.Townscape;

/// <summary>The city scenes, "Texture/City/春_01" to "Texture/City/冬_03": three kinds of town in four seasons.</summary>
sealed class TownPainter : IPainter
{
    public const int Columns = 64, Rows = 30;
    const string Folder = "Texture/City/";

    static readonly Dictionary<string, (TownStyle Style, Func<Diorama, List<Facility>, Town> Found)> Kinds = new()
    {
        ["01"] = (TownStyle.Northern, (diorama, facilities) => new FrontierTown(diorama, facilities)),
        ["02"] = (TownStyle.Southern, (diorama, facilities) => new RiverTown(diorama, facilities)),
        ["03"] = (TownStyle.Royal, (diorama, facilities) => new HillCapital(diorama, facilities)),
    };

    public IEnumerable<string> Paths => from kind in Kinds.Keys from season in Palette.SeasonNames select $"{Folder}{season}_{kind}";

    public PictureInfo? Describe(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && Paths.Contains(path)
            ? new(Columns * Diorama.Cell, Rows * Diorama.Cell) { Slow = true }
            : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var (kind, palette) = (path[^2..], Palette.Named(path[Folder.Length])!);
        // The plan's columns meet those of the scene at the south wall.
        var anchor = new Vector2(-Diorama.Slant * Town.SouthWall * Diorama.Cell, size.Height);
        using var brush = new Brush(canvas);
        using var diorama = new Diorama(brush, palette, Kinds[kind].Style, kind, anchor);
        canvas.ClipRect(SKRect.Create(size));
        Kinds[kind].Found(diorama, Facility.Of(kind)).Paint(size);
    }
}
