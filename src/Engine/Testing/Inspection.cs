namespace Fenggu.Engine;

/// <summary>Finds what is wrong with the layout of the shown screen.</summary>
public static class Inspection
{
    const float Tolerance = 2;

    public static List<string> Flaws(Stage stage)
    {
        stage.UpdateLayout();
        var nodes = stage.Root.ActiveDescendants().Where(IsOpaque);
        return [.. from node in nodes let flaw = FlawOf(node) where flaw != null select $"{node} in {Home(node)} {flaw}"];
    }

    static string? FlawOf(Node node) => node switch
    {
        Text { IsCutOff: true } => $"is cut off in its {node.Size.X:0} × {node.Size.Y:0}",
        Picture { Path.Length: > 0, LocalBounds.IsEmpty: true } => "has no size",
        Text { Value: "" } or not (Text or Button or TextField or Slider or ScrollView) => null,
        _ when !IsClipped(node) && !Stage.Canvas.Inset(-Tolerance).Contains(node.Bounds) => "lies outside the canvas",
        _ when SpillsOutOf(node) is { } box => $"spills out of its {box}",
        _ => null,
    };

    /// <summary>The container too small for the node, or for the row or column that holds it.</summary>
    static Node? SpillsOutOf(Node node)
    {
        for (; node is { Anchor: Anchor.None, Parent: FlowBox and not ScrollView and var box }; node = box)
            if (!box.LocalBounds.Inset(-Tolerance).Contains(node.Slot)) return box;
        return null;
    }

    static bool IsClipped(Node node) => node.Parent is { } parent && (parent.Clip || IsClipped(parent));

    static bool IsOpaque(Node? node) => node == null || node.Opacity > 0 && IsOpaque(node.Parent);

    static string Home(Node node) => node.Parent switch
    {
        null => "the stage",
        var parent => parent.GetType().Assembly == typeof(Node).Assembly ? Home(parent) : parent.GetType().Name,
    };
}
