using System.Numerics;

namespace Brakkel.Engine;

public sealed class BoxCollider : Collider
{
    Vector3 size = Vector3.One;

    public Vector3 Size
    {
        get => size;
        set => Set(ref size, value);
    }

    private protected override Volume Measure(Vector3 center, Quaternion rotation, Vector3 scale) => Volume.Box(center, rotation, size * scale / 2);
}
