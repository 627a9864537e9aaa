using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Gallery;

/// Enemies that come when they are called. Each has a simple mind and leaves soon after its death.
sealed class ArenaEnemies : IEnemyService
{
    readonly Dictionary<ICharacterManager, float> priorities = [];

    public List<ICharacterManager> Enemies { get; } = [];
    public List<ICharacterManager> EnemiesToKill => Enemies;
    public Dictionary<ICharacterManager, Transform> EnemiesDictionary { get; } = [];
    public bool AreAllEnemiesKilled => Enemies.Count == 0;
    public Vector3? NextSpawnPosition { private get; set; }
    public bool NextCompleteDisabled { private get; set; }

    public ICharacterManager? EnemySpawn(string mobId, Vector3 position, bool needGenerateEvent = true)
    {
        var events = ServicesHub.Instance.EventsService.CharacterEvents;
        Walking.Nearest(position, out position);
        var enemy = ServicesHub.Instance.AssetServices.Enemy.InstantiateEnemy(mobId, ServicesHub.Instance.LevelService.ActiveLevelController!.LevelChildContainer, position)!;
        enemy.Transform.Rotation = Angles.Look(-Vector3.UnitZ);
        Enemies.Add(enemy);
        EnemiesDictionary[enemy] = enemy.Transform;
        events.CharacterDied.Where(c => c == enemy).Subscribe(_ => Leave(enemy)).AddTo(enemy);
        // It wakes in the next frame.
        Streams.NextFrame().Subscribe(_ => enemy.CharacterAppearHandler.TryPerformAction(_ =>
        {
            enemy.IsSpawned = true;
            enemy.CompleteSpawn();
            enemy.SceneObject.AddComponent<SimpleMind>();
            events.SpawnedEnemies(enemy);
            events.EnemiesWaveSpawned();
        }));
        return enemy;
    }

    void Leave(EnemyManager enemy)
    {
        Enemies.Remove(enemy);
        EnemiesDictionary.Remove(enemy);
        Tweens.After(1.6f, () =>
        {
            ServicesHub.Instance.EventsService.CharacterEvents.PreDestroyCharacter(enemy);
            Scenery.Destroy(enemy.SceneObject);
        }).TiedTo(enemy);
    }

    public void ChangeAttackPriority(ICharacterManager? enemy, float value)
    {
        if (enemy is not null)
            priorities[enemy] = GetAttackPriority(enemy) + value;
    }

    public float GetAttackPriority(ICharacterManager? enemy) => enemy is null ? 0 : priorities.GetValueOrDefault(enemy);

    public void Initialize() { }
    public void Dispose() { }
    public void DelayedEnemySpawn(Vector3 position, string mobId, Action<ICharacterManager>? onCreated) => EnemySpawn(mobId, position);
    public void DelayedObjectSpawn(Vector3 position, SpawnableObject specialObject, Action<SpawnableObject>? onCreated) { }

    public ICharacterManager? GetNearestEnemy(Vector3 position, out float distance)
    {
        var nearest = Enemies.MinBy(e => Vector3.DistanceSquared(e.Root.Transform.Position, position));
        distance = nearest is null ? float.MaxValue : Vector3.Distance(nearest.Root.Transform.Position, position);
        return nearest;
    }
}
