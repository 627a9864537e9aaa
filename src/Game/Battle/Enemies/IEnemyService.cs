using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// The enemies of a battle, from their coming to their end.
public interface IEnemyService
{
    /// All waves have come, and nobody who must die is left.
    bool AreAllEnemiesKilled { get; }
    /// Nobody has come yet, or nobody will come any more.
    bool IsFieldEmpty { get; }

    void Initialize();
    void Dispose();
    void ChangeAttackPriority(ICharacterManager? enemy, float value);
    float GetAttackPriority(ICharacterManager? enemy);
    /// At once; null when it cannot.
    ICharacterManager? EnemySpawn(string mobId, Vector3 position, bool needGenerateEvent);
    /// After a warning at the place. Calls back in any case: with null when nobody came, or when he was beaten before he had landed.
    void DelayedEnemySpawn(Vector3 position, string mobId, Action<ICharacterManager?>? onCreated);
    void DelayedObjectSpawn(Vector3 position, SpawnableObject specialObject, Action<SpawnableObject>? onCreated);
    /// Those alive.
    List<ICharacterManager> Enemies { get; }
    List<ICharacterManager> EnemiesToKill { get; }
    Dictionary<ICharacterManager, Transform> EnemiesDictionary { get; }
    ICharacterManager? GetNearestEnemy(Vector3 position, out float distance);
    /// Where the next one comes, wherever it was meant to.
    Vector3? NextSpawnPosition { set; }
    /// The next cleared room is told to the tutorial instead of finishing.
    bool NextCompleteDisabled { set; }
}
