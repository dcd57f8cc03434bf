using SkiaSharp;

namespace Fenggu.Graphics.Tests;

/// <summary>A stage drawn at half size, with a painter of test cards: red on the left, blue on the right, a green rim of 20.</summary>
public abstract class DrawingTest : IDisposable
{
    protected DrawingTest() => Renderer = NewRenderer();

    protected Stage Stage { get; } = Stage.Reset();

    protected CardPainter Painter { get; } = new();

    protected Renderer Renderer { get; set; }

    protected DirectoryInfo Folder { get; } = Directory.CreateTempSubdirectory();

    public void Dispose() => Folder.Delete(recursive: true);

    protected Renderer NewRenderer(long budget = PictureLibrary.DefaultBudget) =>
        new(new PictureLibrary(new(new(Path.Combine(Folder.FullName, "pictures")), [Painter]), budget));

    protected T Show<T>(T node) where T : Node => Stage.Layer(0).Add(node);

    protected SKBitmap Frame()
    {
        using var image = Renderer.Snapshot(Stage, 1280, 720);
        return SKBitmap.FromImage(image);
    }

    /// <summary>Draws as the window does, until nothing more is to come.</summary>
    protected SKBitmap FinalFrame()
    {
        var frame = Frame();
        var deadline = DateTime.UtcNow.AddSeconds(60);
        while (Stage.NeedsDraw || Renderer.Pictures.IsPainting)
        {
            Assert.True(DateTime.UtcNow < deadline, "the screen never comes to rest");
            Thread.Sleep(10);
            frame.Dispose();
            frame = Frame();
        }
        return frame;
    }

    protected static SKColor At(SKBitmap frame, float x, float y) => frame.GetPixel((int)(x / 2), (int)(y / 2));

    protected sealed class CardPainter : IPainter
    {
        public List<(float Scale, int Thread)> Calls { get; } = [];

        public List<string> Painted { get; } = [];

        /// <summary>While it is reset, a painting at a small scale doesn't finish.</summary>
        public ManualResetEventSlim OverviewsMayFinish { get; } = new(true);

        public IEnumerable<string> Paths => [];

        public PictureInfo? Describe(string path) => path.Split('@')[0] switch
        {
            "card" => new(200, 100),
            "slow" => new(200, 100) { Slow = true },
            "frame" => new(200, 100) { Slice = 20 },
            "paper" => new(200, 100) { Slice = 20, Tiled = true },
            "map" => new(20_000, 10_000) { Slow = true },
            _ => null,
        };

        public void Paint(SKCanvas canvas, string path, SKSize size)
        {
            Painted.Add(path);
            Calls.Add((canvas.TotalMatrix.ScaleX, Environment.CurrentManagedThreadId));
            if (canvas.TotalMatrix.ScaleX < 0.1f) OverviewsMayFinish.Wait();
            canvas.DrawRect(SKRect.Create(size), new() { Color = SKColors.Lime });
            canvas.DrawRect(new(20, 20, size.Width / 2, size.Height - 20), new() { Color = SKColors.Red });
            canvas.DrawRect(new(size.Width / 2, 20, size.Width - 20, size.Height - 20), new() { Color = SKColors.Blue });
        }
    }
}
