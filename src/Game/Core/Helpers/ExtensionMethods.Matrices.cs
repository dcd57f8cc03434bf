using System.Numerics;

namespace Fenggu.Game;

// The parts of a transformation whose translation stands in its last column.
public static partial class ExtensionMethods
{
    public static Vector3 GetPostion(this Matrix4x4 m) => new(m.M14, m.M24, m.M34);

    public static Vector3 GetScale(this Matrix4x4 m) => Transformation.Scale(m);

    public static Quaternion GetRotation(this Matrix4x4 m) => Transformation.Rotation(m);

    public static void Matrix4x4(this Node node, Matrix4x4 m) => Transformation.Apply(node, m);
}
