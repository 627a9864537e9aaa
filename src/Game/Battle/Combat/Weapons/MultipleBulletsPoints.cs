using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Places where projectiles of one attack appear.
public sealed class MultipleBulletsPoints
{
    public List<Transform> Points = [];
}
