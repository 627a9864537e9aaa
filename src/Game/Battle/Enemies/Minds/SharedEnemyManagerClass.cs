using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>The enemy that the behaviour tree controls.</summary>
public sealed class SharedEnemyManagerClass : SharedVariable<EnemyManager>
{
    public static implicit operator SharedEnemyManagerClass(EnemyManager value) => new() { Value = value };
}
