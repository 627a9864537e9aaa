using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Something special that a wave brings into a room.
public abstract class SpawnableObject : Component
{
    public abstract Action? OnDestroy { get; set; }
    public abstract Vector3 Position { get; }
}
