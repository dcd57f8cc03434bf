using System.Numerics;

namespace Fenggu.Engine;

/// <summary>One line for the player to type in.</summary>
public partial class TextField : Node
{
    const float BlinkSeconds = 0.55f;

    string composing = "";
    Job? blink;
    bool caretLit;

    public TextField(string placeholder = "", Action<string>? changed = null)
    {
        Placeholder = placeholder;
        Changed = changed;
        Background = DefaultBackground;
        Padding = (20, 14);
        MinWidth = 240;
    }

    public static Surface DefaultBackground { get; set; } = new(Color.Rgb(0xF8F0DC), 8, Color.Rgb(0x8A6A3F));

    public string Placeholder { get; set => Repaint(ref field, value); }
    public float FontSize { get; set => Relayout(ref field, value); } = Text.DefaultSize;
    public bool IsFocused { get; private set; }

    /// <summary>The caret on the canvas: where an input method shows its candidates.</summary>
    public Rect CaretBounds =>
        Rect.Between(ToCanvas(Caret.TopLeft - new Vector2(Scrolled, 0)), ToCanvas(Caret.BottomRight - new Vector2(Scrolled, 0)));

    internal override bool TakesClicks => true;
    internal override bool TakesDrags => true;

    Rect Inner => LocalBounds.Inset(Padding);

    Rect Caret => Span(WidthOf(value[..caret] + composing), 3);

    float Scrolled => IsFocused ? Math.Max(0, Caret.Right - Inner.Right) : 0;

    static Color Ink => Text.DefaultColor;

    protected override Vector2 MeasureContent(float availableWidth) => new(0, FontSize * TextBlock.LineBox);

    protected override void Draw(ICanvas canvas)
    {
        // Only the words are cut off: with the whole field clipped to full pixels its lower edge would be lost.
        canvas.Push(Matrix3x2.CreateTranslation(-Scrolled, 0), clip: LocalBounds with { X = Scrolled });
        if (IsFocused) canvas.DrawBox(Span(WidthOf(value[..SelectionStart]), WidthOf(Selection)), Ink.WithAlpha(0.22f));
        var shown = value.Insert(caret, composing);
        var glyphs = Marks.Parse(shown == "" ? Placeholder : shown, new(FontSize, false, null), readMarks: false);
        var line = new TextBlock(glyphs, FontSize, new(FontFace.Regular, 1, 0, false), float.PositiveInfinity);
        foreach (var run in line.Set(Inner, new(0, 0.5f)))
            canvas.DrawGlyphs(run, run.CodePoints.Length, shown == "" ? Ink.WithAlpha(0.4f) : Ink);
        if (composing != "") canvas.DrawBox(Span(WidthOf(value[..caret]), WidthOf(composing)) with { Y = Caret.Bottom, Height = 2 }, Ink);
        if (IsFocused && caretLit) canvas.DrawBox(Caret, Ink);
        canvas.Pop();
    }

    internal override void HandleClick(Vector2 point) => MoveCaret(IndexAt(point), select: false);

    internal override void HandleDrag(Drag drag)
    {
        if (drag.Phase == DragPhase.Began) MoveCaret(IndexAt(ToLocal(drag.Start)), select: false);
        MoveCaret(IndexAt(ToLocal(drag.Point)), select: true);
    }

    internal void SetFocused(bool focused)
    {
        IsFocused = focused;
        caretLit = focused;
        composing = "";
        blink?.Stop();
        if (focused) blink = Every(BlinkSeconds, () => Repaint(ref caretLit, !caretLit));
        Redraw();
    }

    internal void Compose(string text) => Repaint(ref composing, text);

    Rect Span(float from, float width) => new(Inner.X + from, Inner.Center.Y - FontSize * 0.55f, width, FontSize * 1.1f);

    float WidthOf(string text) => text.EnumerateRunes().Sum(rune => Text.Typesetter.Advance(rune.Value, FontFace.Regular)) * FontSize;

    int IndexAt(Vector2 point) =>
        Enumerable.Range(0, value.Length + 1).Where(IsBetweenCharacters)
            .MinBy(index => Math.Abs(Inner.X + WidthOf(value[..index]) - Scrolled - point.X));
}
