namespace Fenggu.Engine;

public partial class Text
{
    (List<Glyph>? Glyphs, Rect Area) linksLaidFor;

    /// <summary>
    /// Asked for the words of each span, from one tag to the next: what a click on them does, or null for nothing.
    /// Clicks beside the links pass through. Not for vertical text.
    /// </summary>
    public Func<string, Action?>? Links { get; set => Reset(ref field, value); }

    void LayLinks()
    {
        // Adding a link asks for another layout, which must leave it be.
        if (Links == null && linksLaidFor.Glyphs == null || linksLaidFor == (Glyphs, area)) return;
        linksLaidFor = (Glyphs, area);
        foreach (var old in Children.OfType<TextLink>().ToArray()) old.Destroy();
        foreach (var span in Runs.GroupBy(run => run.Span))
        {
            var words = string.Concat(span.SelectMany(run => run.CodePoints).Select(char.ConvertFromUtf32));
            if (Links?.Invoke(words) is not { } follow) continue;
            foreach (var run in span)
            {
                var box = TextBlock.BoxOf(run);
                var link = new TextLink(this, span.Key, run.Color) { AccessibleName = words, Clicked = follow };
                Add(link.Sized(box.Width, box.Height)).Position = box.TopLeft - area.TopLeft;
            }
        }
    }
}
