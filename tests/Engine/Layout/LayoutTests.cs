namespace Fenggu.Engine.Tests;

public sealed class LayoutTests : StageTest
{
    static Node Block(float? width = null, float? height = null) => new() { Width = width, Height = height };

    static Rect[] Boxes(Node parent) => [.. parent.Children.Where(child => child.Active).Select(child => child.Bounds)];

    [Fact]
    public void A_row_shares_what_its_fixed_children_leave()
    {
        var row = Show(new HBox(10) { Block(100, 40), Block(height: 20).Grown(), Block(height: 20).Grown(3) }
            .Sized(560).Padded(20).At(0, 0));
        Assert.Equal([new(20, 20, 100, 40), new(130, 30, 100, 20), new(240, 30, 300, 20)], Boxes(row));
        Assert.Equal(new(560, 80), row.Size);
    }

    [Fact]
    public void A_column_follows_the_height_of_its_text_and_forgets_what_is_switched_off_or_gone()
    {
        var text = new Text("一二三四五");
        var hidden = Block(height: 100);
        var last = Block(height: 10);
        Show(new VBox(10) { text, hidden, last }.Sized(200).At(0, 0));
        Assert.Equal(48 + 10 + 100 + 10, last.Bounds.Y, 0.01);
        text.Value = "一二三四五六";
        hidden.Active = false;
        Assert.Equal(58 + 48 + 10, last.Bounds.Y, 0.01);
        text.Destroy();
        Assert.Equal(0, last.Bounds.Y);
    }

    [Fact]
    public void Text_in_a_row_leaves_room_for_a_fixed_neighbour_that_follows()
    {
        var text = new Text("一二三四五六七八");
        var row = Show(new HBox { text, Block(100, 10) }.Sized(300).At(0, 0));
        Assert.Equal(["一二三四五", "六七八"], text.Lines);
        Assert.Equal(300, row.Children[1].Bounds.Right);
    }

    [Theory]
    [InlineData(Align.Start, 0, 110), InlineData(Align.Center, 145, 255)]
    [InlineData(Align.End, 290, 400), InlineData(Align.Stretch, 0, 400)]
    public void Spare_room_goes_where_the_row_is_told(Align justify, float first, float second)
    {
        var row = Show(new HBox(10) { Justify = justify, Width = 500, Children = { Block(100, 10), Block(100, 10) } });
        Assert.Equal([first, second], Boxes(row).Select(box => box.X));
    }

    [Theory]
    [InlineData(Anchor.TopLeft, 0, 0, 100), InlineData(Anchor.Center, 1230, 695, 100)]
    [InlineData(Anchor.BottomRight, 2460, 1390, 100), InlineData(Anchor.BottomEdge, 0, 1390, 2560)]
    public void Anchors_pin_a_node_in_a_stack(Anchor anchor, float x, float y, float width) =>
        Assert.Equal(new(x, y, width, 50), Show(new Node { MinWidth = 100, Height = 50, Anchor = anchor }).Bounds);

    [Fact]
    public void An_anchored_child_floats_over_a_padded_column()
    {
        var badge = Block(20, 20).Anchored(Anchor.TopRight, 5, -5);
        var column = Show(new VBox { Block(100, 100), badge }.Padded(30).At(0, 0));
        Assert.Equal(new(160, 160), column.Size);
        Assert.Equal(new(145, -5, 20, 20), badge.Bounds);
    }

    [Fact]
    public void A_grid_makes_each_row_as_high_as_its_highest()
    {
        var grid = Show(new Grid(2, 10) { Block(height: 30), Block(height: 50), Block(height: 20) }.Sized(210).At(0, 0));
        Assert.Equal([new(0, 0, 100, 30), new(110, 0, 100, 50), new(0, 60, 100, 20)], Boxes(grid));
        Assert.Equal(80, grid.Size.Y);
    }

    [Fact]
    public void Chips_go_on_in_a_new_line()
    {
        var chips = Show(new WrapBox(10) { Block(100, 30), Block(100, 30), Block(50, 30) }.Sized(210).At(0, 0));
        Assert.Equal([new(0, 0), new(110, 0), new(0, 40)], Boxes(chips).Select(box => box.TopLeft));
    }

    [Fact]
    public void A_window_higher_than_the_canvas_squeezes_its_scroll_view_and_keeps_its_buttons()
    {
        var view = new ScrollView { Block(500, 5000) }.Grown();
        var buttons = Block(height: 100);
        Show(new VBox { view, buttons }.Anchored(Anchor.Center));
        Assert.Equal(Stage.Height, buttons.Bounds.Bottom);
        Assert.Equal(5000 - 1340, view.MaxOffset);
    }

    [Fact]
    public void A_marker_scales_about_the_point_it_stands_on()
    {
        var marker = Block(40, 100).At(500, 300, Anchor.Bottom);
        Show(new Node { marker });
        marker.Scale = 2;
        Assert.Equal(new(460, 100, 80, 200), marker.Bounds);
    }
}
