namespace Fenggu.Game;

/// <summary>One sub-ability against the limit up to which a book teaches it.</summary>
public sealed class SubjectLine : HBox
{
    /// <param name="beyond">What the line says once the limit is reached.</param>
    public SubjectLine(string name, int value, int limit, string beyond, string stop = "") : base(gap: 24)
    {
        var (color, verdict) = value < limit ? ("#009319", "可研读") : ("#6A6A6A", beyond);
        var words = $"{name}， <color={color}>{value}</color> / {limit} ， <color={color}>{verdict}</color>{stop}";
        Add(new Text(words) { Wrap = false, MinWidth = 600 },
            new ProgressBar((float)value / limit) { Height = 18, Grow = 1, Fill = Art.BarFill(value < limit ? Theme.Jade : Theme.Faded) });
    }
}
