using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Makes the block wobble that a projectile has hit.
public sealed class CollisionJiggleHandler
{
    /// Its part was hit; the block is one or two above it.
    public void Jiggle(SceneObject target, Vector3 point, Vector3 direction)
    {
        var parent = target.Transform.Parent;
        if (!TryJiggleTransform(parent, point, direction))
            TryJiggleTransform(parent?.Parent, point, direction);
    }

    static bool TryJiggleTransform(Transform? transform, Vector3 point, Vector3 direction)
    {
        var jiggle = transform?.GetComponent<JiggleController>();
        jiggle?.Jiggle(point, direction);
        return jiggle is not null;
    }
}
