using System.Collections;

namespace Fenggu.Engine;

/// <summary>
/// One part of a screen. A plain node takes no room of its own and leaves its children where they are put;
/// <see cref="Stack"/>, <see cref="HBox"/>, <see cref="VBox"/> and <see cref="Grid"/> arrange theirs. Later children are drawn on top.
/// </summary>
public partial class Node : IEnumerable
{
    readonly List<Node> children = [];

    public Node? Parent { get; private set; }

    public NodeList Children => field ??= new(this, children);

    /// <summary>Adds a child on top of the others; one that has a parent moves here.</summary>
    public T Add<T>(T child) where T : Node => Insert(children.Count, child);

    public void Add(Node first, Node second, params Node[] more) => Add([first, second, .. more]);

    public void Add(IEnumerable<Node> nodes)
    {
        foreach (var node in nodes.ToArray()) Insert(children.Count, node);
    }

    public T Insert<T>(int index, T child) where T : Node
    {
        Node node = child;
        if (node.IsDestroyed) throw new InvalidOperationException($"{node} was destroyed and cannot be added again");
        if (IsWithin(node)) throw new InvalidOperationException($"{node} cannot be put inside itself");
        node.LeaveParent();
        children.Insert(Math.Min(index, children.Count), node);
        node.Parent = this;
        InvalidateLayout();
        if (IsDestroyed) node.Destroy();
        else node.Join(stage);
        return child;
    }

    public void BringToFront() => Parent?.Add(this);

    public void DestroyChildren()
    {
        foreach (var child in children.ToArray()) child.Destroy();
    }

    /// <summary>The nearest node of a type above this one: how a row reaches its window.</summary>
    public T? Ancestor<T>() where T : class => Parent as T ?? Parent?.Ancestor<T>();

    /// <summary>Everything below this node, in drawing order.</summary>
    public IEnumerable<Node> Descendants() => Collect([], activeOnly: false);

    /// <summary>The same without what is switched off.</summary>
    public IEnumerable<Node> ActiveDescendants() => Collect([], activeOnly: true);

    public bool IsWithin(Node other) => this == other || Parent?.IsWithin(other) == true;

    public override string ToString() => GetType().Name;

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    List<Node> Collect(List<Node> found, bool activeOnly)
    {
        foreach (var child in children)
        {
            if (activeOnly && !child.Active) continue;
            found.Add(child);
            child.Collect(found, activeOnly);
        }
        return found;
    }

    void LeaveParent()
    {
        Parent?.children.Remove(this);
        Parent?.InvalidateLayout();
        Parent = null;
    }
}

/// <summary>A node's children. It can be filled in an initialiser: `Children = { title, body }`.</summary>
public sealed class NodeList(Node owner, List<Node> nodes) : IReadOnlyList<Node>
{
    public int Count => nodes.Count;

    public Node this[int index] => nodes[index];

    public void Add(Node child) => owner.Add(child);

    public void Add(IEnumerable<Node> more) => owner.Add(more);

    public int IndexOf(Node child) => nodes.IndexOf(child);

    public List<Node>.Enumerator GetEnumerator() => nodes.GetEnumerator();

    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
