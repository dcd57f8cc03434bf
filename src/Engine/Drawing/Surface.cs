namespace Fenggu.Engine;

/// <summary>What covers a box: a colour with an edge and round corners, a picture, or both. A colour or a path converts to it.</summary>
public readonly record struct Surface(Color Fill = default, float Radius = 0, Color Edge = default, float EdgeWidth = 2)
{
    public string? Picture { get; init; }

    public Color? Tint { get; init; }

    public static implicit operator Surface(string? picture) => new() { Picture = picture };

    public static implicit operator Surface(Color fill) => new(fill);

    public void Draw(ICanvas canvas, Rect box)
    {
        if (box.IsEmpty) return;
        if (Fill.A > 0 || Edge.A > 0) canvas.DrawBox(box, Fill, Radius, Edge, EdgeWidth);
        if (!string.IsNullOrEmpty(Picture)) canvas.DrawPicture(Picture, box, new(Tint: Tint));
    }
}
