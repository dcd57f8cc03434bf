namespace Fenggu.Graphics.Atlas;

/// <summary>A river as it is painted: from a thread at its source to its full width.</summary>
sealed record River(Landform Landform)
{
    public Vector2[] Course { get; } = Landform.NeedsFerry ? Sheet.WindingLineOf(Landform, 105, 22) : Sheet.WindingLineOf(Landform, 70, 26);

    public bool IsYellow => Landform.Name == "黄河";

    public float WidthAt(int index)
    {
        var part = index / (Course.Length - 1f);
        var place = Course[index] / 110;
        var growth = Landform.NeedsFerry ? 0.4f + 0.62f * MathF.Sqrt(part) : 0.05f + 0.85f * MathF.Sqrt(part);
        var mouth = Landform.NeedsFerry ? 1 + 0.9f * Noise.Ramp(part, 0.94f, 1.02f) : 1;
        return Landform.Width * Sheet.Cell * growth * mouth * (1 + 0.4f * Noise.Rough(place.X, place.Y));
    }

    public Vector2[] Outline() => Brush.Ribbon(Course, WidthAt);

    public Vector2[] Outline(Func<Vector2, float> margin) =>
        Brush.Ribbon(Course, i => WidthAt(i) + 2 * margin(Course[i]) * (Landform.NeedsFerry ? 1 : MathF.Min(0.7f, i / 24f)));
}
