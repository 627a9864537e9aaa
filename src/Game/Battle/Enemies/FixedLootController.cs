using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using R3;

namespace Brakkel.Battle.Enemies;

/// <summary>Distributes a level's cups among its enemies, and counts the cups that the squad collects.</summary>
public sealed class FixedLootController : IDisposable
{
    readonly IEventsService eventsService;
    readonly IDisposable disposable;
    int targetCount, assignedCount, collectedCount, dropsPerMob;

    public FixedLootController(IEventsService eventsService)
    {
        this.eventsService = eventsService;
        disposable = eventsService.CharacterEvents.OnLootCollected.Subscribe(OnLootCollected);
    }

    /// <summary>Prepares the distribution of the cups. Called when a level starts.</summary>
    public void Setup(int count)
    {
        (targetCount, assignedCount, collectedCount) = (count, 0, 0);
        int mobs = ServicesHub.Instance.LevelService.CurrentLevelData is { } level ? CountMobs(level.Location) : 0;
        if (mobs == 0 && count > 0)
            Log.Error($"There are {count} cups to win, but no enemies to carry them.");
        dropsPerMob = mobs == 0 ? 0 : (count + mobs - 1) / mobs;
        eventsService.LevelEvents.UpdateCups(0);
    }

    static int CountMobs(Location location)
    {
        int mobs = 0;
        for (int room = 0; room < location.LevelsCount; room++)
            foreach (var queue in location.GetSpawner(room)?.WavesQueues ?? [])
                mobs += queue.SpawnWaves.Sum(static w => w.GetTotalMobsCount());
        return mobs;
    }

    /// <summary>Returns the number of cups that the next enemy carries.</summary>
    public int AssignDrops()
    {
        int drops = Math.Min(dropsPerMob, targetCount - assignedCount);
        assignedCount += drops;
        return drops;
    }

    void OnLootCollected(CharacterEvents.LootCollectedEventData loot)
    {
        if (loot.LootType == DropLootType.SoftMoney && loot.Value != 0)
            eventsService.PlayerEvents.GiveCurrencyLootInGame(new(ECurrencyType.Soft, Numbers.Round(loot.Value)));
        else if (loot.LootType == DropLootType.Cup)
            eventsService.LevelEvents.UpdateCups(++collectedCount);
    }

    public void Dispose() => disposable.Dispose();
}
