namespace Fenggu.Graphics.Atlas;

/// <summary>Follows the pieces of road in the world's layout from town to town.</summary>
static class RoadTracer
{
    /// <summary>Each road once, as a smooth line between the centres of two towns.</summary>
    public static Vector2[][] Trace(Town[] towns)
    {
        var walked = new HashSet<Vector2>();
        var roads = new List<Vector2[]>();
        Vector2 CentreAt(Vector2 cell) => towns.MinBy(town => Vector2.Distance(town.Centre, PlaceOf(cell)))!.Centre;
        foreach (var cell in WorldLayout.Positions)
            foreach (var gate in Neighbours(cell).Where(next => IsTown(next) && !walked.Contains(cell)))
            {
                var cells = Follow(gate, cell);
                walked.UnionWith(cells);
                var line = WorldLayout.Rounded([CentreAt(gate), .. cells[1..^1].Select(PlaceOf), CentreAt(cells[^1])]);
                roads.Add(new Contour(line).Trace());
            }
        return [.. roads];
    }

    static List<Vector2> Follow(Vector2 gate, Vector2 first)
    {
        List<Vector2> cells = [gate, first];
        while (!IsTown(cells[^1])) cells.Add(Neighbours(cells[^1]).First(next => next != cells[^2]));
        return cells;
    }

    static IEnumerable<Vector2> Neighbours(Vector2 cell) => WorldLayout.Exits(WorldLayout.Shipped.SignAt(cell)).Select(step => cell + step);

    static bool IsTown(Vector2 cell) => WorldLayout.Shipped.SignAt(cell) == WorldLayout.City;

    static Vector2 PlaceOf(Vector2 cell) => Sheet.PlaceOf(Geography.CentreOf(cell));
}
