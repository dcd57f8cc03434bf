using Fenggu.Graphics;

namespace Fenggu.Tools;

/// <summary>A painter's pictures side by side with their names, on as many pages as they need.</summary>
static class ContactSheet
{
    const int MostOnAPage = 60;
    const float CaptionHeight = 40, Gap = 14;

    public static IEnumerable<Sample> Of(IPainter painter)
    {
        var paths = painter.Paths.ToArray();
        var areLarge = paths.Length > 0 && painter.Describe(paths[0]) is { Width: >= 1600 };
        var pages = paths.Chunk(areLarge ? 4 : MostOnAPage).ToList();
        var name = "sheet-" + painter.GetType().Name.Replace("Painter", "").ToLowerInvariant();
        return pages.Select((page, i) => new Sample(pages.Count > 1 ? $"{name}-{i + 1:00}" : name, 0, () => Page(painter, page)));
    }

    static Node Page(IPainter painter, string[] paths)
    {
        var shape = painter.Describe(paths[0])?.Size ?? Vector2.One;
        Vector2 Cell(int columns) =>
            (Stage.Canvas.Size - new Vector2(Gap)) / new Vector2(columns, (paths.Length + columns - 1) / columns)
            - new Vector2(Gap, Gap + CaptionHeight);
        var best = Enumerable.Range(1, paths.Length).MaxBy(columns => Math.Min(Cell(columns).X / shape.X, Cell(columns).Y / shape.Y));
        return new Grid(best, Gap)
        {
            Padding = Gap,
            Background = Color.Rgb(0xCFBF9C),
            Children = { paths.Select(path => Entry(path, Cell(best).Y)) },
        };
    }

    static VBox Entry(string path, float height) => new()
    {
        new Picture(path, height: height),
        new Text(string.Join('/', path.Split('/').Skip(2).DefaultIfEmpty(path)), 28)
        {
            Height = CaptionHeight, Align = Align.Center, ShrinkToFit = true, ReadsMarks = false,
        },
    };
}
