namespace Fenggu.Engine;

public partial class Node
{
    const int MostMeasures = 6;

    Rect slot;
    bool needsArranging = true;

    // One pass asks a node about two or three widths; remembering only the last would measure deep trees over and over.
    readonly List<(float AvailableWidth, Vector2 Size)> measures = [];

    /// <summary>A fixed width; without one the parent or the content decides.</summary>
    public float? Width { get; set => Relayout(ref field, value); }
    public float? Height { get; set => Relayout(ref field, value); }
    public float MinWidth { get; set => Relayout(ref field, value); }
    public float MinHeight { get; set => Relayout(ref field, value); }
    public float MaxWidth { get; set => Relayout(ref field, value); } = float.PositiveInfinity;
    public float MaxHeight { get; set => Relayout(ref field, value); } = float.PositiveInfinity;
    public Edges Padding { get; set => Relayout(ref field, value); }
    public Edges Margin { get; set => Relayout(ref field, value); }

    /// <summary>Its share of the room that is left in a row or column.</summary>
    public float Grow { get; set => Relayout(ref field, value); }

    /// <summary>Where it sits across its row or column, when not as the others.</summary>
    public Align AlignSelf { get; set => Relayout(ref field, value); }

    /// <summary>Pins the node to a place in its parent. In a row, column or grid it then leaves the flow and ignores the padding.</summary>
    public Anchor Anchor { get; set => Relayout(ref field, value); }

    /// <summary>The point of the node that lies on the anchor; without one, the point of the same name.</summary>
    public Anchor Origin { get; set => Relayout(ref field, value); }

    /// <summary>The size the layout gave it; always up to date on the stage.</summary>
    public Vector2 Size
    {
        get
        {
            stage?.UpdateLayout();
            return slot.Size;
        }
    }

    /// <summary>The node's own box in its own units.</summary>
    public Rect LocalBounds => new(Vector2.Zero, Size);

    internal Rect Slot => slot;

    /// <summary>The room the node wants, margin included, when it may be so wide.</summary>
    public Vector2 Measure(float availableWidth)
    {
        foreach (var known in measures)
            if (known.AvailableWidth == availableWidth) return known.Size;
        var inner = Math.Max(0, LimitWidth(availableWidth - Margin.Total.X) - Padding.Total.X);
        var wanted = Width != null && Height != null ? default : MeasureContent(inner) + Padding.Total;
        var size = new Vector2(LimitWidth(wanted.X), LimitHeight(wanted.Y)) + Margin.Total;
        if (measures.Count == MostMeasures) measures.RemoveAt(0);
        measures.Add((availableWidth, size));
        return size;
    }

    /// <summary>Puts the node into an area of its parent. For containers, from <see cref="ArrangeContent"/>.</summary>
    public void Place(Rect area, Align across, Align down)
    {
        var room = area.Inset(Margin);
        var width = LimitWidth(across == Align.Stretch ? room.Width : Math.Min(Measure(area.Width).X - Margin.Total.X, room.Width));
        var height = LimitHeight(down == Align.Stretch ? room.Height : Math.Min(HeightAt(width), room.Height));
        Settle(room, new(width, height), new(across.Fraction(), down.Fraction()));
    }

    protected virtual Vector2 MeasureContent(float availableWidth) => Vector2.Zero;

    /// <summary>Places the children inside the padding.</summary>
    protected virtual void ArrangeContent(Rect inner)
    {
        foreach (var child in children)
            if (child.Active) child.PlaceFreely(inner);
    }

    protected void InvalidateLayout()
    {
        for (var node = this; node != null; node = node.Parent)
        {
            node.needsArranging = true;
            node.measures.Clear();
        }
        stage?.RequestLayout();
    }

    /// <summary>For property setters: stores a value and lays out anew if it changed.</summary>
    protected void Relayout<T>(ref T storage, T value)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value)) return;
        storage = value;
        InvalidateLayout();
    }

    /// <summary>At its anchor, as large as it likes.</summary>
    internal void PlaceFreely(Rect area)
    {
        var (across, down) = Anchor.Axes();
        var room = area.Inset(Margin);
        var width = across == Align.Stretch ? LimitWidth(room.Width) : Measure(float.PositiveInfinity).X - Margin.Total.X;
        Settle(room, new(width, down == Align.Stretch ? LimitHeight(room.Height) : HeightAt(width)), Anchor.Fraction());
    }

    float HeightAt(float width) => Measure(width + Margin.Total.X).Y - Margin.Total.Y;

    float LimitWidth(float width) => Width ?? Math.Max(MinWidth, Math.Min(width, MaxWidth));

    float LimitHeight(float height) => Height ?? Math.Max(MinHeight, Math.Min(height, MaxHeight));

    void Settle(Rect room, Vector2 size, Vector2 fraction)
    {
        var resized = size != slot.Size;
        slot = new(room.TopLeft + room.Size * fraction - size * (Origin == Anchor.None ? fraction : Origin.Fraction()), size);
        if (!resized && !needsArranging) return;
        needsArranging = false;
        ArrangeContent(new Rect(Vector2.Zero, size).Inset(Padding));
    }
}
