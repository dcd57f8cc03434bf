namespace Fenggu.Engine.Tests;

public sealed class TextTests : StageTest
{
    [Theory]
    [InlineData("对酒当歌人生几何", "对酒当歌|人生几何")]
    [InlineData("对酒当歌，人生", "对酒当|歌，人生")]
    [InlineData("须歇息3天", "须歇息|3天")]
    [InlineData("他说好啊］．走了", "他说好|啊］．走|了")]
    [InlineData("他说好［啊走了", "他说好|［啊走了")]
    [InlineData("他说好啊。」走了", "他说好|啊。」走|了")]
    [InlineData("曹操说「好」", "曹操说|「好」")]
    [InlineData("赏金共15000", "赏金共|15000")]
    [InlineData("甲\n\n乙", "甲||乙")]
    [InlineData("……………………", "…………|…………")]
    [InlineData("一<size=80>二三</size>四", "一二|三四")]
    public void Lines_break_as_Chinese_does(string value, string lines) =>
        Assert.Equal(lines, string.Join('|', Show(new Text(value) { Width = 160 }).Lines));

    [Theory]
    [InlineData("信与不信都由你，不禳要应验。", "信与不信都由你，|不禳要应验。")]
    [InlineData("他竟当真来了！这可怎么办。", "他竟当真来了！|这可怎么办。")]
    [InlineData("信，与不信都由你不禳要应验。", "信，与不信都由你不禳|要应验。")]
    [InlineData("所在部队的士气损失，减少25%。", "所在部队的士气损失，|减少25%。")]
    [InlineData("不禳便要应\n验。", "不禳便要应|验。")]
    [InlineData("信与不信都由你不禳便也要应验。往后无事", "信与不信都由你不禳便也要|应验。往后无事")]
    public void A_word_or_two_never_stand_alone_on_a_paragraphs_last_line(string value, string lines) =>
        Assert.Equal(lines, string.Join('|', Show(new Text(value) { Width = 480 }).Lines));

    [Theory]
    [InlineData("<color=#AB4848><b>红</b></color>[em1]重[/em1]", "红重")]
    [InlineData("武艺<80 且 [甲] 谋略>60", "武艺<80 且 [甲] 谋略>60")]
    [InlineData("<color=红>字", "<color=红>字")]
    [InlineData("多余的</b>结尾<", "多余的结尾<")]
    public void Only_real_marks_disappear(string value, string shown) => Assert.Equal(shown, Marks.Strip(value));

    [Fact]
    public void A_linked_span_is_clicked_on_each_of_its_lines_and_what_is_beside_it_is_not()
    {
        var text = new Text("昨日见[em1]诸葛亮[/em1][em1]关羽[/em1][em1]宝刀[/em1]") { Width = 180, Padding = 10, Anchor = Anchor.TopLeft };
        text.Links = words => words is "诸葛亮" or "关羽" ? Tell(words) : null;
        Show(new Stack { Clicked = Tell("beside"), Children = { text } });
        foreach (var (column, line) in new[] { (2, 0), (3, 0), (1, 1), (2, 1), (0, 2) })
            Player.ClickAt(new(30 + 40 * column, 34 + 58 * line));
        text.Value = "昨日见过他";
        Player.ClickAt(new(150, 34));
        AssertStory("beside 诸葛亮 诸葛亮 关羽 beside beside");
    }

    [Fact]
    public void Marks_nest_and_end_in_any_order()
    {
        var red = Color.Rgb(0xFF0000);
        var gold = Color.Rgb(0xC9A35A);
        Marks.Emphasis[11] = gold;
        var styles = Marks.Parse("<color=#FF0000>a<b>[em11]b[/em11]c</color>d</b>e", new(40, false, null))
            .Select(glyph => glyph.Style with { Span = 0 });
        Assert.Equal([new(40, false, red), new(40, true, gold), new(40, true, red), new(40, true, null), new(40, false, null)], styles);
    }

    [Theory]
    [InlineData("点「地图」，去", 6.5f)]
    [InlineData("他道：「好。」", 6f)]
    [InlineData("好，好。去", 5f)]
    public void Marks_in_a_row_leave_no_gap_between_them(string value, float squares) =>
        Assert.Equal(40 * squares, Show(new Text(value) { Wrap = false, Anchor = Anchor.TopLeft }).Size.X, 0.01);

    [Theory, InlineData(6, false, true), InlineData(6, true, false), InlineData(10, true, false), InlineData(11, true, true)]
    public void Text_shrinks_to_half_and_no_further(int characters, bool shrinks, bool isCutOff) =>
        Assert.Equal(isCutOff, Show(new Text(new('字', characters)) { Width = 200, Wrap = false, ShrinkToFit = shrinks }).IsCutOff);

    [Fact]
    public void Vertical_text_wraps_at_its_height()
    {
        var verse = Show(new Text("月明星稀乌鹊南飞") { Vertical = true, Height = 160, Anchor = Anchor.Center });
        Assert.Equal(["月明星稀", "乌鹊南飞"], verse.Lines);
        Assert.Equal(58 + 48, verse.Size.X, 0.01);
    }

    [Fact]
    public void Typing_counts_characters_not_marks_and_can_be_cut_short()
    {
        var text = Show(new Text("<b>一二三四五</b>六七八九十"));
        text.Reveal(charactersPerSecond: 10).Then(Tell("done"));
        Player.Advance(0.44f);
        Assert.Equal(4, text.VisibleCharacters);
        text.FinishReveal();
        Assert.True(text.VisibleCharacters >= 10 && !text.IsRevealing);
        AssertStory("done");
    }
}
