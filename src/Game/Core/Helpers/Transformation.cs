using System.Numerics;

namespace Fenggu.Game;

/// <summary>The parts of a transformation whose translation stands in its last column.</summary>
public static class Transformation
{
    public static Vector3 Scale(Matrix4x4 m) => new(
        new Vector3(m.M11, m.M12, m.M13).Length(), new Vector3(m.M21, m.M22, m.M23).Length(), new Vector3(m.M31, m.M32, m.M33).Length());

    /// <summary>For a trace above -1.</summary>
    public static Quaternion Rotation(Matrix4x4 m)
    {
        var w = MathF.Sqrt(1 + m.M11 + m.M22 + m.M33) / 2;
        return new(new Vector3(m.M32 - m.M23, m.M13 - m.M31, m.M21 - m.M12) / (4 * w), w);
    }

    /// <summary>Gives a node as much of the transformation as lies in the plane.</summary>
    public static void Apply(Node node, Matrix4x4 m)
    {
        var position = m.GetPostion();
        var scale = Scale(m);
        var rotation = Rotation(m);
        node.Position = new(position.X, position.Y);
        node.ScaleXY = new(scale.X, scale.Y);
        node.Rotation = float.RadiansToDegrees(2 * MathF.Atan2(rotation.Z, rotation.W));
    }
}
