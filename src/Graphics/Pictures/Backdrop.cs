using Fenggu.Graphics.Landscapes;

namespace Fenggu.Graphics;

/// <summary>
/// The landscape behind the first frame. It is begun before all else, even before the painters have been looked for: its strokes are
/// recorded while the window opens, which then gives its size.
/// </summary>
public sealed class Backdrop(string path, Task<Viewport> window)
{
    readonly Task<(Print, SKImage)> painting = Task.Run(async () =>
    {
        var painter = new LandscapePainter();
        var source = new PictureSource(path, painter, painter.Describe(path)!);
        using var strokes = source.Record(source.Info.Size, Vector2.One);
        var print = Print.Natural(source, (await window).Scale);
        return (print, print.Make(strokes, print.Scale));
    });

    internal string Path { get; } = path;

    internal (Print Print, SKImage Image) Await() => painting.Result;
}
