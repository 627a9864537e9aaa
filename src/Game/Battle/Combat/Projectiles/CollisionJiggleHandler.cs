using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Makes a block of the level wobble when a projectile has hit it.</summary>
public sealed class CollisionJiggleHandler
{
    /// <summary>The target is the part that was hit. The block that wobbles is its parent or the parent of that.</summary>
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
