using System.Numerics;

namespace Fenggu.Engine;

/// <summary>Text with <see cref="Marks"/>, wrapped to the width it is given.</summary>
public partial class Text : Node
{
    const float SmallestShrink = 0.5f;

    List<Glyph>? glyphs;
    TextBlock? block;
    List<GlyphRun>? runs;
    Rect area;

    public Text(string value = "", float? size = null, Color? color = null)
    {
        Value = value;
        FontSize = size ?? DefaultSize;
        Color = color ?? DefaultColor;
    }

    public static ITypesetter Typesetter { get; set; } = new PlainTypesetter();
    public static float DefaultSize { get; set; } = 40;
    public static Color DefaultColor { get; set; } = Color.Rgb(0x2B2118);

    public string Value { get; set => Reset(ref field, value ?? ""); }
    public float FontSize { get; set => Reset(ref field, value); }
    public bool Bold { get; set => Reset(ref field, value); }
    public FontFace Face { get; set => Reset(ref field, value); }
    public Color Color { get; set => Repaint(ref field, value); }
    public Color Outline { get; set => Repaint(ref field, value); }
    public float OutlineWidth { get; set => Repaint(ref field, value); } = 3;
    public Color Shadow { get; set => Repaint(ref field, value); }
    public Align Align { get; set => Reset(ref field, value); }

    /// <summary>In a box higher than the text. Left alone: at the top, but in the middle once <see cref="Align"/> is set.</summary>
    public Align VerticalAlign { get; set => Reset(ref field, value); }

    /// <summary>From line to line, as a part of the font size.</summary>
    public float LineSpacing { get; set => Reset(ref field, value); } = 1.45f;
    public float LetterSpacing { get; set => Reset(ref field, value); }
    public bool Wrap { get; set => Reset(ref field, value); } = true;

    /// <summary>Top to bottom, in columns from the right; wraps at a fixed `Height`.</summary>
    public bool Vertical { get; set => Reset(ref field, value); }

    /// <summary>Makes the letters smaller, down to half, until the text fits its box.</summary>
    public bool ShrinkToFit { get; set => Reset(ref field, value); }

    /// <summary>Off for what the player typed, which is shown as it stands.</summary>
    public bool ReadsMarks { get; set => Reset(ref field, value); } = true;

    public string PlainText => ReadsMarks ? Marks.Strip(Value) : Value;

    /// <summary>The text needs more room than its box has.</summary>
    public bool IsCutOff => !Block.FitsInto(area.Size);

    public IReadOnlyList<string> Lines => [.. Block.Lines];

    public override string ToString() => $"{GetType().Name}「{PlainText}」";

    protected override Vector2 MeasureContent(float availableWidth) =>
        Break(new(availableWidth, (Height ?? MaxHeight) - Padding.Total.Y), 1).Size;

    protected override void ArrangeContent(Rect inner)
    {
        area = inner;
        block = null;
        runs = null;
        LayLinks();
        base.ArrangeContent(inner);
    }

    protected override void Draw(ICanvas canvas)
    {
        if (Value.Length == 0) return;
        if (Shadow.A > 0)
        {
            canvas.Push(Matrix3x2.CreateTranslation(new(FontSize / 20)));
            DrawRuns(canvas, Shadow, default);
            canvas.Pop();
        }
        DrawRuns(canvas, null, Outline);
    }

    void DrawRuns(ICanvas canvas, Color? oneColor, Color outline)
    {
        var left = VisibleCharacters;
        foreach (var run in Runs)
        {
            if (left <= 0) break;
            canvas.DrawGlyphs(run, Math.Min(left, run.CodePoints.Length), oneColor ?? run.Color ?? Color, outline, OutlineWidth);
            left -= run.CodePoints.Length;
        }
    }

    List<Glyph> Glyphs => glyphs ??= Marks.Parse(Value, new(FontSize, Bold, null), ReadsMarks);

    List<GlyphRun> Runs => runs ??= Block.Set(area, new(Align.Fraction(), Down.Fraction()));

    Align Down => VerticalAlign.Or(Align == Align.Auto || Vertical ? Align.Start : Align.Center);

    TextBlock Block
    {
        get
        {
            stage?.UpdateLayout();
            if (block != null) return block;
            block = Break(area.Size, 1);
            for (var scale = 0.95f; ShrinkToFit && scale > SmallestShrink - 0.01f && !block.FitsInto(area.Size); scale -= 0.05f)
                block = Break(area.Size, scale);
            return block;
        }
    }

    TextBlock Break(Vector2 room, float scale) =>
        new(Glyphs, FontSize, new(Face, LineSpacing, LetterSpacing, Vertical, scale),
            longestLine: !Wrap ? float.PositiveInfinity : Vertical ? room.Y : room.X);

    void Reset<T>(ref T storage, T value)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value)) return;
        storage = value;
        glyphs = null;
        block = null;
        runs = null;
        InvalidateLayout();
    }
}
