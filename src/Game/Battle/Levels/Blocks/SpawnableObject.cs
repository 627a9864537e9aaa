using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The base class for special objects that can appear in a room. At present, there are none.</summary>
public abstract class SpawnableObject : Component
{
    public abstract Action? OnDestroy { get; set; }
    public abstract Vector3 Position { get; }
}
