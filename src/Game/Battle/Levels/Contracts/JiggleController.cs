using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Makes a block of the level wobble when something strikes it.
public class JiggleController : Component
{
    /// Called where a projectile has hit.
    public virtual void Jiggle(Vector3 point, Vector3 direction) { }
}
