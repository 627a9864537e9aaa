using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Events;
using Brakkel.Meta;

namespace Brakkel.Tests;

/// The battle's services, with a level that goes from room to room.
sealed class BattleHub
{
    public readonly Player Player = new();
    readonly ServicesHub hub = new();

    public BattleHub() => hub.Init(hub, Player);

    public IEventsService Events => hub.EventsService;
    public ILevelService Levels => hub.LevelService;

    public void Enter(int level, int room)
    {
        hub.LevelService.SetLocation(CurrentLevelData.CreateLocation(new(), room, level, "Meadow"));
        Events.LevelEvents.ChangeRoom(null!);
    }

    public void Clear() => Events.LevelEvents.FinishRoom(null!);
}
