using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Events;
using Brakkel.Meta;

namespace Brakkel.Tests;

/// <summary>The battle's services, with a level that goes from room to room.</summary>
sealed class BattleHub
{
    public readonly Player Player = new();
    public readonly ServicesHub Hub = new();

    public BattleHub() => Hub.Init(Hub, Player);

    public IEventsService Events => Hub.EventsService;
    public ILevelService Levels => Hub.LevelService;

    public void Enter(int level, int room)
    {
        Hub.LevelService.SetLocation(CurrentLevelData.CreateLocation(new(), room, level, "Meadow"));
        Events.LevelEvents.ChangeRoom(null!);
    }

    public void Clear() => Events.LevelEvents.FinishRoom(null!);
}
