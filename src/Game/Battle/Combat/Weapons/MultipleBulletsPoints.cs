using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>A set of places where the projectiles of one attack appear.</summary>
public sealed class MultipleBulletsPoints
{
    public List<Transform> Points = [];
}
