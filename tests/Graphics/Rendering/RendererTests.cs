using SkiaSharp;

namespace Fenggu.Graphics.Tests;

public sealed class RendererTests : DrawingTest
{
    [Theory, InlineData(1000, 1000), InlineData(2000, 500)]
    public void The_canvas_sits_in_the_middle_of_any_window_and_nothing_spills_on_the_margins(int width, int height)
    {
        Show(new Box(Color.Black) { Scale = 5 });
        var viewport = new Viewport(width, height);
        using var frame = SKBitmap.FromImage(Renderer.Snapshot(Stage, width, height));
        var corner = viewport.ToPixels(Vector2.Zero);
        Assert.Equal(SKColors.Black, frame.GetPixel((int)corner.X, (int)corner.Y));
        Assert.NotEqual(SKColors.Black, frame.GetPixel(0, 0));
        Assert.True(Vector2.Distance(Stage.Canvas.Center, viewport.ToCanvas(new Vector2(width, height) / 2)) < 2);
    }

    [Fact]
    public void Opacity_multiplies_down_the_tree_and_clips_hold()
    {
        var half = new Box(Color.White) { Opacity = 0.5f, Width = 400, Height = 400 };
        Show(new Box(Color.Black) { new Stack { Opacity = 0.5f, Clip = true, Width = 200, Height = 200, Children = { half } } });
        var frame = Frame();
        Assert.InRange(At(frame, 100, 100).Red, 62, 66);
        Assert.Equal(SKColors.Black, At(frame, 300, 100));
    }

    [Theory, InlineData(90), InlineData(90.4f), InlineData(91)]
    public void A_text_field_shows_all_of_its_ground_wherever_its_edge_falls_between_pixels(float height)
    {
        Show(new Box(Color.Black));
        Show(new TextField { Background = Color.White, Width = 400, Height = height });
        var frame = Frame();
        var rows = Enumerable.Range(0, 60).Sum(y => frame.GetPixel(100, y).Red / 255f);
        Assert.Equal(height / 2, rows, 0.05f);
    }

    [Fact]
    public void Only_a_real_change_asks_for_a_frame()
    {
        var text = Show(new Text("建安"));
        var hidden = Show(new Box { Active = false });
        text.EveryFrame(() =>
        {
            text.Value = "建安";
            text.Position = Vector2.Zero;
        });
        hidden.FadeTo(0, 1);
        FinalFrame();
        new Driver().Advance(5);
        Assert.False(Stage.NeedsDraw);
        text.Color = Color.White;
        Assert.True(Stage.NeedsDraw);
    }

    [Fact]
    public void Letters_appear_one_by_one_inside_the_box_that_was_measured()
    {
        Stage.Root.Background = Color.White;
        var text = Show(new Text("国国", 200, Color.Black) { VisibleCharacters = 1 }.At(400, 400));
        var frame = Frame();
        var ink = (from y in Enumerable.Range(0, 720)
                   from x in Enumerable.Range(0, 1280)
                   where frame.GetPixel(x, y).Red < 128
                   select new Vector2(x, y) * 2).ToList();
        var inked = Rect.Between(ink.Aggregate(Vector2.Min), ink.Aggregate(Vector2.Max));
        Assert.True((text.Bounds with { Width = 200 }).Contains(inked), $"{inked} in {text.Bounds}");
        Assert.InRange(inked.Center.Y - text.Bounds.Center.Y, -12, 12);
    }

    [Fact]
    public void After_zooming_and_tinting_the_screen_comes_to_rest_as_if_it_had_always_been_so()
    {
        Picture Card() => new("card", 600, 300) { Anchor = Anchor.Center, Children = { new Text("洛阳", 90) { Outline = Color.White } } };
        void Change(Picture card, float part)
        {
            card.Scale = 1 + part / 3;
            card.Tint = Color.Lerp(Color.White, Color.Black, part / 2);
        }

        var moving = Show(Card());
        for (var step = 0; step <= 5; step++)
        {
            Change(moving, step / 5f);
            Frame();
        }
        var rested = FinalFrame();
        moving.Destroy();
        Renderer = NewRenderer();
        Renderer.Pictures.Patient = true;
        Change(Show(Card()), 1);
        Assert.True(rested.Bytes.SequenceEqual(Frame().Bytes));
    }

    [Fact]
    public void A_character_that_the_brush_lacks_comes_from_another_font()
    {
        Show(new Text("傕汜彧惇郃★") { Face = FontFace.Brush });
        Frame();
        Assert.Empty(Renderer.MissingGlyphs);
    }
}
