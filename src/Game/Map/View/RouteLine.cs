namespace Fenggu.Game;

/// <summary>The route on the map: a string of vermilion beads that the traveller uses up.</summary>
public sealed class RouteLine : Node
{
    const float BeadGap = 30, BeadSide = 19, MostStepsABead = 2;

    public Vector2[] Line { get; set => Repaint(ref field, value); } = [];

    /// <summary>The steps that lie behind the traveller.</summary>
    public float Passed { get; set => Repaint(ref field, value); }

    /// <summary>Units of the sheet to one of the screen: the beads keep their size at every zoom.</summary>
    public float Spread { get; set => Repaint(ref field, value); } = 1;

    protected override void Draw(ICanvas canvas)
    {
        var stride = Math.Min(BeadGap * Spread / (MapSheet.Cell * 0.8f), MostStepsABead);
        for (var steps = Line.Length - 1f; steps > Passed; steps -= stride)
        {
            var bead = Rect.Around(MapSheet.Along(Line, steps), new(BeadSide * Spread));
            canvas.DrawBox(bead, Theme.Vermilion, bead.Width / 2, Theme.Cream, 3 * Spread);
        }
    }
}
