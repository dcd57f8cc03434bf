namespace Fenggu.Engine;

readonly record struct TextFormat(FontFace Face, float LineSpacing, float LetterSpacing, bool Vertical, float Scale = 1);

/// <summary>Glyphs broken into lines. In vertical text the lines are columns, from right to left.</summary>
sealed class TextBlock
{
    /// <summary>A line's own thickness and the depth of the baseline below its middle, as parts of the font size.</summary>
    public const float LineBox = 1.2f;
    const float BaselineBelowMiddle = 0.36f;

    /// <summary>In characters: a shorter last line of a paragraph looks lost; the least it then gets, and from how long a line.</summary>
    const float Lonely = 3, Company = 4, Generous = 8;

    readonly List<Glyph> glyphs;
    readonly TextFormat format;
    readonly float[] advances;
    readonly List<Line> lines = [];

    public TextBlock(List<Glyph> glyphs, float plainSize, TextFormat format, float longestLine)
    {
        this.glyphs = glyphs;
        this.format = format;
        advances = [.. glyphs.Select((glyph, i) => AdvanceOf(glyph) - Overlap(i))];
        var start = 0;
        do start = AddLine(start, longestLine, plainSize);
        while (start < glyphs.Count);
        Length = lines.Max(line => line.Length);
        Depth = lines.Sum(line => line.Size * format.LineSpacing) - lines[^1].Size * (format.LineSpacing - LineBox);
    }

    public Vector2 Size => format.Vertical ? new(Depth, Length) : new(Length, Depth);

    public IEnumerable<string> Lines => lines.Select(line => Glyph.Spell(glyphs[line.Start..line.End]));

    float Length { get; }

    float Depth { get; }

    /// <summary>Whether the ink fits; the air above the first line and below the last may stick out.</summary>
    public bool FitsInto(Vector2 room)
    {
        var (along, across) = format.Vertical ? (room.Y, room.X) : (room.X, room.Y);
        return glyphs.Count == 0 || Length <= along + 1 && Depth - lines[0].Size * (LineBox - 1) <= across + 1;
    }

    /// <param name="alignment">0 to 1 on each axis.</param>
    public List<GlyphRun> Set(Rect box, Vector2 alignment)
    {
        List<GlyphRun> runs = [];
        var positions = new Vector2[glyphs.Count];
        var depth = format.Vertical ? (box.Width - Depth) * (1 - alignment.X) : (box.Height - Depth) * alignment.Y;
        foreach (var line in lines)
        {
            var along = format.Vertical ? (box.Height - line.Length) * alignment.Y : (box.Width - line.Length) * alignment.X;
            var middle = depth + line.Size * LineBox / 2;
            for (var i = line.Start; i < line.End; i++)
            {
                positions[i] = format.Vertical
                    ? new Vector2(box.Right - middle, box.Y + along) + UprightOffset(glyphs[i])
                    : new(box.X + along, box.Y + middle + line.Size * BaselineBelowMiddle);
                along += advances[i];
            }
            AddRuns(runs, line, positions);
            depth += line.Size * format.LineSpacing;
        }
        return runs;
    }

    /// <summary>The box round a run of horizontal text.</summary>
    public static Rect BoxOf(GlyphRun run)
    {
        var start = run.Positions[0];
        var right = run.Positions[^1].X + Text.Typesetter.Advance(run.CodePoints[^1], run.Face) * run.Size;
        return new(start.X, start.Y - run.Size * (BaselineBelowMiddle + LineBox / 2), right - start.X, run.Size * LineBox);
    }

    float SizeOf(Glyph glyph) => glyph.Style.Size * format.Scale;

    float WidthOf(Glyph glyph) => Text.Typesetter.Advance(glyph.CodePoint, format.Face) * SizeOf(glyph);

    float AdvanceOf(Glyph glyph) =>
        glyph.CodePoint == '\n' ? 0 : (format.Vertical ? SizeOf(glyph) : WidthOf(glyph)) + format.LetterSpacing * format.Scale;

    float Overlap(int i) =>
        !format.Vertical && i + 1 < glyphs.Count && LineBreaks.IsTight(glyphs[i].CodePoint, glyphs[i + 1].CodePoint)
            ? SizeOf(glyphs[i]) / 2 : 0;

    // Stops and commas move from the lower left of their square to the upper right.
    Vector2 UprightOffset(Glyph glyph) =>
        new Vector2(-WidthOf(glyph) / 2, SizeOf(glyph) * (0.5f + BaselineBelowMiddle))
        + (glyph.CodePoint is '。' or '，' or '、' ? new Vector2(0.55f, -0.55f) * SizeOf(glyph) : default);

    /// <returns>Where the next line starts.</returns>
    int AddLine(int start, float longest, float plainSize)
    {
        var end = EndOfLine(start, longest);
        var isParagraphsEnd = end == glyphs.Count || glyphs[end].CodePoint == '\n';
        if (isParagraphsEnd && start > 0 && lines[^1].End == start)
        {
            start = Earlier(start, end);
            if (start < lines[^1].End) lines[^1] = LineOf(lines[^1].Start, start, plainSize);
        }
        lines.Add(LineOf(start, end, plainSize));
        return end < glyphs.Count && isParagraphsEnd ? end + 1 : end;
    }

    Line LineOf(int start, int end, float plainSize)
    {
        var length = end > start ? -format.LetterSpacing * format.Scale : 0;
        var size = end > start ? 0 : plainSize * format.Scale;
        for (var i = start; i < end; i++)
        {
            length += advances[i];
            size = Math.Max(size, SizeOf(glyphs[i]));
        }
        return new(start, end, length, size);
    }

    /// <summary>
    /// Where a paragraph's last line should start, so that it isn't a word or two alone: after a stop, if the line before
    /// loses no more than half to it, else as near as it can, though that may tear a word.
    /// </summary>
    int Earlier(int start, int end)
    {
        var last = LineOf(start, end, 0);
        var before = lines[^1];
        if (last.Length >= Lonely * last.Size || before.Length < Generous * last.Size) return start;
        var nearest = start;
        var taken = 0f;
        for (var i = start - 1; i > before.Start; i--)
        {
            taken += advances[i];
            if (taken > before.Length / 2) break;
            if (last.Length + taken < Company * last.Size || !LineBreaks.IsAllowed(glyphs[i - 1].CodePoint, glyphs[i].CodePoint)) continue;
            if (LineBreaks.IsStop(glyphs[i - 1].CodePoint)) return i;
            if (nearest == start) nearest = i;
        }
        return nearest;
    }

    int EndOfLine(int start, float longest)
    {
        var length = -format.LetterSpacing * format.Scale;
        var lastBreak = start;
        for (var i = start; i < glyphs.Count; i++)
        {
            if (glyphs[i].CodePoint == '\n') return i;
            if (i > start && LineBreaks.IsAllowed(glyphs[i - 1].CodePoint, glyphs[i].CodePoint)) lastBreak = i;
            length += advances[i];
            if (i > start && length > longest + 0.05f) return lastBreak > start ? lastBreak : i;
        }
        return glyphs.Count;
    }

    void AddRuns(List<GlyphRun> runs, Line line, Vector2[] positions)
    {
        for (int start = line.Start, end = start; start < line.End; start = end)
        {
            var style = glyphs[start].Style;
            while (end < line.End && glyphs[end].Style == style) end++;
            int[] codePoints = [.. glyphs[start..end].Select(glyph => glyph.CodePoint)];
            var size = SizeOf(glyphs[start]);
            runs.Add(new(codePoints, positions[start..end], format.Face, size, style.Bold, style.Color) { Span = style.Span });
        }
    }

    readonly record struct Line(int Start, int End, float Length, float Size);
}
