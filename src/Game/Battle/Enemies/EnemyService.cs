using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Levels;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.Battle.Enemies;

/// No enemies yet: none comes, and none is left.
public sealed class EnemyService : IEnemyService
{
    public EnemyService(IEventsService eventsService) { }

    public bool AreAllEnemiesKilled => true;
    public List<ICharacterManager> Enemies { get; } = [];
    public List<ICharacterManager> EnemiesToKill { get; } = [];
    public Dictionary<ICharacterManager, Transform> EnemiesDictionary { get; } = [];
    public Vector3? NextSpawnPosition { private get; set; }
    public bool NextCompleteDisabled { private get; set; }

    public void Initialize() { }
    public void Dispose() { }
    public void ChangeAttackPriority(ICharacterManager? enemy, float value) { }
    public float GetAttackPriority(ICharacterManager? enemy) => 0;
    public ICharacterManager? EnemySpawn(string mobId, Vector3 position, bool needGenerateEvent) => null;
    public void DelayedEnemySpawn(Vector3 position, string mobId, Action<ICharacterManager>? onCreated) { }
    public void DelayedObjectSpawn(Vector3 position, SpawnableObject specialObject, Action<SpawnableObject>? onCreated) { }

    public ICharacterManager? GetNearestEnemy(Vector3 position, out float distance)
    {
        distance = float.MaxValue;
        return null;
    }
}
