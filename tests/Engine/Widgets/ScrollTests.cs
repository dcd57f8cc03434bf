namespace Fenggu.Engine.Tests;

public sealed class ScrollTests : StageTest
{
    readonly RecyclingList<Button> list;
    int made, bound;

    public ScrollTests()
    {
        list = Show(new RecyclingList<Button>(90, () => new Button("").With(_ => made++), gap: 10).Sized(600, 1000).At(0, 0));
        Fill(1500);
    }

    void Fill(int count, bool keepOffset = false) => list.Show(count, (row, index) =>
    {
        bound++;
        row.Caption = $"{index}";
        row.Clicked = Tell($"{index}");
    }, keepOffset);

    int[] InView => [.. Player.Clickables().Select(row => int.Parse(row.Caption)).Order()];

    [Theory, InlineData(0, 0, 10), InlineData(150, 1, 11), InlineData(73_450, 734, 11), InlineData(999_999, 1490, 10)]
    public void Any_jump_fills_the_whole_view_from_one_pool(float offset, int first, int count)
    {
        list.Offset = offset;
        Assert.Equal(Enumerable.Range(first, count), InView);
        Assert.Equal(11, made);
    }

    [Fact]
    public void Scrolling_by_one_row_binds_one_row()
    {
        Player.Settle();
        bound = 0;
        list.ScrollTo(110);
        Player.Settle();
        Assert.Equal(1, bound);
    }

    [Fact]
    public void A_shorter_list_leaves_no_row_of_the_longer()
    {
        list.Offset = 5000;
        Fill(3, keepOffset: true);
        Assert.Equal([0, 1, 2], InView);
        Fill(0);
        Assert.Empty(InView);
    }

    [Fact]
    public void Turns_of_the_wheel_add_up()
    {
        Player.Wheel(list, -1);
        Player.Wheel(list, -2);
        Player.Settle();
        Assert.Equal(480, list.Offset);
    }

    [Fact]
    public void Dragging_a_row_scrolls_and_does_not_click_while_a_trembling_click_does()
    {
        Player.Drag(new(100, 650), new(100, 350));
        Assert.Equal(300, list.Offset);
        Player.Drag(new(100, 50), new(104, 54));
        AssertStory("3");
    }

    [Fact]
    public void The_bar_is_taken_ahead_of_the_rows_beneath_it()
    {
        Player.Drag(new(595, 20), new(595, 1200));
        Assert.Equal(1499, InView[^1]);
    }

    [Fact]
    public void Cards_stand_side_by_side()
    {
        list.Columns = 3;
        list.ScrollIntoView(1499);
        Assert.Equal(Enumerable.Range(1470, 30), InView);
    }

    [Fact]
    public void What_is_scrolled_out_cannot_be_clicked_until_the_player_scrolls_to_it()
    {
        list.Destroy();
        Show(new ScrollView { Enumerable.Range(0, 20).Select(i => new Button($"{i}", Tell($"{i}")) { Height = 100 }) }
            .Sized(600, 300).At(0, 0));
        Assert.Equal([0, 1, 2], InView);
        Player.ClickAt(new(100, 450));
        Player.Click("17");
        AssertStory("17");
    }
}
