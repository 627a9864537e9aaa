using System.Numerics;

namespace Brakkel.Desktop;

/// <summary>The sides of the visible area. Anything that lies completely outside doesn't have to be drawn.</summary>
readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top;

    public Frustum(in Matrix4x4 seen)
    {
        Vector4 x = new(seen.M11, seen.M21, seen.M31, seen.M41), y = new(seen.M12, seen.M22, seen.M32, seen.M42), w = new(seen.M14, seen.M24, seen.M34, seen.M44);
        (left, right, bottom, top) = (Side(w + x), Side(w - x), Side(w + y), Side(w - y));

        static Vector4 Side(Vector4 plane) => plane / new Vector3(plane.X, plane.Y, plane.Z).Length();
    }

    public bool Shows(CardMesh mesh, in Matrix4x4 place)
    {
        var middle = new Vector4(Vector3.Transform(mesh.Middle, place), 1);
        float size = MathF.Sqrt(MathF.Max(Length(place.M11, place.M12, place.M13), MathF.Max(Length(place.M21, place.M22, place.M23), Length(place.M31, place.M32, place.M33))));
        float reach = -mesh.Reach * size;
        return Vector4.Dot(left, middle) > reach && Vector4.Dot(right, middle) > reach && Vector4.Dot(bottom, middle) > reach && Vector4.Dot(top, middle) > reach;

        static float Length(float x, float y, float z) => x * x + y * y + z * z;
    }
}
