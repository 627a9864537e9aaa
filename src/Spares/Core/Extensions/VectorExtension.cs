using System.Numerics;

namespace Brakkel.Core;

/// <summary>
/// No method changes the vector on which it is called. When a 2D vector is added to a 3D vector or subtracted from it, Z stays the same.
/// </summary>
public static class VectorExtension
{
    public static Vector2 ToVector2(this Vector3 vec3) => new(vec3.X, vec3.Y);
    public static Vector3 ToVector3(this Vector2 vec2) => new(vec2, 0);

    public static Vector3 Add(this Vector3 a, Vector2 b) => a + b.ToVector3();
    public static Vector3 Sub(this Vector3 a, Vector2 b) => a - b.ToVector3();
    public static Vector2 Add(this Vector2 a, Vector3 b) => a + b.ToVector2();
    public static Vector2 Sub(this Vector2 a, Vector3 b) => a - b.ToVector2();

    public static Vector3 Translate(this Vector3 v, float deltaX, float deltaY, float deltaZ) => v + new Vector3(deltaX, deltaY, deltaZ);
    public static Vector3 Translate(this Vector3 v, Vector3 offset) => v + offset;
    public static Vector3 Translate(this Vector3 v, Vector2 offset) => v.Add(offset);
    public static Vector2 Translate(this Vector2 v, float deltaX, float deltaY) => v + new Vector2(deltaX, deltaY);
    public static Vector2 Translate(this Vector2 v, Vector2 offset) => v + offset;
    public static Vector3 Translate(this Vector2 v, float deltaX, float deltaY, float deltaZ) => new(v.X + deltaX, v.Y + deltaY, deltaZ);

    public static Vector3 SetX(this Vector3 v, float x) => v with { X = x };
    public static Vector3 SetY(this Vector3 v, float y) => v with { Y = y };
    public static Vector3 SetZ(this Vector3 v, float z) => v with { Z = z };
    public static Vector2 SetX(this Vector2 v, float x) => v with { X = x };
    public static Vector2 SetY(this Vector2 v, float y) => v with { Y = y };

    public static Vector3 FlipX(this Vector3 v) => v with { X = -v.X };
    public static Vector3 FlipY(this Vector3 v) => v with { Y = -v.Y };
    public static Vector3 FlipZ(this Vector3 v) => v with { Z = -v.Z };
    public static Vector2 FlipX(this Vector2 v) => v with { X = -v.X };
    public static Vector2 FlipY(this Vector2 v) => v with { Y = -v.Y };

    /// <summary>Whether each coordinate differs by less than `epsilon`.</summary>
    public static bool CompareTo(this Vector3 a, Vector3 b, float epsilon) => Vector3.LessThanAll(Vector3.Abs(a - b), new(epsilon));
    public static bool CompareTo(this Vector2 a, Vector2 b, float epsilon) => Vector2.LessThanAll(Vector2.Abs(a - b), new(epsilon));

    public static Vector3 Clamp(this Vector3 v, float a, float b) => new(v.X.Clamp(a, b), v.Y.Clamp(a, b), v.Z.Clamp(a, b));
    public static Vector2 Clamp(this Vector2 v, float a, float b) => new(v.X.Clamp(a, b), v.Y.Clamp(a, b));
}
