namespace Fenggu.Graphics.Icons;

/// <summary>A painter whose pictures are motifs, each entered under its path.</summary>
abstract class IconPainter : IPainter
{
    const float UnitsToACanvasUnit = 1.4f;

    static readonly SKRect Square = new(-106, -106, 106, 106);

    readonly OrderedDictionary<string, (Motif Motif, Finish Finish, SKRect View)> plates = [];

    public IEnumerable<string> Paths => plates.Keys;

    /// <summary>A page of icons is painted off the frame and fades in; the frames of a movement must be there at once.</summary>
    protected virtual bool PaintsFrames => false;

    public PictureInfo? Describe(string path) =>
        plates.TryGetValue(path, out var plate)
            ? new(plate.View.Width / UnitsToACanvasUnit, plate.View.Height / UnitsToACanvasUnit) { Slow = !PaintsFrames }
            : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var (motif, finish, view) = plates[path];
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Scale(size.Width / view.Width, size.Height / view.Height);
        canvas.Translate(-view.Left, -view.Top);
        using var varnish = finish.ToPaint();
        canvas.SaveLayer(view, varnish);
        using var pen = new Pen(canvas);
        motif(pen);
    }

    /// <param name="view">The part of the drawing that the picture shows.</param>
    protected void AddPicture(string path, Motif motif, Finish finish, SKRect? view = null) =>
        plates.Add(path, (motif, finish, view ?? Square));

    protected void Add(PictureFolder folder, Dictionary<string, Motif> motifs, Finish finish = Finish.Shadowed, SKRect? view = null)
    {
        foreach (var (name, motif) in motifs) AddPicture(folder.PathOf(name), motif, finish, view);
    }
}
