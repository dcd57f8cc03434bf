namespace Fenggu.Graphics;

/// <summary>Knows who makes the picture of a path: a file if there is one, else the first painter that owns the path.</summary>
public sealed class PictureCatalogue(PictureFiles files, IReadOnlyList<IPainter> painters)
{
    readonly Dictionary<string, PictureSource?> sources = [];

    /// <summary>The files in `content/pictures` and all painters of this project.</summary>
    public static PictureCatalogue Shipped => field ??= new(new(Assets.PathOf("pictures")), FindPainters());

    /// <summary>All painters alone, for when the content can't be found.</summary>
    public static PictureCatalogue WithoutFiles => new(new(""), FindPainters());

    public IReadOnlyList<IPainter> Painters => painters;

    public PictureInfo? Describe(string path) => Find(path)?.Info;

    /// <summary>Lets every painter make a small picture in the background, and keeps none.</summary>
    public Task TryBrushes() => Task.Run(() =>
    {
        foreach (var painter in painters) Guard.Run(painter, TryBrush);
    });

    /// <summary>Lets the painters get ready in the background: for a moment when nothing else is being painted.</summary>
    public Task Prepare() => Task.Run(() =>
    {
        foreach (var painter in painters)
            lock (painter) Guard.Run(painter.Prepare);
    });

    internal PictureSource? Find(string path) => sources.GetOrAdd(path, Search);

    // A painter's first picture takes many times as long as the next, and for a quick one the frame would wait.
    static void TryBrush(IPainter painter)
    {
        if (painter.Paths.FirstOrDefault() is { } path && painter.Describe(path) is { Slow: false } info)
            Print.Natural(new(path, painter, info), scale: 0.5f).Make().Dispose();
    }

    PictureSource? Search(string path)
    {
        if (LayeredPicture.Read(path) is { } layered) return Layers.Of(path, Find(layered.Ground), Find(layered.Cover));
        var painted = painters.Select(painter => painter.Describe(path) is { } info ? new PictureSource(path, painter, info) : null)
            .FirstOrDefault(source => source != null);
        if (files.Describe(path) is not { } file) return painted;

        // A file that replaces a frame is cut the way the frame was.
        var replacesFrame = painted != null && painted.Info.Slice != default;
        return new(path, files, replacesFrame ? painted!.Info with { Outset = 0, AnySize = false } : file);
    }

    static List<IPainter> FindPainters() =>
    [
        .. typeof(IPainter).Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IPainter)))
            .Where(type => type != typeof(PictureFiles) && type != typeof(Layers))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (IPainter)Activator.CreateInstance(type)!),
    ];
}
