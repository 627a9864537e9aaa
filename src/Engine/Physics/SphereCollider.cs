using System.Numerics;

namespace Brakkel.Engine;

public sealed class SphereCollider : Collider
{
    float radius = 0.5f;

    /// <summary>The radius before scaling. It is multiplied by the largest of the object's three scales.</summary>
    public float Radius
    {
        get => radius;
        set => Set(ref radius, value);
    }

    private protected override Volume Measure(Vector3 center, Quaternion rotation, Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        return Volume.Sphere(center, radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }
}
