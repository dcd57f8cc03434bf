using SkiaSharp;

namespace Fenggu.Graphics.Tests;

public sealed class PictureTests : DrawingTest
{
    [Fact]
    public void A_picture_is_painted_once_for_each_size_it_rests_at()
    {
        var card = Show(new Picture("card", 400, 200));
        FinalFrame();
        for (var step = 1; step <= 10; step++)
        {
            card.Position = new(step * 7.3f);
            card.Scale = 1 + step / 20f;
            Frame();
        }
        FinalFrame();
        Assert.Equal([1, 1.5f], Painter.Calls.Select(call => call.Scale));
    }

    [Fact]
    public void A_slow_picture_is_painted_off_the_frame_and_appears_by_itself()
    {
        Show(new Picture("slow", 400, 200));
        Assert.NotEqual(SKColors.Red, At(Frame(), 100, 100));
        Assert.Equal(SKColors.Red, At(FinalFrame(), 100, 100));
        Assert.NotEqual(Environment.CurrentManagedThreadId, Assert.Single(Painter.Calls).Thread);
    }

    [Fact]
    public void A_picture_that_was_painted_ahead_is_there_at_once()
    {
        Show(new Forecast());
        Assert.NotEqual(SKColors.Red, At(FinalFrame(), 100, 100));
        Show(new Picture("card", 400, 200));
        Assert.Equal(SKColors.Red, At(Frame(), 100, 100));
        Assert.NotEqual(Environment.CurrentManagedThreadId, Assert.Single(Painter.Calls).Thread);
    }

    [Fact]
    public void A_mirrored_picture_stays_in_its_box_and_does_not_turn_its_plain_twin()
    {
        Show(new Picture("card", 400, 200) { FlipX = true }.At(200, 0));
        Show(new Picture("card", 400, 200).At(200, 200));
        using var frame = FinalFrame();
        Assert.Equal([SKColors.Blue, SKColors.Red, SKColors.Red], [At(frame, 300, 100), At(frame, 500, 100), At(frame, 300, 300)]);
    }

    [Fact]
    public void What_is_covered_is_not_even_painted()
    {
        Show(new Picture("card", 400, 200));
        var cover = Show(new Cover());
        FinalFrame();
        Assert.Empty(Painter.Calls);
        cover.Active = false;
        Assert.Equal(SKColors.Red, At(FinalFrame(), 100, 100));
    }

    [Fact]
    public void Layers_are_stretched_over_the_first_and_a_lingering_picture_waits_for_them()
    {
        var picture = Show(new Picture("map", 400, 200) { Lingers = true });
        Assert.Equal(SKColors.Red, At(FinalFrame(), 20, 100));
        picture.Path = "map|card";
        Assert.Equal(SKColors.Red, At(Frame(), 20, 100));
        Assert.Equal(SKColors.Lime, At(FinalFrame(), 20, 100));
    }

    [Fact]
    public void Strokes_are_recorded_once_while_in_use_and_outlive_their_release_for_whoever_draws_them()
    {
        var painter = new CountingPainter();
        PictureSource Source() => new("any", painter, new(10, 10));
        var map = Source();
        using var borrowed = map.BorrowStrokes();
        map.BorrowStrokes().Dispose();
        Assert.Equal(1, painter.Paintings);

        for (var others = 0; others < KeptStrokes.Most; others++) Source().BorrowStrokes().Dispose();
        using var bitmap = new SKBitmap(10, 10);
        using (var canvas = new SKCanvas(bitmap)) canvas.DrawPicture(borrowed);
        Assert.Equal(SKColors.Red, bitmap.GetPixel(5, 5));
        map.BorrowStrokes().Dispose();
        Assert.Equal(KeptStrokes.Most + 2, painter.Paintings);
    }

    [Fact]
    public void A_painters_last_strokes_are_let_go_before_he_records_the_next()
    {
        var painter = new CountingPainter();
        PictureSource spring = new("spring", painter, new(10, 10)), summer = new("summer", painter, new(10, 10));
        spring.BorrowStrokes().Dispose();
        summer.BorrowStrokes().Dispose();
        Assert.Null(KeptStrokes.Borrow(spring));
    }

    [Fact]
    public void A_huge_picture_that_only_lingers_is_not_painted_again()
    {
        var map = new Picture("map@spring", 20_000, 10_000) { Lingers = true };
        var camera = Show(new Camera { Center = new(10_000, 5000), Children = { map } });
        FinalFrame();
        Painter.Painted.Clear();
        map.Path = "map@summer";
        camera.Center = new(4000, 5000);
        Assert.Equal(SKColors.Red, At(Frame(), 1000, 700));
        FinalFrame();
        Assert.Equal(["map@summer"], Painter.Painted.Distinct());
    }

    [Fact]
    public void A_backdrop_is_whole_in_the_first_frame_after_it_was_awaited()
    {
        Renderer = new(new PictureLibrary());
        Renderer.Pictures.Expect(new(Backdrops.RiverPass, Task.FromResult(new Viewport(1280, 720))));
        Show(new Picture(Backdrops.RiverPass) { Fit = Fit.Cover });
        Frame();
        Assert.False(Renderer.Pictures.IsPainting);

        Renderer.Pictures.AwaitBackdrop();
        using var first = Frame();
        Assert.False(Stage.NeedsDraw || Renderer.Pictures.IsPainting);
        Renderer = new(new PictureLibrary { Patient = true });
        using var usual = Frame();
        Assert.Equal(At(usual, 1965, 300), At(first, 1965, 300));
    }

    [Fact]
    public void What_a_frame_paints_itself_outlasts_the_slow_pictures_that_come_by()
    {
        Renderer = NewRenderer(budget: 400_000);
        var changing = Show(new Picture("card", 400, 200));
        for (var i = 0; i < 8; i++)
        {
            FinalFrame();
            changing.Path = $"slow@{i}";
        }
        changing.Path = "card";
        FinalFrame();
        Assert.Single(Painter.Painted, "card");
    }

    [Fact]
    public void A_draft_shows_until_the_slow_picture_is_there()
    {
        Show(new Picture("map", 400, 200) { Draft = "card" });
        Assert.Equal(SKColors.Lime, At(Frame(), 20, 100));
        Assert.Equal(SKColors.Red, At(FinalFrame(), 20, 100));
    }

    [Fact]
    public void A_huge_map_appears_without_waiting_for_its_overview()
    {
        Painter.OverviewsMayFinish.Reset();
        Show(new Camera { Center = new(10_000, 5000), Children = { new Picture("map", 20_000, 10_000) } });
        bool IsShown()
        {
            using var frame = Frame();
            return At(frame, 1000, 700) == SKColors.Red;
        }
        var appeared = SpinWait.SpinUntil(IsShown, TimeSpan.FromSeconds(30));
        Painter.OverviewsMayFinish.Set();
        Assert.True(appeared);
        FinalFrame();
        Assert.Equal(1, Painter.Calls[0].Scale);
    }

    [Fact]
    public void A_huge_map_is_painted_only_where_it_is_seen_and_is_sharp_there()
    {
        var camera = Show(new Camera { Center = new(10_000, 5000), Children = { new Picture("map", 20_000, 10_000) } });
        FinalFrame();
        camera.Zoom = 3;
        Assert.Equal(SKColors.Red, At(Frame(), 1000, 700));
        var frame = FinalFrame();
        Assert.Equal((SKColors.Red, SKColors.Blue), (At(frame, 1278, 700), At(frame, 1280, 700)));
        Assert.InRange(Renderer.Pictures.Bytes, 1, 40 << 20);
    }

    [Theory, InlineData("frame", "GRRRBBG"), InlineData("paper", "GRBRBBG")]
    public void A_frame_keeps_its_rim_and_stretches_or_repeats_its_middle(string path, string colors)
    {
        Show(new Picture(path, 680, 400));
        var frame = Frame();
        char Letter(int x) => At(frame, x, 200) switch { { Red: > 250 } => 'R', { Green: > 250 } => 'G', { Blue: > 250 } => 'B', _ => '?' };
        Assert.Equal(colors, string.Concat(new[] { 18, 22, 140, 220, 460, 656, 662 }.Select(Letter)));
    }

    [Fact]
    public void Cover_is_cut_at_the_box_and_flip_and_tint_apply()
    {
        Show(new Picture("card", 200, 200) { Fit = Fit.Cover, FlipX = true, Tint = Color.Rgb(0x80FFFF) });
        var frame = Frame();
        Assert.Equal((SKColors.Blue, new SKColor(0x80, 0, 0)), (At(frame, 2, 100), At(frame, 198, 100)));
        Assert.Equal(At(frame, 900, 900), At(frame, 204, 100));
    }

    [Fact]
    public void The_cache_keeps_its_budget_and_what_is_in_use()
    {
        Renderer = NewRenderer(budget: 300_000);
        Show(new Picture("card", 400, 200));
        var changing = Show(new Picture(null, 400, 200));
        for (var i = 0; i < 20; i++)
        {
            changing.Path = $"card@{i}";
            Frame();
        }
        Assert.InRange(Renderer.Pictures.Bytes, 1, 300_000);
        Assert.Equal(21, Painter.Calls.Count);
    }

    [Theory, InlineData("card", true), InlineData("card@42", true), InlineData("../secret", false), InlineData("broken", false)]
    public void A_file_wins_over_the_painter_but_no_path_leads_out_of_the_folder(string path, bool showsFile)
    {
        using var yellow = new SKBitmap(8, 8);
        yellow.Erase(SKColors.Yellow);
        var png = yellow.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        var pictures = Folder.CreateSubdirectory("pictures").FullName;
        File.WriteAllBytes(Path.Combine(pictures, "card.png"), png);
        File.WriteAllBytes(Path.Combine(pictures, "broken.png"), [1, 2, 3]);
        File.WriteAllBytes(Path.Combine(Folder.FullName, "secret.png"), png);
        Renderer = NewRenderer();
        Show(new Picture(path, 200, 200));
        Assert.Equal(showsFile, At(Frame(), 100, 100) == SKColors.Yellow);
        Assert.Equal(!showsFile, Renderer.UnknownPictures.Contains(path));
    }

    sealed class CountingPainter : IPainter
    {
        public int Paintings { get; private set; }

        public IEnumerable<string> Paths => [];

        public PictureInfo? Describe(string path) => null;

        public void Paint(SKCanvas canvas, string path, SKSize size)
        {
            Paintings++;
            canvas.DrawColor(SKColors.Lime);
            canvas.DrawColor(SKColors.Red);
        }
    }

    sealed class Forecast : Node
    {
        protected override void Draw(ICanvas canvas) => canvas.PaintAhead("card", new(400, 200));
    }

    sealed class Cover : Node
    {
        protected override bool CoversAll => true;
    }
}
