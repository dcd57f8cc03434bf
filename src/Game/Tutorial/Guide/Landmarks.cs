namespace Fenggu.Game;

/// <summary>The nodes that lessons can point at, by name. Several may bear one name, as the way back of every page does.</summary>
sealed class Landmarks
{
    readonly Dictionary<string, List<Node>> named = [];

    public void Add(string name, Node node)
    {
        var nodes = named.GetOrAdd(name, _ => []);
        if (!nodes.Remove(node)) node.WhenDestroyed(() => nodes.Remove(node));
        nodes.Insert(0, node);
    }

    /// <summary>The newest first.</summary>
    public List<Node> Shown(string name) => named.GetValueOrDefault(name)?.FindAll(node => node.IsShown) ?? [];
}
