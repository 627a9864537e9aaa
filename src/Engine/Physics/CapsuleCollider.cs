using System.Numerics;

namespace Brakkel.Engine;

public sealed class CapsuleCollider : Collider
{
    float radius = 0.5f, height = 2;
    int direction = 1;

    public float Radius
    {
        get => radius;
        set => Set(ref radius, value);
    }

    /// <summary>The whole length, including both round ends.</summary>
    public float Height
    {
        get => height;
        set => Set(ref height, value);
    }

    /// <summary>The axis along which the capsule lies: 0 is x, 1 is y, 2 is z.</summary>
    public int Direction
    {
        get => direction;
        set => Set(ref direction, value);
    }

    private protected override Volume Measure(Vector3 center, Quaternion rotation, Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        int along = Math.Clamp(direction, 0, 2);
        float wide = radius * MathF.Max(scale[(along + 1) % 3], scale[(along + 2) % 3]);
        var half = Vector3.Zero;
        half[along] = MathF.Max(height * scale[along] / 2 - wide, 0);
        return new() { Center = center, Rotation = rotation, Half = half, Radius = MathF.Max(wide, 1e-4f) };
    }
}
