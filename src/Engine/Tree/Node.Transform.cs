using System.Numerics;

namespace Fenggu.Engine;

public partial class Node
{
    /// <summary>How far the node is moved from where its anchor or the layout puts it. Moving never disturbs the layout.</summary>
    public Vector2 Position { get; set => Repaint(ref field, value); }

    public float Scale { get => ScaleXY.Y; set => ScaleXY = new(value); }

    public Vector2 ScaleXY { get; set => Repaint(ref field, value); } = Vector2.One;

    /// <summary>Degrees, clockwise.</summary>
    public float Rotation { get; set => Repaint(ref field, value); }

    /// <summary>The point it scales and turns about; without one its origin, else its middle.</summary>
    public Anchor Pivot { get; set => Repaint(ref field, value); }

    /// <summary>The box it covers on the canvas.</summary>
    public Rect Bounds => LocalBounds.Transform(CanvasTransform);

    /// <summary>The part of it that the canvas and the clipping nodes above leave to be seen.</summary>
    public Rect VisibleBounds
    {
        get
        {
            var visible = Bounds.Intersect(Stage.Canvas);
            for (var node = Parent; node != null; node = node.Parent)
                if (node.Clip) visible = visible.Intersect(node.Bounds);
            return visible;
        }
    }

    public Vector2 ToCanvas(Vector2 local) => Vector2.Transform(local, CanvasTransform);

    public Vector2 ToLocal(Vector2 onCanvas) => Untransform(onCanvas, CanvasTransform);

    /// <summary>What scrolling or a camera does to the children.</summary>
    private protected virtual Matrix3x2 ChildTransform => Matrix3x2.Identity;

    private protected static Vector2 Untransform(Vector2 point, Matrix3x2 matrix) =>
        Matrix3x2.Invert(matrix, out var inverse) ? Vector2.Transform(point, inverse) : new(float.NaN);

    Matrix3x2 CanvasTransform
    {
        get
        {
            stage?.UpdateLayout();
            return Parent == null ? LocalTransform : LocalTransform * Parent.ChildTransform * Parent.CanvasTransform;
        }
    }

    Matrix3x2 LocalTransform
    {
        get
        {
            var move = Matrix3x2.CreateTranslation(slot.TopLeft + Position);
            if (ScaleXY == Vector2.One && Rotation == 0) return move;
            var pivot = slot.Size * (Pivot != Anchor.None ? Pivot : Origin != Anchor.None ? Origin : Anchor.Center).Fraction();
            return Matrix3x2.CreateScale(ScaleXY, pivot) * Matrix3x2.CreateRotation(float.DegreesToRadians(Rotation), pivot) * move;
        }
    }
}
