namespace Fenggu.Engine;

public partial class Node
{
    /// <summary>From 0 to 1, for the node and all below it.</summary>
    public float Opacity { get; set => Repaint(ref field, value); } = 1;

    /// <summary>Cuts the children off at the node's box, for the eye and for the pointer.</summary>
    public bool Clip { get; set => Repaint(ref field, value); }

    /// <summary>A colour or the path of a picture that fills the node's box.</summary>
    public Surface Background { get; set => Repaint(ref field, value); }

    /// <summary>Nothing of the siblings before it shows through, so they are not drawn.</summary>
    protected virtual bool CoversAll => false;

    /// <summary>Draws beneath the children, in the node's own units. Call <see cref="Redraw"/> when the result would change.</summary>
    protected virtual void Draw(ICanvas canvas) { }

    protected virtual void DrawOverChildren(ICanvas canvas) { }

    protected void Redraw()
    {
        if (IsShown) stage?.RequestDraw();
    }

    /// <summary>For property setters: stores a value and draws anew if it changed.</summary>
    protected void Repaint<T>(ref T storage, T value)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value)) return;
        storage = value;
        Redraw();
    }

    private protected virtual float DrawnOpacity => Opacity;

    internal void Render(ICanvas canvas)
    {
        if (!Active || Opacity <= 0 || ScaleXY.X == 0 || ScaleXY.Y == 0) return;
        var box = new Rect(Vector2.Zero, slot.Size);
        canvas.Push(LocalTransform, DrawnOpacity, Clip ? box : null);
        Background.Draw(canvas, box);
        Guard.Run((this, canvas), static call => call.Item1.Draw(call.canvas));
        if (children.Count > 0)
        {
            canvas.Push(ChildTransform);
            var lowest = Math.Max(0, children.FindLastIndex(static child => child.Active && child.CoversAll));
            for (var index = lowest; index < children.Count; index++) children[index].Render(canvas);
            canvas.Pop();
        }
        Guard.Run((this, canvas), static call => call.Item1.DrawOverChildren(call.canvas));
        canvas.Pop();
    }
}
